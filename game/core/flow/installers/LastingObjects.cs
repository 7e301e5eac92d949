namespace Game.Core;

/// <summary>Keeps its object when the scene changes.</summary>
public sealed class DontDestroyOnLoad : Component
{
    protected override void OnEnable()
    {
        Transform.SetParent(null);
        Object.SurviveSceneLoads();
    }
}

/// <summary>Holds the debug console: out of sight until the debug menu asks for it, in whatever scene.</summary>
public sealed class DebugConsoleDontDestroy : Component
{
    protected override void OnCreate()
    {
        CheatSettings.OnDebugConsole += OnDebugConsole;
        Transform.SetParent(null);
        Object.SurviveSceneLoads();
        Object.SetActive(false);
    }

    protected override void OnDestroy() => CheatSettings.OnDebugConsole -= OnDebugConsole;

    private void OnDebugConsole() => Object.SetActive(CheatSettings.IsDebugConsole);
}
