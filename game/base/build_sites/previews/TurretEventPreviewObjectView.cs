namespace Game.Entity;

/// <summary>What the preview's clips call. Put it beside the animator.</summary>
public sealed class TurretEventPreviewObjectView : PreviewObjectView
{
    public void LazerAppear() => Model.CallLazerAppearEvent();

    public void LazerDisappear() => Model.CallLazerDisappearEvent();

    public void Claimed() => Model.CallClaimedEvent();
}
