namespace Game.Entity;

/// <summary>
/// Throws back the enemies around the character when he gets up again, and leaves them slow for a moment, so that he doesn't wake in the
/// crowd that has knocked him out.
/// </summary>
public sealed class PushBackCharacterView : CharacterView
{
    [Authored] private readonly float _radius;

    /// <summary>Metres a second at first. An enemy slides about a fifth of that far.</summary>
    [Authored] private readonly float _push;
    [Authored] private readonly float _slowSeconds;

    /// <summary>The part of its speed that an enemy keeps meanwhile.</summary>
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
