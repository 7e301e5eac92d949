namespace Game.Core;

/// <summary>What the debug menu switches.</summary>
public static class CheatSettings
{
    public static event Action? OnDebugConsole;

    /// <summary>Every enabled companion gets hurt.</summary>
    public static event Action? OnNPCDamage;

    public static event Action? OnWavesFencesSwitch;

    /// <summary>Off, rewards come without adverts, and no others are shown.</summary>
    public static bool IsAdv { get; set; } = true;

    public static bool IsFPS { get; set; }

    public static bool IsDebugConsole { get; set; }

    public static void CallDebugConsoleEvent() => OnDebugConsole?.Invoke();

    public static void CallNPCDamageEvent() => OnNPCDamage?.Invoke();

    public static void CallWavesFencesSwitchEvent() => OnWavesFencesSwitch?.Invoke();

    internal static void Reset()
    {
        (OnDebugConsole, OnNPCDamage, OnWavesFencesSwitch) = (null, null, null);
        (IsAdv, IsFPS, IsDebugConsole) = (true, false, false);
    }
}
