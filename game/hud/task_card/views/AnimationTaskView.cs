using Game.Events;

namespace Game.UI;

/// <summary>
/// Moves the card, and so paces the tasks: half-way through a replacement it asks for the new task's contents, and at the
/// end of a replacement or an appearance it tells the task that it has been shown.
/// </summary>
public sealed class AnimationTaskView : TaskPanelView
{
    [Authored] private readonly CanvasGroup _group = null!;
    [Authored] private readonly UiRect _mainBody = null!;
    [Authored] private readonly UiRect _taskText = null!;
    [Authored] private readonly UiRect _replacementRect = null!;
    [Authored] private readonly Image _iconImage = null!;

    /// <summary>
    /// The card's usual background, which gives way to <see cref="_completeBackgroundGroup"/> while a task is celebrated.
    /// </summary>
    [Authored] private readonly List<Image> _progressBackgroundGroup = [];
    [Authored] private readonly List<Image> _completeBackgroundGroup = [];

    private Tween _body;

    /// <summary>The running completion or replacement.</summary>
    private Tween _change;
    private float _restX;
    private bool _isCompleting;

    /// <summary>The task on the card is not the current one, or has not been told that it is shown.</summary>
    private bool _isShowingOwed;

    private static TaskPanelBlock Settings => GameConfig.Instance.UI.TaskPanel;

    public override void OnInitializing() => _restX = _replacementRect.AnchoredPosition.X;

    public override void OnSubscribeEvents()
    {
        Model.OnAppear += OnAppear;
        Model.OnPressed += OnPressed;
        Model.OnComplete += OnComplete;
        Model.OnRenew += OnRenew;

        // Another screen has hidden the card in the middle of a change.
        if (_isShowingOwed)
            Replace();
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAppear -= OnAppear;
        Model.OnPressed -= OnPressed;
        Model.OnComplete -= OnComplete;
        Model.OnRenew -= OnRenew;
        _body.CompleteSilently();
        StopChange();
    }

    private void OnAppear()
    {
        StopChange();
        BeginShowing();
        _body.CompleteSilently();

        _body = World.Tweens.Sequence()
            .Insert(0, _group.TweenAlpha(1, Settings.AppearDuration, from: 0).Ease(Settings.AppearCurve))
            .Insert(0, Grow(_mainBody))
            .Insert(Settings.TextAnimationDelay, Grow(_taskText))
            .OnDone(EndShowing);

        static Tween Grow(UiRect rect) =>
            rect.TweenScale(Settings.AppearToScale, Settings.AppearDuration, from: Settings.AppearFromScale).Ease(Settings.AppearCurve);
    }

    private void OnPressed()
    {
        _body.Complete();
        _body = _mainBody.TweenScale(Settings.PressScale, Settings.PressDuration).Ease(Settings.PressCurve).Loops(2, LoopKind.Yoyo);
    }

    private void OnComplete()
    {
        _body.CompleteSilently();
        StopChange();
        BeginShowing();
        _isCompleting = true;

        var completion = World.Tweens.Sequence()
            .Insert(0, Swell(_mainBody))
            .Insert(Settings.CompleteTextAnimationDelay, Swell(_taskText));

        FadeBackgrounds(completion, Settings.CompleteTextAnimationDelay, completeAlpha: 1);
        _change = completion.OnDone(Replace);

        static Tween Swell(UiRect rect) =>
            rect.TweenScale(Settings.CompleteToScale, Settings.CompleteDuration, from: Settings.CompleteFromScale).Ease(Settings.CompleteCurve);
    }

    /// <summary>A completion ends with a replacement anyway.</summary>
    private void OnRenew()
    {
        if (!_isCompleting)
            Replace();
    }

    private void Replace()
    {
        _body.CompleteSilently();
        _change.Kill();
        BeginShowing();
        _isCompleting = false;
        var half = Settings.ReplacementDuration / 2;

        var replacement = World.Tweens.Sequence()
            .Insert(0, _replacementRect.TweenAnchoredX(Settings.ReplacementOffset, half).Ease(Settings.ReplacementCurve))
            .Insert(0, _iconImage.TweenAlpha(0, half).Ease(Settings.ReplacementCurve));

        FadeBackgrounds(replacement, at: 0, completeAlpha: 0);

        _change = replacement
            .CallAt(half, static () => EventHolder<TaskEvents.Progression.OnReInit>.CallEvent(new()))
            .Append(_replacementRect.TweenAnchoredX(_restX, half).Ease(Settings.ReplacementCurve))
            .Join(_iconImage.TweenAlpha(1, half).Ease(Settings.ReplacementCurve))
            .OnDone(EndShowing);
    }

    private void FadeBackgrounds(Sequence sequence, float at, float completeAlpha)
    {
        foreach (var image in _progressBackgroundGroup)
            sequence.Insert(at, image.TweenAlpha(1 - completeAlpha, Settings.CompleteFadeDuration));

        foreach (var image in _completeBackgroundGroup)
            sequence.Insert(at, image.TweenAlpha(completeAlpha, Settings.CompleteFadeDuration));
    }

    private void BeginShowing()
    {
        _isShowingOwed = true;
        Model.CallAsNonInteracbleSetEvent();
    }

    private void EndShowing()
    {
        _isShowingOwed = false;
        Model.CallAsInteractableSetEvent();
        EventHolder<TaskEvents.OnTaskShowingComplete>.CallEvent(new());
    }

    /// <summary>Ends a completion or replacement without its reports, and puts the card where it rests.</summary>
    private void StopChange()
    {
        _change.CompleteSilently();
        _isCompleting = false;
        _progressBackgroundGroup.ForEach(image => image.Color = image.Color with { A = 1 });
        _completeBackgroundGroup.ForEach(image => image.Color = image.Color with { A = 0 });
    }
}
