namespace Game.Entity;

/// <summary>Takes slower steps when the crowd holds the enemy up, so that its feet don't slide.</summary>
public sealed class StrideEnemyView : GeneralEnemyView
{
    /// <summary>Lowest playback speed of the walk, so that a blocked enemy still moves its feet.</summary>
    private const float Slowest = 0.35f;

    [Authored, FillsItself] private readonly Animator _animator = null!;
    [Authored, FillsItself] private readonly NavAgent _agent = null!;

    protected override void OnFrame()
    {
        var isOnItsWay = _agent.MaxSpeed > 0 && _animator.StateOf() is "Walk" or "Run";
        var pace = isOnItsWay ? Math.Clamp(_agent.Velocity.Length() / _agent.MaxSpeed, Slowest, 1) : 1;
        _animator.Speed = Maths.MoveTowards(_animator.Speed, pace, World.Time.Delta * 4);
    }
}
