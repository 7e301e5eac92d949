namespace Game.Entity;

/// <summary>
/// Throws back the enemies around him when he gets up again, and leaves them slow for a moment, so that he doesn't wake in the crowd that
/// has knocked him out.
/// </summary>
public sealed class PushBackCharacterView : CharacterView
{
    [Authored] private readonly float _radius;

    /// <summary>Metres a second, most of which they lose within a fifth of one.</summary>
    [Authored] private readonly float _push;
    [Authored] private readonly float _slowSeconds;

    /// <summary>The part of their speed that they keep meanwhile.</summary>
    [Authored] private readonly float _slowSpeed;

    public override void OnSubscribeEvents() => Model.OnRestore += OnRestore;

    public override void OnUnsubscribeEvents() => Model.OnRestore -= OnRestore;

    private void OnRestore()
    {
        using var enemies = World.FindAround<IEnemyDamageable>(Transform.Position, _radius, GameConfig.Instance.Enemy.General.EnemyLayer);

        foreach (var enemy in enemies)
        {
            enemy.PushToDirection((enemy.GetPosition() - Transform.Position).Flat().Direction() * _push);
            enemy.StartSlowDownEffect(_slowSeconds, _slowSpeed, EffectFX.None);
        }
    }
}
