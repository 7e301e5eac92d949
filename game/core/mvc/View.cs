namespace Game.MVC;

public interface IView
{
    void Initialize();

    void Subscribe();

    void Unsubscribe();
}

/// <summary>One aspect of an entity as a plain object. It hears its model from its creation to its controller's end.</summary>
public abstract class View<T>(T model) : IView where T : Model
{
    public T Model { get; } = model;

    public virtual void Initialize() => OnInitialized();

    public virtual void Subscribe() => OnSubscribeEvents();

    public virtual void Unsubscribe() => OnUnsubscribeEvents();

    protected virtual void OnInitialized() { }

    protected abstract void OnSubscribeEvents();

    protected abstract void OnUnsubscribeEvents();
}
