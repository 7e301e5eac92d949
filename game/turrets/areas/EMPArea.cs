namespace Entities.Areas;

/// <summary>The electric field that a ballista's bolt leaves: it hurts all enemies inside at a fixed interval.</summary>
public sealed class EMPArea : BaseArea
{
    [Authored, FillsItself] private readonly AudioSource _zoneAudio = null!;

    public void Initialize(float radius, LayerMask layer, int damage, float damageDelay, float despawnDelay)
    {
        _zoneAudio.Play();
        Begin(radius, despawnDelay);
        Run(Shock(radius, layer, damage, damageDelay));
    }

    protected override void Despawn()
    {
        _zoneAudio.Stop();
        base.Despawn();
    }

    /// <summary>Ends when the area is back in its pool, so it still hits while it shrinks.</summary>
    private IEnumerator<Wait> Shock(float radius, LayerMask layer, int damage, float damageDelay)
    {
        while (true)
        {
            yield return Wait.Seconds(damageDelay);

            foreach (var enemy in FindEnemies(radius, layer))
                enemy.ApplyDamage(damage, isCharacter: false);
        }
    }
}
