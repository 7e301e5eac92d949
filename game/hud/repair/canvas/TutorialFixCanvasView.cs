/*
 * Runs a routine that, after a delay, looks each frame for the next button to press and moves the
 * hand when the answer changes. The answer comes from the price, which the progression event
 * replaces, and from the stored resources. Price, search buttons and pay buttons share one index,
 * so the lists must keep the same order.
 */
using Game.Events;

namespace Game.UI;

/// <summary>
/// Points a hand at the search button of a missing resource during the repair tutorial. A player who lacks nothing is led
/// through the payments to the apply button.
/// </summary>
public sealed class TutorialFixCanvasView : FixCanvasView
{
    /// <summary>Where the finger tip lies, from the button's middle and in parts of its size.</summary>
    private static readonly Vector2 BesideCaption = new(0.32f, -0.15f);

    [Authored, FillsItself] private readonly HandTutorial _handTutorial = null!;

    /// <summary>In the order of the windows.</summary>
    [Authored, FillsItself] private readonly List<RepairSearchButton> _searchButtons = [];
    [Authored, FillsItself] private readonly List<FixButton> _fixButtons = [];
    [Authored, FillsItself] private readonly ApplyFixPanelButton _applyButton = null!;

    /// <summary>
    /// Empty until the first progression event; FindNextButton then returns the apply button.
    /// </summary>
    private IReadOnlyList<RepairableProgression> _price = [];
    private Routine? _delayedHandTutorial;

    public override void OnInitializing() => _handTutorial.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnResourceSearchTutorial += Show;
        Model.OnTutorialDeactivate += Hide;
        EventHolder<FixableEvents.OnUpdateProgression>.AddListener(OnUpdateProgression);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnResourceSearchTutorial -= Show;
        Model.OnTutorialDeactivate -= Hide;
        EventHolder<FixableEvents.OnUpdateProgression>.RemoveListener(OnUpdateProgression);
    }

    private void OnUpdateProgression(FixableEvents.OnUpdateProgression update) => _price = update.RepairableProgressions;

    private void Show()
    {
        // A repeated start replaces the running routine, so two loops never move the hand at once.
        Stop(_delayedHandTutorial);
        _delayedHandTutorial = Run(Lead());
    }

    private void Hide()
    {
        Stop(_delayedHandTutorial);
        _handTutorial.Deactivate();
    }

    private IEnumerator<Wait> Lead()
    {
        yield return Wait.Seconds(GameConfig.Instance.UI.HandTutorial.AppearDelay);

        for (BaseButton? shown = null; ;)
        {
            // A button that is not running leaves the hand where it is. The check against the last
            // one keeps the press animation from starting anew each frame.
            if (FindNextButton() is { IsRunning: true } next && next != shown)
            {
                shown = next;
                PointAt((UiRect)next.Transform);
            }

            yield return Wait.NextFrame;
        }
    }

    private void PointAt(UiRect button)
    {
        _handTutorial.Activate();
        _handTutorial.PlayPressAt(button, isFreeParent: true);
        // Added after PlayPressAt, to shift the hand from where that call left it. A button of 200
        // by 100 gives an offset of (64, -15).
        _handTutorial.Transform.LocalPosition += new Vector3(button.Size * BesideCaption, 0);
    }

    /// <summary>
    /// A missing resource anywhere in the price wins over a payment that is possible now. If entry
    /// 0 can be paid and entry 1 lacks units, the search button of entry 1 is returned.
    /// </summary>
    private BaseButton FindNextButton()
    {
        BaseButton? payment = null;

        for (var i = 0; i < _price.Count; i++)
        {
            if (ResourcesSaveHandler.GetResourceCount(_price[i].Data) < _price[i].LeftProgression)
                return _searchButtons[i];

            payment ??= _price[i].IsCompleted ? null : _fixButtons[i];
        }

        return payment ?? _applyButton;
    }
}
