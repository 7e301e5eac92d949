namespace Game.NPCs;

/// <summary>Moves its object at an even pace along a smooth line through some points, facing the way it goes.</summary>
public sealed class MotionCutBehaviour : BaseCutBehaviour
{
    private static readonly PathStyle Upright = new() { LookAhead = 0.1f, LockRotation = Axes.X | Axes.Z };

    [Authored] private readonly List<Transform> _path = [];

    /// <summary>Seconds for the whole path.</summary>
    [Authored] private readonly float _duration;

    [Authored] private readonly bool _isAnimatorSpeedChange;
    [Authored] private readonly Animator? _animator;

    /// <summary>The animator's speed on the way.</summary>
    [Authored] private readonly float _animationSpeed = 1;

    private Tween _walk;

    public override void Apply()
    {
        SetAnimatorSpeed(_animationSpeed);
        _walk = Transform.TweenPath([.. _path.Select(point => point.Position)], _duration, Upright).Ease(Ease.Linear).OnDone(CallCompleteEvent);
    }

    public override void Exit()
    {
        _walk.Kill();
        SetAnimatorSpeed(1);
    }

    private void SetAnimatorSpeed(float speed)
    {
        if (_isAnimatorSpeedChange)
            _animator?.Speed = speed;
    }
}
