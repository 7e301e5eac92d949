namespace Game.MVC;

/// <summary>The model of the older component family: it passes the engine's steps on to its views.</summary>
public abstract class Model
{
    public event Action? OnUpdate;

    public event Action? OnFixedUpdate;

    public event Action? OnLateUpdate;

    public void CallUpdateEvent() => OnUpdate?.Invoke();

    public void CallFixedUpdateEvent() => OnFixedUpdate?.Invoke();

    public void CallLateUpdateEvent() => OnLateUpdate?.Invoke();
}
