namespace Game.Entity;

/// <summary>The player's character: walks where the stick points.</summary>
public sealed class CharacterController : Component
{
    [Authored, FillsItself] private readonly Body _body = null!;
    [Authored, FillsItself] private readonly Animator _animator = null!;

    public Transform GetTransform() => Transform;

    public Vector3 GetPosition() => Transform.Position;

    /// <summary>Comes with every physics step in which the stick is held.</summary>
    /// <param name="direction">Of length 1, or zero while the stick rests in its middle.</param>
    public void CharacterInput(Vector3 direction, float pressForce)
    {
        var motion = GameConfig.Instance.Character.Motion;
        var isMoving = pressForce > motion.MinMotionForce;
        _animator.Set("Motion", isMoving);

        if (!isMoving)
            return;

        var force = pressForce / GameConfig.Instance.Input.SensitivityLimit;
        _body.MoveTo(_body.Position + (direction * (motion.MotionSpeed * motion.MotionCurve.At(force) * Clock.Step)));
        _body.RotateTo(Maths.Blend(_body.Rotation, Maths.LookRotation(direction), motion.ProceedRotationSpeed * Clock.Step));
    }

    public void CharacterInputOver() => _animator.Set("Motion", false);

    public void ForceStopMotion() => CharacterInputOver();

    /// <summary>Puts the character where it was last safe.</summary>
    public void SetCheckointPosition() => Transform.Position = GeneralSaveHandler.GetCheckPoint();

    /// <summary>Puts the character where this place begins: at its parent.</summary>
    public void SetLocationDefaultPosition() => Transform.Position = Transform.Parent?.Position ?? Transform.Position;
}
