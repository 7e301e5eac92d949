namespace Game.Data;

/// <summary>An asset that is found by the name of its class, however many others of that class there are.</summary>
public abstract class SingletonAddressableScriptableObject<T> : Asset where T : SingletonAddressableScriptableObject<T>
{
    /// <summary>If there is none, that is logged.</summary>
    public static T? Instance
    {
        get
        {
            try
            {
                return GameStatics.World.Assets.Get<T>(typeof(T).Name);
            }
            catch (ContentException exception)
            {
                GameStatics.World.Log.Error(exception, $"There are no objects of type {typeof(T).FullName}");
                return null;
            }
        }
    }
}
