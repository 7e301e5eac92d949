namespace Game.NPCs;

/// <summary>Remembers in the preferences that a person of the story has been freed.</summary>
public sealed class CustomNPCProgressSave(Preferences preferences, string key)
{
    public bool IsRescued { get; private set; }

    public void Initialize() => IsRescued = preferences.GetInt(key) > 0;

    public void SaveAsRescued()
    {
        IsRescued = true;
        preferences.SetInt(key, 1);
        preferences.Flush();
    }

    /// <summary>Counts from the next start on.</summary>
    public void Clean()
    {
        preferences.Delete(key);
        preferences.Flush();
    }
}
