/*
 * Lays a square of walkable ground for the navigation tests on top of a physics lab, whose world
 * it shares. The constructor places the ground, walls and agents are then added through the lab,
 * and Plan asks for a way and steps the lab to receive it.
 */
using System.Numerics;
using Engine;
using Tests.Physics;

namespace Tests.Navigation;

/// <summary>Forty metres of open ground for walls and agents.</summary>
public sealed class Field : IDisposable
{
    public Field(float height = 0)
    {
        var ground = new SceneObject(World, "ground");
        ground.Transform.Position = new Vector3(0, height, 0);
        ground.Add(new NavGround { Size = new Vector2(40, 40), Obstacles = World.Layers.Mask("Default") });
        World.Objects.Place(ground);
    }

    public PhysicsLab Lab { get; } = new();

    public World World => Lab.World;

    public Collider Wall(Vector3 at, float width, float depth) => Lab.Box(at + Vector3.UnitY, new Vector3(width, 2, depth), name: "wall");

    public NavAgent Agent(Vector3 at, bool hasBody = true)
    {
        var holder = hasBody ? Lab.Person(at, "Enemy", "agent").Object : Lab.Ball(at, 0.3f, "Enemy", "agent").Object;
        return holder.Add(new NavAgent());
    }

    /// <summary>Plans a way and returns its corners once they have come.</summary>
    public IReadOnlyList<Vector3> Plan(Vector3 start, Vector3 end)
    {
        IReadOnlyList<Vector3>? way = null;
        World.Navigation.Plan(start, end, corners => way = [.. corners]);
        // The answer must not come inside the request itself; the one step that follows has to
        // deliver it.
        Assert.Null(way);
        Lab.Step();
        return way!;
    }

    public void Dispose() => Lab.Dispose();
}
