namespace Game.Entity;

/// <summary>
/// Lets the camera's focus glide to a point a little ahead of the character, and knows where the stick points when seen
/// through the camera.
/// </summary>
public sealed class CameraFocusCharacterView : CharacterView
{
    [Authored, FillsItself] private readonly Body _characterRb = null!;

    /// <summary>Its authored distance north or south of the character is how far ahead of him it glides.</summary>
    [Authored] private readonly CameraFocusPoint _cameraFocusPoint = null!;

    private float _positionDifference;
    private Routine? _focusPointFollowing;
    private bool _isCameraInMotion;
    private float _speed;

    private static CameraConfig Camera => GameConfig.Instance.Camera;

    private Transform Character => _characterRb.Transform;

    public override void OnInitializing() => _positionDifference = Character.Position.Z - _cameraFocusPoint.GetWorldPosition.Z;

    public override void OnSubscribeEvents()
    {
        Model.OnStartMove += OnMotion;
        Model.OnStopMove += OnMotionOver;
        Model.OnStartShoot += OnMotion;
        Model.OnStopShoot += OnMotionOver;
        Model.OnCharacterFocusBlock += OnCharacterFocusBlock;
        Model.OnCharacterFocusUnblock += OnCharacterFocusUnblock;
        Model.OnSetTo += OnSetTo;
        Model.OnCameraRelativeDirectionRequest = GetCameraRelativeDirection;
        _focusPointFollowing = Run(Follow());
    }

    public override void OnUnsubscribeEvents()
    {
        Stop(_focusPointFollowing);
        Model.OnStartMove -= OnMotion;
        Model.OnStopMove -= OnMotionOver;
        Model.OnStartShoot -= OnMotion;
        Model.OnStopShoot -= OnMotionOver;
        Model.OnCharacterFocusBlock -= OnCharacterFocusBlock;
        Model.OnCharacterFocusUnblock -= OnCharacterFocusUnblock;
        Model.OnSetTo -= OnSetTo;
        Model.OnCameraRelativeDirectionRequest = null;
    }

    private IEnumerator<Wait> Follow()
    {
        Snap();

        while (true)
        {
            // The cameras look after this, so that he never jerks on the screen.
            yield return Wait.NextFrame;

            if (_isCameraInMotion)
                FollowStep();
        }
    }

    private void FollowStep()
    {
        var target = Character.Position - (Character.Forward * _positionDifference);
        var focus = _cameraFocusPoint.GetWorldPosition;
        var reach = MathF.Abs(2 * _positionDifference);

        // Without a distance to go ahead, there is no way on which to glide.
        var fraction = reach == 0 ? 1 : Camera.MoveCameraConfig.Curve.At(Vector3.Distance(target, focus) / reach) * _speed * World.Time.FrameDelta;
        _cameraFocusPoint.SetPosition(Vector3.Lerp(focus, target, Math.Clamp(fraction, 0, 1)));
    }

    private void Snap() => _cameraFocusPoint.SetPosition(Character.Position);

    private void OnMotion() => (_isCameraInMotion, _speed) = (true, Camera.MoveCameraConfig.FollowingSpeed);

    private void OnMotionOver() => _speed = Camera.StayCameraConfig.FollowTargetSpeed;

    private void OnSetTo(Vector3 position) => Snap();

    private void OnCharacterFocusBlock()
    {
        Stop(_focusPointFollowing);
        _cameraFocusPoint.Transform.SetParent(Character, keepWorldPose: false);
    }

    private void OnCharacterFocusUnblock()
    {
        _cameraFocusPoint.Transform.SetParent(Character.Parent);
        _focusPointFollowing = Run(Follow());
    }

    /// <summary>Up on the stick is away from the camera.</summary>
    private Vector3 GetCameraRelativeDirection(Vector3 direction)
    {
        var camera = World.Cameras.Pose;
        return (camera.Forward.Flat().Direction() * direction.Z) + (camera.Right.Flat().Direction() * direction.X);
    }
}
