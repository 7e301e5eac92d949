namespace Game.Entity;

/// <summary>Any station: lets its parts move while it works.</summary>
public sealed class AnimationCraftView : StationView
{
    [Authored, FillsItself] private readonly Animator _craft = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnStartWork += OnStartWork;
        Model.OnCompleteWork += OnCompleteWork;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStartWork -= OnStartWork;
        Model.OnCompleteWork -= OnCompleteWork;
    }

    private void OnStartWork()
    {
        _craft.Cancel("Stop");
        _craft.Trigger("Start");
    }

    // Work that ended while the game was closed starts and stops within one frame.
    private void OnCompleteWork()
    {
        _craft.Cancel("Start");
        _craft.Trigger("Stop");
    }
}
