/*
 * Keeps the counter off while the level-up system is available, both at the start and on a power
 * change. Without that system it shows a saved power of at least 1 at the start, and later counts
 * from the old power to the new.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Shows the power only where the character has no levels: their badge shows it otherwise.</summary>
public sealed class PowerCounterInGameView : InGameView
{
    [Authored, FillsItself] private readonly PowerCounter _powerCounter = null!;

    public override void OnInitializing()
    {
        if (Vantrel.remoteConfig.IsLevelUpSystemAvailable || CharacterSaveHandler.GetPower < 1)
        {
            _powerCounter.Deactivate();
            return;
        }

        _powerCounter.Activate();
        _powerCounter.SetNumber(CharacterSaveHandler.GetPower);
    }

    public override void OnSubscribeEvents() => EventHolder<CharacterEvents.OnPowerChanged>.AddListener(OnPowerChanged);

    public override void OnUnsubscribeEvents() => EventHolder<CharacterEvents.OnPowerChanged>.RemoveListener(OnPowerChanged);

    private void OnPowerChanged(CharacterEvents.OnPowerChanged e)
    {
        if (Vantrel.remoteConfig.IsLevelUpSystemAvailable)
        {
            _powerCounter.Deactivate();
            return;
        }

        // The counter may still be off from a start with power below 1, so it is switched on
        // before it animates.
        _powerCounter.Activate();
        _powerCounter.SetNumber(e.Previous, e.Current);
    }
}
