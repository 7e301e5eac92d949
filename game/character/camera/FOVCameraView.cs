/*
 * Runs the field of view towards a requested value, with one tween at a time. The value found at
 * initializing is the one to which OnFOVOut and temporary changes go back.
 */
namespace Game.Entity;

/// <summary>Changes the camera's field of view on request.</summary>
public sealed class FOVCameraView : CameraView
{
    [Authored, FillsItself] private readonly VirtualCamera _camera = null!;

    private float _defaultFOV;
    private Tween _fovTransitionTween;

    public override void OnInitializing() => _defaultFOV = _camera.FieldOfView;

    public override void OnSubscribeEvents()
    {
        Model.OnFOVIn += OnFOVIn;
        Model.OnFOVOut += OnFOVOut;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnFOVIn -= OnFOVIn;
        Model.OnFOVOut -= OnFOVOut;
    }

    private void OnFOVIn(float fov, bool isTemporary, float duration)
    {
        Change(fov, delay: 0);

        // Hooked to the tween that Change has just stored, so the wait begins on arrival: with a
        // duration of 3, the view reaches fov, holds it for 3 seconds and then goes back.
        if (isTemporary)
            _fovTransitionTween.OnDone(() => Change(_defaultFOV, duration));
    }

    private void OnFOVOut() => Change(_defaultFOV, delay: 0);

    private void Change(float fov, float delay)
    {
        var settings = GameConfig.Instance.Camera.General;
        // Two tweens at once would both write the same field of view.
        _fovTransitionTween.Kill();
        _fovTransitionTween = _camera.TweenFieldOfView(fov, settings.FOVTransitionDuration).Ease(settings.FOVTransitionCurve).After(delay);
    }
}
