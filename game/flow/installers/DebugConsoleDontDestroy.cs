namespace Game.Core;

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
