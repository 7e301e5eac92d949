namespace Game.NPCs;

/// <summary>Takes the level's enemies out of the picture, for good. Only for a film that ends in another scene.</summary>
public sealed class ClearsEnemies : Component
{
    protected override void OnEnable()
    {
        var enemies = new List<ZombieController>();
        World.Objects.FindAll(enemies);
        enemies.ForEach(enemy => enemy.Object.SetActive(false));
    }
}
