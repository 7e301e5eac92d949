/*
 * Shows the attack message whenever the model announces a wave, and hides it through the callback
 * given to Show.
 */
namespace Game.UI;

public sealed class ProtectMessageInGameView : InGameView
{
    [Authored, FillsItself] private readonly ProtectMessage _protectMessage = null!;

    public override void OnInitializing()
    {
        // Must come before the first wave, since it fills the ring that the enemy groups are taken
        // from.
        _protectMessage.Init();
        _protectMessage.Deactivate();
    }

    public override void OnSubscribeEvents() => Model.OnShowProtectMessage += OnShowProtectMessage;

    public override void OnUnsubscribeEvents() => Model.OnShowProtectMessage -= OnShowProtectMessage;

    private void OnShowProtectMessage(IReadOnlyList<ZombieGroup> groups)
    {
        _protectMessage.Activate();
        _protectMessage.SetWaveEnemyGroups(groups);
        _protectMessage.Show(_protectMessage.Deactivate);
    }
}
