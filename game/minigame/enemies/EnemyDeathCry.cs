/*
 * Plays one of the pack's cries on the enemy's own audio source when OnDeath is raised.
 */
namespace Game.MiniGame;

/// <summary>Lets a kill be heard over the gun.</summary>
public sealed class EnemyDeathCry : Component
{
    [Authored, FillsItself] private readonly AudioSource _voice = null!;
    [Authored] private readonly SoundPackData _cries = null!;

    [Inject] private readonly IDamagable _damagable = null!;

    /// <summary>
    /// Needs the injected _damagable, so injection has to come before the first enabling.
    /// </summary>
    protected override void OnEnable() => _damagable.OnDeath += Cry;

    protected override void OnDisable() => _damagable.OnDeath -= Cry;

    private void Cry() => _cries.PlayAny(_voice);
}
