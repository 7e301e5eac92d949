namespace Game.UI;

/// <summary>A switch of the debug menu: green while on, red while off.</summary>
public abstract class BaseStateCheatButton : BaseButton
{
    [Authored, FillsItself] private readonly Label _description = null!;
    [Authored, FillsItself] private readonly Image _background = null!;

    public void SetAsEnable(string text) => (_description.Text, _background.Color) = (text, new Color(0, 1, 0, 1));

    public void SetAsDisable(string text) => (_description.Text, _background.Color) = (text, new Color(1, 0, 0, 1));

    /// <summary>Writes the name with its state, as in "FPS ON".</summary>
    public void ShowState(string name, bool isOn)
    {
        if (isOn)
            SetAsEnable($"{name} ON");
        else
            SetAsDisable($"{name} OFF");
    }
}
