namespace Game.Entity;

/// <summary>Lets the station pulse when a search for its resource has led the camera to it.</summary>
public sealed class HighlightCraftView : CraftView
{
    [Authored, FillsItself] private readonly Highlight _highlight = null!;

    private TargetFlash _flash = null!;

    public override void OnInitializing() => _flash = new TargetFlash(_highlight);

    public override void OnSubscribeEvents() => Model.OnObserve += _flash.Play;

    public override void OnUnsubscribeEvents() => Model.OnObserve -= _flash.Play;
}
