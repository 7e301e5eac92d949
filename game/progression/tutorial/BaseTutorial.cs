using Game.Events;

namespace Game.Entity;

/// <summary>One step of the tutorial. It listens from <see cref="Start"/> to <see cref="Complete"/>, and says when it is achieved.</summary>
public abstract class BaseTutorial : Asset
{
    /// <summary>No wave can be started during the step.</summary>
    [Authored] private readonly bool _isStartWaveBlock;

    private Listeners? _listeners;
    private bool _isCameraAway;

    public bool IsStartWaveBlock => _isStartWaveBlock;

    /// <summary>The step has taken the steering and the task card from the player.</summary>
    protected bool IsPlayerLocked { get; private set; }

    /// <summary>Runs as soon as the step is current, even if its start is delayed.</summary>
    public virtual void PreStart()
    {
        if (_isStartWaveBlock)
            EventHolder<TerritoryEvents.OnTileDeactivate>.CallEvent(new());
    }

    public virtual void Start()
    {
        _isCameraAway = false;

        _listeners = new Listeners()
            .On<TaskEvents.Observe.OnTaskObserveStart>(_ => _isCameraAway = true)
            .On<CameraEvents.OnCameraTutorialFocus>(e => _isCameraAway = e.IsReversed)
            .On<TaskEvents.Observe.OnTaskObserveComplete>(_ => _isCameraAway = false);

        Listen(_listeners);
        _listeners.Add();
    }

    /// <summary>Ends the step: when it is achieved, but also when another group replaces it and when its scene is left.</summary>
    public virtual void Complete()
    {
        if (_isStartWaveBlock)
            EventHolder<TerritoryEvents.OnTileActivate>.CallEvent(new());

        _listeners?.Remove();
        _listeners = null;
        ReleasePlayer();
        HideHint();
    }

    /// <summary>Adds what the step hears while it runs.</summary>
    protected abstract void Listen(Listeners listeners);

    protected void CallAchievedEvent()
    {
        if (_listeners is not null)
            EventHolder<TutorialEvents.OnTutorialAchieved>.CallEvent(new());
    }

    /// <summary>Keeps the player where he is, so that the button which the step points at is all that he can use.</summary>
    protected void LockPlayer()
    {
        IsPlayerLocked = true;
        EventHolder<InputEvents.OnDeactivateInput>.CallEvent(new());
        EventHolder<UIEvents.OnJoysticHide>.CallEvent(new());
        EventHolder<UIEvents.OnTaskPanelNonInteractable>.CallEvent(new());
    }

    protected void ReleasePlayer()
    {
        if (!IsPlayerLocked)
            return;

        IsPlayerLocked = false;
        EventHolder<UIEvents.OnTaskPanelInteractable>.CallEvent(new());

        // A flight that the player's press has started gives the steering back when it returns.
        if (!_isCameraAway)
            EventHolder<InputEvents.OnActivateInput>.CallEvent(new());
    }

    protected static void ShowHint(LocalizationTextSetter? hint) => EventHolder<TutorialEvents.OnHint>.CallEvent(new(hint));

    protected static void HideHint() => ShowHint(null);
}
