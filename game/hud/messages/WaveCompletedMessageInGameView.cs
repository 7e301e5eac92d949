namespace Game.UI;

public sealed class WaveCompletedMessageInGameView : InGameView
{
    [Authored, FillsItself] private readonly WaveCompletedMessage _waveCompletedMessage = null!;

    public override void OnInitializing() => _waveCompletedMessage.Deactivate();

    public override void OnSubscribeEvents() => Model.OnShowWaveCompletedMessage += OnShowWaveCompletedMessage;

    public override void OnUnsubscribeEvents() => Model.OnShowWaveCompletedMessage -= OnShowWaveCompletedMessage;

    private void OnShowWaveCompletedMessage(int count)
    {
        _waveCompletedMessage.Activate();
        _waveCompletedMessage.SetText(count);
        _waveCompletedMessage.Show(_waveCompletedMessage.Deactivate);
    }
}
