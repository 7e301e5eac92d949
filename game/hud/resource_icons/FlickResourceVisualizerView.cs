/*
 * Answers each OnFlick of the model with one tween sequence: an overlay image fades in and out
 * while the scale of the icon shakes. The image object is on only while the sequence runs.
 */
namespace Game.UI;

/// <summary>Flashes and shakes as the icon takes the place of a piece in the world.</summary>
public sealed class FlickResourceVisualizerView : ResourceVisualizerView
{
    [Authored] private readonly Image _flickable = null!;

    private Tween _flick;

    public override void OnInitializing() => _flickable.Object.SetActive(false);

    public override void OnSubscribeEvents() => Model.OnFlick += OnFlick;

    public override void OnUnsubscribeEvents() => Model.OnFlick -= OnFlick;

    private void OnFlick()
    {
        var settings = GameConfig.Instance.UI.Resources;
        // The shake lasts the whole FlickDuration and each fade half of it: at 0.4 s, alpha rises
        // until 0.2 s and falls back to 0 by 0.4 s.
        var half = settings.FlickDuration / 2;
        // The previous flick has to end before the image is switched on; the other way round, its
        // OnDone could hide the image under the new flick.
        _flick.Complete();
        _flickable.Object.SetActive(true);
        _flickable.Alpha = 0;

        _flick = World.Tweens.Sequence()
            .Append(_flickable.TweenAlpha(settings.FlickAlphaTarget, half).Ease(settings.FlickCurve))
            .Join(Transform.ShakeScale(settings.FlickScaleTarget, settings.FlickDuration, settings.FlickScaleVibrato, settings.FlicKScaleElasticity).Ease(settings.FlickCurve))
            .Insert(half, _flickable.TweenAlpha(0, half).Ease(settings.FlickCurve))
            .OnDone(() => _flickable.Object.SetActive(false));
    }
}
