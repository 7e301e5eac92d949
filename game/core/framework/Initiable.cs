namespace Game.Core;

/// <summary>Shows or does one thing of an entity. Its controller binds it to the model, once for life.</summary>
public abstract class Initiable<T> : Component where T : BaseModel
{
    private bool _isItInited;

    /// <summary>Null until the controller has bound this view.</summary>
    public T Model { get; private set; } = null!;

    public void Init(T model)
    {
        if (_isItInited)
            return;

        Model = model;
        OnInitializing();
        _isItInited = true;
    }

    public virtual void OnInitializing() { }

    /// <summary>Attach handlers to the model's events here. Runs at every enable of the controller.</summary>
    public virtual void OnSubscribeEvents() { }

    /// <summary>
    /// Detach the handlers that <see cref="OnSubscribeEvents"/> has attached. Runs at every disable of the controller.
    /// </summary>
    public virtual void OnUnsubscribeEvents() { }

    /// <summary>Runs on every enable of the view itself, also before it is bound.</summary>
    public virtual void OnInitedEnable() { }

    public virtual void OnInitedDisable() { }

    protected override void OnEnable() => OnInitedEnable();

    protected override void OnDisable() => OnInitedDisable();
}
