using Game.Events;

namespace Game.UI;

/// <summary>Says that an attack is beaten, and counts what the player has gathered meanwhile, up to what the last enemy drops.</summary>
public sealed class WaveCompletedMessage : BaseMessage
{
    private const float CountSeconds = 0.8f;

    [Authored] private readonly Label _messageVisualizer = null!;

    private Tween _count;
    private int _total;
    private float _counted;

    public void SetText(int count)
    {
        _total = count;
        _count.Kill();
        Write(1);

        // The message comes into view only after a moment. Then the figure begins at nothing.
        _count = World.Tweens.Float(0, 1, CountSeconds, Write)
            .After(GameConfig.Instance.UI.InGame.MessageAppearanceDuration)
            .On(this)
            .Real();
    }

    protected override void OnEnable() => EventHolder<ResourceEvents.OnResourcesWereAdded>.AddListener(OnResourcesWereAdded);

    protected override void OnDisable() => EventHolder<ResourceEvents.OnResourcesWereAdded>.RemoveListener(OnResourcesWereAdded);

    private void OnResourcesWereAdded(ResourceEvents.OnResourcesWereAdded e)
    {
        _total += e.ResourceCount;
        Write(_counted);
    }

    private void Write(float counted)
    {
        _counted = counted;
        _messageVisualizer.Text = $"x{((int)(_total * counted)).ToText()}";
    }
}
