/*
 * While enabled, turns each rise in power into a message: Show runs at once if the event has no
 * delay, or after ShowLater has waited for it, and the message is hidden when its fade has ended.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Shows the power message when the character's power rises; never when it falls.</summary>
public sealed class PowerUpMessageManager : Component
{
    [Authored, FillsItself] private readonly PowerUpMessage _powerUp = null!;

    protected override void OnEnable() => EventHolder<CharacterEvents.OnPowerChanged>.AddListener(OnPowerChanged);

    protected override void OnDisable() => EventHolder<CharacterEvents.OnPowerChanged>.RemoveListener(OnPowerChanged);

    private void OnPowerChanged(CharacterEvents.OnPowerChanged e)
    {
        if (e.Previous >= e.Current)
            return;

        if (e.Delay == 0)
            Show(e);
        else
            Run(ShowLater(e));
    }

    private IEnumerator<Wait> ShowLater(CharacterEvents.OnPowerChanged e)
    {
        yield return Wait.Seconds(e.Delay);
        Show(e);
    }

    private void Show(CharacterEvents.OnPowerChanged e)
    {
        _powerUp.Activate();
        // The message waits one appearance duration and fades in over a second one, so twice that
        // starts the count when it is fully visible: 0.3 would give 0.6 seconds.
        _powerUp.Initialize(e.Previous, e.Current, 2 * GameConfig.Instance.UI.InGame.MessageAppearanceDuration);
        _powerUp.Show(_powerUp.Deactivate);
    }
}
