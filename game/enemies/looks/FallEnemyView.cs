namespace Game.Entity;

/// <summary>Lets the figure fall away from the shot that kills it; without a shot, in the direction that the model gives.</summary>
public sealed class FallEnemyView : GeneralEnemyView
{
    private const float TurnSeconds = 0.12f;

    [Authored, FillsItself] private readonly Animator _animator = null!;

    private bool _isFalling;

    public override void OnSubscribeEvents()
    {
        Model.OnDead += () => _isFalling = true;
        Model.OnPush += OnPush;
    }

    /// <summary>A shot first hurts and then pushes, so the push comes when it is dead already.</summary>
    private void OnPush(PushDirection direction)
    {
        if (!_isFalling || !Model.IsDead)
            return;

        _isFalling = false;

        if (direction == PushDirection.Backward)
        {
            _animator.Cancel("DeadForward");
            _animator.Trigger("DeadBackward");
        }
        else if (direction != PushDirection.Forward)
        {
            var aside = direction == PushDirection.Right ? Transform.Right : -Transform.Right;
            Transform.TweenRotation(Maths.LookRotation(aside), TurnSeconds).TiedTo(Object);
        }
    }
}
