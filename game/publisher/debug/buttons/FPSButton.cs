namespace Game.UI;

/// <summary>Shows and hides the frame rate.</summary>
public sealed class FPSButton : BaseStateCheatButton
{
    [Authored] private readonly FPS _fps = null!;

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
        CheatSettings.IsFPS = !CheatSettings.IsFPS;
        ShowState();
    }

    private void ShowState()
    {
        ShowState("FPS", CheatSettings.IsFPS);
        _fps.Object.SetActive(CheatSettings.IsFPS);
    }
}
