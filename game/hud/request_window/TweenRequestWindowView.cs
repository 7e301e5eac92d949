/*
 * Plays three independent punches, each started by its own model event and kept in its own tween.
 * RequestsFixPanelView asks for the update punch at a single payment, and right after it for the
 * completion punch if the resource is then paid in full; the two can run together because they
 * scale different parts.
 */
namespace Game.UI;

/// <summary>Punches the parts of the window at a press, at a payment, and when the resource is paid in full.</summary>
public sealed class TweenRequestWindowView : RequestWindowView
{
    [Authored] private readonly UiRect _icon = null!;
    [Authored] private readonly UiRect _counter = null!;
    [Authored] private readonly UiRect _toggle = null!;
    [Authored] private readonly UiRect _button = null!;
    [Authored] private readonly UiRect _general = null!;

    private Tween _update;
    private Tween _click;
    private Tween _complete;

    private static RequestWindowBlock Settings => GameConfig.Instance.UI.RequestWindow;

    public override void OnSubscribeEvents()
    {
        Model.OnUpdateTween += OnUpdateTween;
        Model.OnCompleteTween += OnCompleteTween;
        Model.OnClick += OnClick;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnUpdateTween -= OnUpdateTween;
        Model.OnCompleteTween -= OnCompleteTween;
        Model.OnClick -= OnClick;
    }

    /// <summary>
    /// Shared by update and completion; the press has settings of its own.
    /// </summary>
    private static Tween Punch(UiRect rect, float power) => rect
        .PunchScale(new Vector3(power), Settings.UpdateDuration, Settings.UpdatePunchVibrato, Settings.UpdatePunchElasticity)
        .Ease(Settings.UpdateCurve);

    private void OnUpdateTween()
    {
        // Finishes the running punch instead of killing it, so the next one starts from the
        // resting scale and quick payments do not add up to a lasting distortion.
        _update.Complete();

        _update = World.Tweens.Sequence()
            .Append(Punch(_icon, Settings.UpdatePunchPower))
            .Join(Punch(_counter, Settings.UpdatePunchPower))
            .Join(Punch(_general, Settings.GeneralPunchPower));
    }

    private void OnCompleteTween()
    {
        _complete.Complete();
        _complete = Punch(_toggle, Settings.UpdatePunchPower);
    }

    private void OnClick()
    {
        // Quick presses need the same reset as quick payments.
        _click.Complete();

        _click = _button
            .PunchScale(new Vector3(Settings.ButtonPunchPower), Settings.ButtonDuration, Settings.ButtonPunchVibrato, Settings.ButtonPunchElasticity)
            .Ease(Settings.ButtonCurve);
    }
}
