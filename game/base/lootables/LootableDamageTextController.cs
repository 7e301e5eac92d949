namespace Game.Entity;

/// <summary>Shows the damage of all lootables and companions, who share a few floating numbers.</summary>
public sealed class LootableDamageTextController : Component
{
    [Authored, FillsItself] private readonly DamageVisualizeHandler _damageHandler = null!;

    public void DamageVisualize(int damageValue, Vector3 worldPosition) => _damageHandler.VisualizeDamage(damageValue, worldPosition);

    public void CritDamageVisualize(int damageValue, Vector3 worldPosition) => _damageHandler.VisualizerCritDamage(damageValue, worldPosition);

    protected override void OnStart() => _damageHandler.Initialize();
}
