using Game.Events;

namespace Game.UI;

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
