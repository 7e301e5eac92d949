namespace Core.Infrastructure.Saves;

/// <summary>Keeps small records of their own as text in the preferences.</summary>
public static class SaveLoadSystem
{
    private static Preferences Preferences => GameStatics.World.Preferences;

    /// <summary>Stores everything that has changed in the preferences.</summary>
    public static void ForceSave() => Preferences.Flush();

    public static void Save(string key, object data) => Save(key, Json.Fields.Write(data));

    public static void Save(string key, string json)
    {
        Preferences.SetText(key, json);
        ForceSave();
    }

    /// <summary>What was saved under the key; a new record if there is nothing that can be read.</summary>
    public static T Load<T>(string key) where T : new()
    {
        object record = new T();

        try
        {
            Json.Fields.Overwrite(record, Preferences.GetText(key));
        }
        catch (Exception exception)
        {
            GameStatics.World.Log.Error(exception, $"The preference \"{key}\" is damaged, so its default is used");
        }

        return (T)record;
    }
}
