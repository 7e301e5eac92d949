namespace Game.UI;

/// <summary>Shows and hides the <see cref="DebugConsole"/>.</summary>
public sealed class ConsoleDebugButton : BaseStateCheatButton
{
    protected override void OnEnable()
    {
        Subscribe(Switch);
        ShowState();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        UnsubscribeAll();
    }

    private void Switch()
    {
        CheatSettings.IsDebugConsole = !CheatSettings.IsDebugConsole;
        ShowState();
    }

    private void ShowState()
    {
        ShowState("CONS.DEB.", CheatSettings.IsDebugConsole);
        CheatSettings.CallDebugConsoleEvent();
    }
}
