/*
 * Listens to two different level-up events: the level system's own, at which the cards appear, and
 * the one on the event bus, at which a card has been taken. The first notes whether the message
 * was on, and the second replays it if so.
 */
using Game.Events;

namespace Game.UI;

/// <summary>
/// Shows the message of a beaten wave. The last enemy's experience often brings a level-up, whose cards cover the message:
/// then it begins anew once a card is taken.
/// </summary>
public sealed class WaveCompletedMessageInGameView : InGameView
{
    [Authored, FillsItself] private readonly WaveCompletedMessage _waveCompletedMessage = null!;

    [Inject] private readonly ICharacterLevelSystem _characterLevelSystem = null!;

    private bool _isCovered;

    public override void OnInitializing() => _waveCompletedMessage.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnShowWaveCompletedMessage += OnShowWaveCompletedMessage;
        _characterLevelSystem.OnLevelUp += OnCardsShown;
        EventHolder<CharacterEvents.OnLevelUp>.AddListener(OnCardTaken);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnShowWaveCompletedMessage -= OnShowWaveCompletedMessage;
        _characterLevelSystem.OnLevelUp -= OnCardsShown;
        EventHolder<CharacterEvents.OnLevelUp>.RemoveListener(OnCardTaken);
    }

    private void OnShowWaveCompletedMessage(int count)
    {
        _waveCompletedMessage.Activate();
        _waveCompletedMessage.SetText(count);
        _waveCompletedMessage.Show(_waveCompletedMessage.Deactivate);
    }

    /// <summary>
    /// Judged anew at each level-up: if the message has already gone, nothing is replayed.
    /// </summary>
    private void OnCardsShown(VirtualCharacterLevel level) => _isCovered = _waveCompletedMessage.Object.IsActive;

    private void OnCardTaken(CharacterEvents.OnLevelUp e)
    {
        if (!_isCovered)
            return;

        _isCovered = false;
        // The message may have run out beneath the cards and switched itself off. SetText is not
        // repeated, so the total gathered so far is kept.
        _waveCompletedMessage.Activate();
        _waveCompletedMessage.Show(_waveCompletedMessage.Deactivate);
    }
}
