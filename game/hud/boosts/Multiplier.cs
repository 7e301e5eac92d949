/*
 * Runs the offer badge as a button: while it is enabled, presses reach OnClick and the Shine
 * routine repeats its shake and its passing line. The base class sets the scale and the breathing,
 * so both overrides call it first. Which of the two descriptions is seen depends on the last call
 * of SetAsAdv or SetAsFree.
 */
namespace Game.UI;

/// <summary>The button that offers a boost. Now and then its factor shakes, while a shine passes over it.</summary>
public sealed class Multiplier : BaseToolMultiplier
{
    [Authored] private readonly UiRect _multiplyText = null!;
    [Authored] private readonly UiRect _line = null!;
    [Authored, FillsItself] private readonly ToolMultiplierButton _clickReceiver = null!;
    [Authored] private readonly SceneObject _advDescriptionElement = null!;
    [Authored] private readonly SceneObject _freeDescriptionElement = null!;

    private Tween _seq;

    public event Action? OnClick;

    public void SetAsAdv() => ShowPrice(isFree: false);

    public void SetAsFree() => ShowPrice(isFree: true);

    protected override void OnEnable()
    {
        base.OnEnable();
        _clickReceiver.Subscribe(Click);
        Run(Shine());
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _clickReceiver.Unsubscribe(Click);
        StopRoutines();
        // Completed, not killed like the breathing: the sequence is meant to reach its end, where
        // hideLine runs.
        _seq.Complete();
    }

    private void Click() => OnClick?.Invoke();

    private void ShowPrice(bool isFree)
    {
        _freeDescriptionElement.SetActive(isFree);
        _advDescriptionElement.SetActive(!isFree);
    }

    private IEnumerator<Wait> Shine()
    {
        var settings = Settings;
        var hideLine = () => _line.Object.SetActive(false);
        hideLine();

        while (true)
        {
            // The wait is counted from the start of the last sequence, not its end. With a
            // ShakeDelay of 3 and a LineMotionDuration of 1, the line rests for 2 seconds.
            yield return Wait.Seconds(settings.ShakeDelay);

            _line.AnchoredPosition = _line.AnchoredPosition with { X = -settings.LineMotionDiapason };
            _line.Object.SetActive(true);

            _seq = World.Tweens.Sequence()
                .Append(_multiplyText.PunchRotation(new Vector3(0, 0, settings.ShakeStrength), settings.ShakeDuration, settings.ShakeVibrato))
                .Join(_line.TweenAnchoredX(settings.LineMotionDiapason, settings.LineMotionDuration).Ease(settings.LineMotionCurve).OnDone(hideLine));
        }
    }
}

public sealed class ToolMultiplierButton : BaseButton;
