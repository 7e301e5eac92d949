/*
 * Adds an immortality look to the health bar: another fill colour, arrows and a countdown fed by
 * the timer's updates.
 */
namespace Game.Entity;

/// <summary>Can also show that nothing hurts its owner, and for how long.</summary>
public sealed class ImmortalHealthBar : HealthBar
{
    [Authored] private readonly Color _immortalityColor = Color.White;
    [Authored] private readonly Color _defaultColor = Color.White;
    [Authored] private readonly Image _arrows = null!;
    [Authored] private readonly UiRect _parent = null!;
    [Authored] private readonly Label _timerText = null!;

    private int _secondsShown;

    public void ActivateImmortalMode(Timer timer)
    {
        Show(isImmortal: true);
        UpdateHealthValue(1);
        UpdateDamageValue(1);
        // No count of zero or more equals -1, so the first report writes the text. After that, 4.7
        // seconds left gives 4, 4.2 is skipped as the same 4, and 3.9 writes again.
        _secondsShown = -1;
        timer.OnUpdate += OnTimerUpdate;
    }

    /// <summary>
    /// Only the colour and the extra objects go back; both fills stay as they are until the next
    /// health update.
    /// </summary>
    public void DeactivateImmortalMode() => Show(isImmortal: false);

    private void Show(bool isImmortal)
    {
        HealthFill.Color = isImmortal ? _immortalityColor : _defaultColor;
        _arrows.Object.SetActive(isImmortal);
        _parent.Object.SetActive(isImmortal);
    }

    private void OnTimerUpdate(TimeSpan left)
    {
        // The timer reports every frame, but the text changes once a second.
        if (_secondsShown == (int)left.TotalSeconds)
            return;

        _secondsShown = (int)left.TotalSeconds;
        _timerText.Text = Converter.TimeToTextFormat(left);
    }
}
