namespace Game.NPCs;

/// <summary>Sets an animator's trigger, and waits.</summary>
public sealed class AnimationCutBehaviour : BaseCutBehaviour
{
    [Authored] private readonly Animator _animator = null!;
    [Authored] private readonly string _animationTriggerKey = "";

    /// <summary>The animator's speed after this step.</summary>
    [Authored] private readonly float _animationSpeed = 1;

    /// <summary>The step ends after its duration. Otherwise it waits for <see cref="BaseCutBehaviour.CallCompleteEvent"/>.</summary>
    [Authored] private readonly bool _isLoop = true;

    /// <summary>Seconds.</summary>
    [Authored] private readonly float _duration;

    private Routine? _waiting;

    public override void Apply()
    {
        _animator.Trigger(_animationTriggerKey);

        if (_isLoop)
            _waiting = Run(WaitForEnd());
    }

    public override void Exit()
    {
        Stop(_waiting);
        _animator.Speed = _animationSpeed;
    }

    private IEnumerator<Wait> WaitForEnd()
    {
        yield return Wait.Seconds(_duration);
        CallCompleteEvent();
    }
}
