namespace Game.Entity;

/// <summary>A part of the map that is not open yet says so to whoever walks there.</summary>
public sealed class ComingSoonController : BaseController<ComingSoonModel, ComingSoonView>;

public sealed class ComingSoonModel : BaseModel
{
    public event Action? OnTriggerEnter;
    public event Action? OnTriggerExit;

    public void CallTriggerEnterEvent() => OnTriggerEnter?.Invoke();

    public void CallTriggerExitEvent() => OnTriggerExit?.Invoke();
}

public abstract class ComingSoonView : Initiable<ComingSoonModel>;

public sealed class ComingSoonTriggerView : ComingSoonView
{
    [Authored, FillsItself] private readonly ComingSoonTrigger _trigger = null!;

    public override void OnSubscribeEvents()
    {
        _trigger.OnEnter += Model.CallTriggerEnterEvent;
        _trigger.OnExit += Model.CallTriggerExitEvent;
    }

    public override void OnUnsubscribeEvents()
    {
        _trigger.OnEnter -= Model.CallTriggerEnterEvent;
        _trigger.OnExit -= Model.CallTriggerExitEvent;
    }
}

public sealed class ComingSoonUIView : ComingSoonView
{
    [Authored, FillsItself] private readonly ComingSoonUI _comingSoonUI = null!;

    public override void OnInitializing() => _comingSoonUI.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnTriggerEnter += _comingSoonUI.Activate;
        Model.OnTriggerExit += _comingSoonUI.Deactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnTriggerEnter -= _comingSoonUI.Activate;
        Model.OnTriggerExit -= _comingSoonUI.Deactivate;
    }
}

public sealed class ComingSoonTrigger : BaseInteractionTrigger;

public sealed class ComingSoonUI : Switchable;
