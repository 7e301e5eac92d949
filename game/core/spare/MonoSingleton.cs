namespace Game;

/// <summary>A component of which there is one, for code that gets no services. All other code asks the container.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>
{
    private static T? _instance;

    /// <summary>The one created last, or else any active one. If there is none, that is logged.</summary>
    public static T? Instance
    {
        get
        {
            if (!_instance.IsAlive() && (_instance = GameStatics.World.Objects.Find<T>()) is null)
                GameStatics.World.Log.Error($"{typeof(T)} MonoSingleton is null");

            return _instance;
        }
    }

    protected override void OnCreate() => _instance = (T)this;
}
