/*
 * Turns the model's appear and disappear events into tweens of the group's alpha, to 1 and to 0,
 * with the same duration and curve for both.
 */
namespace Game.UI;

/// <summary>Fades the whole screen in and out.</summary>
public sealed class AppearanceWeaponProgressUpgradeView(WeaponProgressUIModel model, WeaponProgressInspector inspector)
    : WeaponProgressUIView(model)
{
    private Tween _fade;

    protected override void OnSubscribeEvents()
    {
        Model.OnAppear += OnAppear;
        Model.OnDisappear += OnDisappear;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnAppear -= OnAppear;
        Model.OnDisappear -= OnDisappear;
    }

    private void OnAppear() => Fade(1, from: 0);

    private void OnDisappear() => Fade(0, from: null);

    private void Fade(float to, float? from)
    {
        // Stops a fade that is still running, or two tweens would write the same alpha.
        _fade.Kill();
        _fade = inspector.AlphaGroup.TweenAlpha(to, inspector.AppearDuration, from).Ease(inspector.AppearCurve);
    }
}
