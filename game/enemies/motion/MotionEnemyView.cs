/*
 * Sets the enemy's position and rotation at the moments when the path agent doesn't lead it: at
 * spawn, after a fence and in death. It also tells the model where the enemy stands, which the
 * model needs to measure the reach of a blow.
 */
namespace Game.Entity;

/// <summary>Places the enemy when it spawns, moves it past the fence after a climb, and sinks its corpse.</summary>
public sealed class MotionEnemyView : GeneralEnemyView
{
    [Authored, FillsItself] private readonly Body _rb = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnInit += OnInit;
        Model.OnSetAt += OnSetAt;
        Model.OnClimbFenceOver += OnClimbFenceOver;
        Model.OnDead += OnDead;
        Model.OnEnemyPositionRequest = OnEnemyPositionRequest;
    }

    private void OnInit() => Transform.Rotation = Angles.ToRotation(new Vector3(0, World.Random.Whole(0, 359), 0));

    private void OnSetAt(Vector3 position, Vector3 direction) => Transform.SetPose(position, Maths.LookRotation(direction));

    private Vector3 OnEnemyPositionRequest() => Transform.Position;

    private void OnClimbFenceOver()
    {
        // The object catches up with its figure, which climbed ahead by this offset. A corpse is
        // left alone, as it is already sinking.
        if (!Model.IsDead)
            _rb.Transform.Position += _rb.Transform.Forward * Model.EnemyData.FenceClimbOffset;
    }

    private void OnDead()
    {
        var settings = GameConfig.Instance.Enemy.EnemyDeath;
        // Only the height changes: with an offset of 2, a body at height 0 ends at -2.
        var grave = _rb.Position - new Vector3(0, settings.DeathUndergroundOffset, 0);

        _rb.TweenMove(grave, settings.DeathUndergroundDuration)
            .Ease(settings.DeathUndergroundCurve)
            .After(settings.DeathUndergroundDelay)
            .TiedTo(Object);
    }
}
