namespace Game.Entity;

/// <summary>A lootable in the gap between two regions. While it keeps the player from his target, the arrows lead to it.</summary>
public sealed class WayBarrier : Component
{
    /// <summary>Metres from its middle to free ground on either side.</summary>
    private const float SideDistance = 3.5f;

    /// <summary>A way that ends within so many metres of its target has reached it: many targets are solid.</summary>
    private const float Reach = 3;

    private static readonly Vector3[] Sides = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ];

    /// <summary>The player's tool is good enough for it.</summary>
    public bool IsBreakable => Get<LootableController>()!.Level <= CharacterSaveHandler.ToolLevel;

    public static bool IsReachable(World world, Vector3 start, Vector3 target) =>
        (world.Navigation.NearestReachable(start, target) - target).Flat().Length() <= Reach;

    /// <summary>The target lies in one of the two regions beside this barrier.</summary>
    public bool Borders(Vector3 target)
    {
        foreach (var side in Sides)
        {
            if (IsReachable(World, Transform.Position + (side * SideDistance), target))
                return true;
        }

        return false;
    }
}
