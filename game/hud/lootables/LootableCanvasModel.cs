namespace Game.UI;

public sealed class LootableCanvasModel : BaseModel
{
    public event Action<Vector3, LootableHealthBar>? OnLootableSet;

    /// <summary>The level of the tool that it takes, and the place to say so.</summary>
    public event Action<int, Transform>? OnLevelFailed;

    public void CallLootableSetEvent(Vector3 anchorPoint, LootableHealthBar healthBar) => OnLootableSet?.Invoke(anchorPoint, healthBar);

    public void CallLevelFailed(int level, Transform point) => OnLevelFailed?.Invoke(level, point);
}
