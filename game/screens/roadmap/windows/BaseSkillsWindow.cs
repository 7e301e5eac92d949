using Game.Components;

namespace Game.UI;

/// <summary>A window of the roadmap with a price in gems and a way out.</summary>
public abstract class BaseSkillsWindow : Switchable
{
    [Authored, FillsItself] protected readonly GemsPayButton gemsPayButton = null!;
    [Authored] protected readonly GeneralButton exitButton = null!;

    public event Action? OnExitPress;

    public event Action? OnGemsPressed;

    protected override void OnEnable()
    {
        gemsPayButton.Subscribe(() => OnGemsPressed?.Invoke());
        exitButton.Subscribe(() => OnExitPress?.Invoke());
    }

    protected override void OnDisable()
    {
        gemsPayButton.UnsubscribeAll();
        exitButton.UnsubscribeAll();
    }
}
