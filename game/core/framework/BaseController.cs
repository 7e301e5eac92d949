namespace Game.Core;

/// <summary>Owns an entity's model and its views, and connects the two while it is enabled.</summary>
public abstract class BaseController<T, K> : MonoUpdater
    where T : BaseModel, new()
    where K : Initiable<T>
{
    [Authored]
    protected T model = new();

    /// <summary>If content doesn't name them, all on this object and below, in the order of the tree.</summary>
    [Authored, FillsItself]
    protected readonly List<K> _views = [];

    private bool _isItInited;
    private bool _isSubscribed;

    /// <summary>Binds and subscribes the views now, for an owner that needs them before the object is first enabled.</summary>
    public void ForceInit()
    {
        Initializing();
        EnableViewsSubscribes();
    }

    public virtual void Activate() => Object.SetActive(true);

    public virtual void Deactivate() => Object.SetActive(false);

    protected sealed override void OnCreate() => OnControllerAwake();

    protected sealed override void OnEnable()
    {
        base.OnEnable();
        OnControllerEnable();
    }

    protected sealed override void OnStart() => OnControllerStart();

    protected sealed override void OnDisable()
    {
        base.OnDisable();
        OnControllerDisable();

        foreach (var view in _views)
            view.OnUnsubscribeEvents();
    }

    protected sealed override void OnDestroy() => OnControllerDestroy();

    protected virtual void EnableViewsSubscribes()
    {
        if (_isSubscribed)
            return;

        _isSubscribed = true;

        foreach (var view in _views)
            view.OnSubscribeEvents();
    }

    protected virtual void OnControllerAwake() { }

    protected virtual void OnControllerDestroy() { }

    protected virtual void OnControllerDisable() => _isSubscribed = false;

    protected virtual void OnControllerEnable()
    {
        Initializing();
        EnableViewsSubscribes();
    }

    protected virtual void OnControllerStart() { }

    /// <summary>Runs once, after the views were bound.</summary>
    protected virtual void OnInit() { }

    private void Initializing()
    {
        if (_isItInited)
            return;

        foreach (var view in _views)
            view.Init(model);

        OnInit();
        _isItInited = true;
    }
}
