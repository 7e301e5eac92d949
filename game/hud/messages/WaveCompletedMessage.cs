namespace Game.UI;

/// <summary>Says that an attack is beaten, and counts what the player has gathered meanwhile.</summary>
public sealed class WaveCompletedMessage : BaseMessage
{
    private const float CountSeconds = 0.8f;

    [Authored] private readonly Label _messageVisualizer = null!;

    private Tween _count;

    public void SetText(int count)
    {
        _count.Kill();
        Write(count);

        // The message comes into view only after a moment. Then the figure begins at nothing.
        _count = World.Tweens.Int(0, count, CountSeconds, Write)
            .After(GameConfig.Instance.UI.InGame.MessageAppearanceDuration)
            .On(this)
            .Real();
    }

    private void Write(int count) => _messageVisualizer.Text = $"x{count.ToText()}";
}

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
