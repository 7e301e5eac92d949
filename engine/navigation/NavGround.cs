using System.Numerics;

namespace Engine;

/// <summary>
/// The flat ground of a scene on which agents find their way, centred on this object and at its height. Solid colliders
/// on the obstacle layers are in the way; <see cref="Navigation.UpdateArea"/> tells when one has come or gone.
/// </summary>
public sealed class NavGround : Component
{
    private readonly List<Collider> _obstacles = [];

    /// <summary>Along x and z.</summary>
    [Authored]
    public Vector2 Size { get; set; } = new(100, 100);

    [Authored]
    public LayerMask Obstacles { get; set; }

    /// <summary>How far the middle of an agent stays away from obstacles. Wider bodies may get stuck in narrow gaps.</summary>
    [Authored]
    public float Margin { get; set; } = 0.4f;

    /// <summary>Length of one square cell. Gaps narrower than this and two margins may be overlooked.</summary>
    [Authored]
    public float CellSize { get; set; } = 0.5f;

    internal Ways Ways { get; private set; } = null!;

    internal bool IsScanned { get; private set; }

    private Bounds Area => Bounds.Around(Transform.Position, new Vector3(Size.X, 10, Size.Y));

    /// <summary>Looks for obstacles in a box anew. The caller tells <see cref="Engine.Ways"/> when all boxes are done.</summary>
    internal void Scan(in Bounds area)
    {
        IsScanned = true;
        _obstacles.Clear();
        World.Physics.Colliders.FindInBox(area.Grown(Ways.Grid.Reach * 2), Obstacles, triggers: false, _obstacles);
        Ways.Grid.Scan(area, _obstacles, Ways.Height);
    }

    protected internal override void OnEnable()
    {
        var at = Transform.Position;
        Ways = new Ways(new NavGrid(new Vector2(at.X, at.Z), Size, CellSize, Margin), at.Y);
        World.Navigation.Ground = this;

        // Obstacles are looked up later: other objects of the scene may be switched on after this one.
        IsScanned = false;
        World.Navigation.UpdateArea(Area);
    }

    protected internal override void OnDisable()
    {
        if (World.Navigation.Ground == this)
            World.Navigation.Ground = null;
    }
}
