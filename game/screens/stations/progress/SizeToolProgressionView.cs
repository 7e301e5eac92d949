/*
 * Animates the panel's width and cross-fades its two backgrounds as the work changes its look.
 * Appearing and restoring set a look at once through Set, while the two blends run as chains of
 * callbacks. Every change first calls Halt, so that no earlier chain goes on beside the new one.
 * The widening blend ends by raising the claim event on the shared model, to which the bar and the
 * claim button react.
 */
namespace Game.UI;

/// <summary>Any station's progress: changes the width and the background of the panel: wide and dark near the character, small and bright for finished work far away.</summary>
public sealed class SizeToolProgressionView : ToolProgressionView
{
    [Authored] private readonly UiRect _main = null!;
    [Authored] private readonly float _mainStartWidth;
    [Authored] private readonly float _mainTargetWidth;
    [Authored] private readonly float _claimWidth;
    [Authored] private readonly float _completeWidth;
    [Authored] private readonly CanvasGroup _blackBackground = null!;
    [Authored] private readonly CanvasGroup _completeBackground = null!;

    private BounceDeltaScaler _mainScaler = null!;
    private GroupFader _blackFader = null!;
    private GroupFader _completeFader = null!;

    public override void OnInitializing() => (_mainScaler, _blackFader, _completeFader) = (new(_main), new(_blackBackground), new(_completeBackground));

    public override void OnSubscribeEvents()
    {
        Model.OnAppear += OnAppear;
        Model.OnBlendProgress += OnBlendProgress;
        Model.OnBlendComplete += OnBlendComplete;
        Model.OnProgressRestore += OnProgressRestore;
        Model.OnClaimRestore += OnClaimRestore;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAppear -= OnAppear;
        Model.OnBlendProgress -= OnBlendProgress;
        Model.OnBlendComplete -= OnBlendComplete;
        Model.OnProgressRestore -= OnProgressRestore;
        Model.OnClaimRestore -= OnClaimRestore;
        Halt();
    }

    private void OnAppear()
    {
        // Resets width and backgrounds before the bounce, as the panel may still have the finished
        // look.
        Set(_mainStartWidth, isComplete: false);
        _mainScaler.BounceWidth(_mainStartWidth, _mainTargetWidth);
    }

    private void OnBlendProgress()
    {
        Halt();
        _completeFader.FadeOut(null);
        // The steps run in turn: the dark background fades in, then the width grows to
        // _claimWidth, and only then is the claim offered.
        _blackFader.Fadein(() => _mainScaler.SetWidth(_claimWidth, Model.CallActivateClaimEvent));
    }

    private void OnBlendComplete()
    {
        Halt();

        // The reverse order of OnBlendProgress: the panel shrinks first, and the backgrounds
        // change once it has reached _completeWidth.
        _mainScaler.SetWidth(_completeWidth, () =>
        {
            _blackFader.FadeOut(null);
            _completeFader.Fadein(null);
        });
    }

    private void OnProgressRestore() => Set(_claimWidth, isComplete: false);

    private void OnClaimRestore() => Set(_completeWidth, isComplete: true);

    private void Set(float width, bool isComplete)
    {
        // A tween left running would overwrite the values set below.
        Halt();
        _main.Width = width;
        (_blackBackground.Alpha, _completeBackground.Alpha) = isComplete ? (0, 1) : (1, 0);
    }

    /// <summary>Stops a running blend, which would otherwise offer the claim to a character who has left meanwhile.</summary>
    private void Halt()
    {
        _mainScaler.Halt();
        _blackFader.Halt();
        _completeFader.Halt();
    }
}
