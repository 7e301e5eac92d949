namespace Game.Entity;

/// <summary>What the preview's clips call. Put it beside the animator.</summary>
public sealed class TurretEventPreviewObjectView : PreviewObjectView
{
    /// <summary>A clip of the animator on this object calls <see cref="Claimed"/>.</summary>
    public bool IsToldOfClaim => Get<Animator>()?.Controller?.Calls.Any(call => call.Method == nameof(Claimed)) ?? false;

    public void LazerAppear() => Model.CallLazerAppearEvent();

    public void LazerDisappear() => Model.CallLazerDisappearEvent();

    public void Claimed() => Model.CallClaimedEvent();
}
