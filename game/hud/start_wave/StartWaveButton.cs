using Game.Events;

namespace Game.UI;

/// <summary>Locked until the character is strong enough.</summary>
public sealed class StartWaveButton : BaseButton
{
    [Authored, FillsItself] private readonly Image _buttonIcon = null!;
    [Authored] private readonly Label _startWaveText = null!;
    [Authored] private readonly SceneObject _lock = null!;
    [Authored] private readonly Color _startWaveActivate;
    [Authored] private readonly Color _startWaveDeactivate;

    /// <summary>Puts on the colours of another box.</summary>
    public void SetButtonBackground(Image background) =>
        (_buttonIcon.Color, _buttonIcon.LipColor, _buttonIcon.Highlight) = (background.Color, background.LipColor, background.Highlight);

    public void SetInteractableStatus(bool isInteractable)
    {
        clickReceiver.Interactable = isInteractable;
        _startWaveText.Color = isInteractable ? _startWaveActivate : _startWaveDeactivate;
        _lock.SetActive(!isInteractable);
    }
}

public sealed class ButtonStartWaveUIView : StartWaveUIView
{
    [Authored, FillsItself] private readonly StartWaveButton _startWave = null!;
    [Authored] private readonly Image _activeButton = null!;
    [Authored] private readonly Image _deactiveButton = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnPowerEnough += OnPowerEnough;
        Model.OnPowerNotEnough += OnPowerNotEnough;
        _startWave.Subscribe(OnPress);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnPowerEnough -= OnPowerEnough;
        Model.OnPowerNotEnough -= OnPowerNotEnough;
        _startWave.Unsubscribe(OnPress);
    }

    private void OnPowerEnough()
    {
        _startWave.SetButtonBackground(_activeButton);
        _startWave.SetInteractableStatus(true);
    }

    private void OnPowerNotEnough()
    {
        _startWave.SetButtonBackground(_deactiveButton);
        _startWave.SetInteractableStatus(false);
    }

    private static void OnPress() => EventHolder<UIEvents.OnStartButton>.CallEvent(new());
}
