namespace Game.Data;

/// <summary>An asset of which there is exactly one, found through <see cref="Instance"/>.</summary>
public abstract class SingletonScriptableObject<T> : Asset where T : SingletonScriptableObject<T>
{
    private static World? _world;
    private static T? _instance;

    /// <summary>Loaded at the first use. If there is none, that is logged, and there is nothing to return.</summary>
    public static T Instance
    {
        get
        {
            if (_instance is null || _world != GameStatics.World)
                Load();

            return _instance!;
        }
    }

    private static void Load()
    {
        _world = GameStatics.World;
        var all = _world.Assets.All<T>();
        _instance = all.FirstOrDefault();

        if (all.Count != 1)
            _world.Log.Error($"{(all.Count > 1 ? "There are more than 1 object" : "There are no objects")} of type {typeof(T).FullName}");
    }
}
