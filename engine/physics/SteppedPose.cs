using System.Numerics;

namespace Engine;

/// <summary>
/// The pose of something that moves in physics steps. Between two steps its transform shows a blend of them; what
/// game code sets meanwhile, position or rotation, is a teleport and stays.
/// </summary>
internal sealed class SteppedPose(Transform transform)
{
    private Vector3 _formerPosition;
    private Quaternion _formerRotation;
    private Vector3 _position;
    private Quaternion _rotation;
    private Vector3 _leftPosition;
    private Quaternion _leftRotation;
    private bool _isBlended;

    public Vector3 Position => _isBlended && transform.LocalPosition == _leftPosition ? _position : transform.Position;

    public Quaternion Rotation => _isBlended && transform.LocalRotation == _leftRotation ? _rotation : transform.Rotation;

    /// <summary>How far the last step has moved the transform.</summary>
    public Vector3 Travel => _position - _formerPosition;

    /// <summary>Forgets former steps.</summary>
    public void Reset()
    {
        _isBlended = false;
        Begin();
        End();
    }

    /// <summary>Call this before a step moves the transform.</summary>
    public void Begin() => (_formerPosition, _formerRotation) = (transform.Position, transform.Rotation);

    /// <summary>Call this when the step has moved the transform.</summary>
    public void End()
    {
        (_position, _rotation) = (transform.Position, transform.Rotation);
        Leave();
    }

    public void Show(float fraction)
    {
        var isAtStep = fraction > 0.999f;

        if (isAtStep && !_isBlended)
            return;

        KeepTeleports();

        if (_formerPosition == _position && _formerRotation == _rotation)
            return;

        _isBlended = !isAtStep;

        if (isAtStep)
            transform.SetPose(_position, _rotation);
        else
            transform.SetPose(Vector3.Lerp(_formerPosition, _position, fraction), Quaternion.Lerp(_formerRotation, _rotation, fraction));

        Leave();
    }

    public void TakeBack()
    {
        if (!_isBlended)
            return;

        KeepTeleports();
        _isBlended = false;
        transform.SetPose(_position, _rotation);
    }

    private void KeepTeleports()
    {
        if (transform.LocalPosition != _leftPosition)
            _formerPosition = _position = transform.Position;

        if (transform.LocalRotation != _leftRotation)
            _formerRotation = _rotation = transform.Rotation;
    }

    private void Leave() => (_leftPosition, _leftRotation) = (transform.LocalPosition, transform.LocalRotation);
}
