/*
 * Keeps its state in CheatSettings.IsDebugConsole, and raises the console event on enabling and
 * after each flip, so listeners can follow the setting.
 */
namespace Game.UI;

/// <summary>Shows and hides the <see cref="DebugConsole"/>.</summary>
public sealed class ConsoleDebugButton : SwitchCheatButton
{
    protected override bool IsOn { get => CheatSettings.IsDebugConsole; set => CheatSettings.IsDebugConsole = value; }

    protected override void ShowState()
    {
        ShowState("CONS.DEB.", IsOn);
        CheatSettings.CallDebugConsoleEvent();
    }
}
