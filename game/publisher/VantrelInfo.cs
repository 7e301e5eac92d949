namespace Game;

/// <summary>Who plays, and on what.</summary>
public sealed class VantrelInfo
{
    public string gameVersion => VantrelManager.appVersion;

    public string deviceOS => Environment.OSVersion.VersionString;
}
