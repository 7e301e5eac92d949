using Game.UI;

namespace Game.MiniGame;

/// <summary>The aiming lesson: a cover with a hole over each enemy in view.</summary>
public sealed class AimTutorialUI : Component
{
    /// <summary>Metres. Enemies further away are specks in the fog.</summary>
    private const float Sight = 40;

    /// <summary>From an enemy's feet to the middle of its hole.</summary>
    private static readonly Vector3 Chest = new(0, 1.5f, 0);

    [Authored] private readonly CanvasGroup _content = null!;
    [Authored] private readonly Hole _enemyUnmaskPrefab = null!;
    [Authored] private readonly Transform _enemyUnmaskParent = null!;

    private EnemyManager _enemyManager = null!;

    [Inject]
    public void Construct(EnemyManager enemyManager) => _enemyManager = enemyManager;

    /// <summary>Cuts the holes anew. They don't follow the enemies afterwards.</summary>
    public void Setup()
    {
        _enemyUnmaskParent.DestroyAllChild();

        foreach (var chest in _enemyManager.Enemies.Select(enemy => enemy.Transform.Position + Chest))
        {
            if (World.Cameras.ToViewport(chest) is { X: >= 0 and <= 1, Y: >= 0 and <= 1, Z: > 0 and < Sight })
                World.Objects.Copy(_enemyUnmaskPrefab, _enemyUnmaskParent).Transform.Position = World.Cameras.ToScreen(chest) with { Z = 0 };
        }
    }

    public void Show() => _content.SetActiveWithAnimation();

    public void Hide() => _content.SetInactiveWithAnimation();
}
