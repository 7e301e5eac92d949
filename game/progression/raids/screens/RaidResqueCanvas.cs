using Game.Components;

namespace Game.UI;

/// <summary>The button at a raid's rescue point.</summary>
public sealed class RaidResqueCanvas : Switchable
{
    [Authored, FillsItself] private readonly GeneralButton _rescueButton = null!;

    /// <summary>Forgets its listeners when the button is hidden.</summary>
    public event Action? OnRescuePress;

    protected override void OnEnable() => _rescueButton.Subscribe(OnPress);

    protected override void OnDisable()
    {
        OnRescuePress = null;
        _rescueButton.Unsubscribe(OnPress);
    }

    private void OnPress() => OnRescuePress?.Invoke();
}
