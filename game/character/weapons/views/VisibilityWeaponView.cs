/*
 * Scales the guns up when they are shown or aiming starts, and down when aiming completes, after
 * which they are switched off. SetActive also writes the status to the model, so that it matches
 * the guns. One tween per gun is kept under the gun's index, so that a later change can stop it.
 * There has to be at least one gun, because the first is read without a check.
 */
using Game.MVC;

namespace Game.Entity.Guns;

/// <summary>Lets the guns grow into the hands and shrink away again.</summary>
public sealed class VisibilityWeaponView(WeaponModel model, IReadOnlyList<Gun> guns) : View<WeaponModel>(model)
{
    private const float _showDuration = 0.2f;
    private const float _hideDuration = 0.3f;
    private const float _hideScaleValue = 0.4f;

    private readonly Tween[] _showHide = new Tween[guns.Count];

    /// <summary>
    /// The first gun speaks for all of them here.
    /// </summary>
    protected override void OnInitialized() => Model.SetActiveStatus(guns[0].Object.IsSwitchedOn);

    protected override void OnSubscribeEvents()
    {
        Model.OnShow += OnShow;
        Model.OnAimStart += OnShow;
        Model.OnImmediatelyHide += OnImmediatelyHide;
        Model.OnAimComplete += OnHide;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnShow -= OnShow;
        Model.OnAimStart -= OnShow;
        Model.OnImmediatelyHide -= OnImmediatelyHide;
        Model.OnAimComplete -= OnHide;
    }

    private void OnShow()
    {
        // Switched on before scaling, so that the growth can be seen.
        SetActive(true);
        Scale(1, _showDuration);
    }

    private void OnHide()
    {
        Scale(_hideScaleValue, _hideDuration);
        // All guns shrink for the same time, so the end of the first tween serves for all. Scale
        // has to run before this, as it puts the new tween in place.
        _showHide[0].OnDone(OnImmediatelyHide);
    }

    private void OnImmediatelyHide()
    {
        // Stops a scaling under way, which would otherwise go on changing guns that are switched
        // off.
        foreach (var tween in _showHide)
            tween.Kill();

        SetActive(false);
    }

    private void SetActive(bool isActive)
    {
        Model.SetActiveStatus(isActive);

        foreach (var gun in guns)
            gun.Object.SetActive(isActive);
    }

    private void Scale(float scale, float seconds)
    {
        for (var i = 0; i < guns.Count; i++)
        {
            // The array holds this view's only handle to the old tween, so it is stopped before
            // being overwritten.
            _showHide[i].Kill();
            _showHide[i] = guns[i].Transform.TweenScale(scale, seconds).Ease(Ease.InSine);
        }
    }
}
