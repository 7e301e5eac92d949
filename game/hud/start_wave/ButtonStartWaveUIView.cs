/*
 * Locks or frees the start button as the model reports too little or enough power, and turns a
 * press into the global OnStartButton event. Background, interactable status and advice are always
 * switched together, so the advice also serves as the sign of a locked button.
 */
using Game.Events;

namespace Game.UI;

public sealed class ButtonStartWaveUIView : StartWaveUIView
{
    [Authored, FillsItself] private readonly StartWaveButton _startWave = null!;
    [Authored] private readonly Image _activeButton = null!;
    [Authored] private readonly Image _deactiveButton = null!;

    /// <summary>Tells how to gain power, while the button is locked.</summary>
    [Authored] private readonly SceneObject _advice = null!;

    [Inject] private readonly SoundHandler _soundHandler = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnPowerEnough += OnPowerEnough;
        Model.OnPowerNotEnough += OnPowerNotEnough;
        _startWave.Subscribe(OnPress);
        _startWave.OnPressOut += OnPressOut;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnPowerEnough -= OnPowerEnough;
        Model.OnPowerNotEnough -= OnPowerNotEnough;
        _startWave.Unsubscribe(OnPress);
        _startWave.OnPressOut -= OnPressOut;
    }

    private void OnPowerEnough()
    {
        _startWave.SetButtonBackground(_activeButton);
        _startWave.SetInteractableStatus(true);
        _advice.SetActive(false);
    }

    private void OnPowerNotEnough()
    {
        _startWave.SetButtonBackground(_deactiveButton);
        _startWave.SetInteractableStatus(false);
        _advice.SetActive(true);
    }

    private void OnPressOut()
    {
        // The advice is on after a report of too little power, so the refusal sound stays out when
        // the button is free.
        if (_advice.IsSwitchedOn)
            _soundHandler.PlayNotEnough();
    }

    /// <summary>
    /// Only announces the press; whoever listens to the event starts the wave.
    /// </summary>
    private static void OnPress() => EventHolder<UIEvents.OnStartButton>.CallEvent(new());
}
