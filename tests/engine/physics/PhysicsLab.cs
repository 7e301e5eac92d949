/*
 * Builds the world in which the physics tests run and records who meets whom. The constructor
 * writes the layer table and then opens the world from it; Box, Ball and Person go through Put,
 * which gives each object its collider and a Witness. The witnesses write to one shared list, so
 * Heard keeps the order of events across objects, and Listen empties it.
 */
using System.Numerics;
using Engine;
using Tests.Content;

namespace Tests.Physics;

/// <summary>A small world with a few layers, in which things are put up in one line.</summary>
public sealed class PhysicsLab : IDisposable
{
    private readonly ContentFolder _content = new();
    private readonly TestWorld _world;

    public PhysicsLab()
    {
        // The table has to be written before the world is opened. A pair needs naming on one side
        // only: Shot lists nobody, yet it meets Enemy and Default. Ghost is in no list, so it
        // meets nobody.
        _content.With("layers.json", """
            {
              "Default": ["Default", "Player", "Enemy", "Shot"],
              "Player": ["Enemy", "Zone"],
              "Enemy": ["Enemy", "Zone", "Shot"],
              "Zone": ["Zone"],
              "Shot": [],
              "Ghost": [],
            }
            """);
        _world = _content.Open();
    }

    public World World => _world.World;

    public Engine.Physics Physics => World.Physics;

    /// <summary>A test that expects errors takes them out.</summary>
    public List<(LogLevel Level, string Text)> Logged => _world.Logged;

    /// <summary>Everything that witnesses have heard since the last look.</summary>
    public List<string> Heard { get; } = [];

    public T Put<T>(T collider, Vector3 at, string layer = "Default", string name = "thing", bool isTrigger = false) where T : Collider
    {
        var holder = new SceneObject(World, name) { Layer = World.Layers[layer] };
        holder.Transform.Position = at;
        collider.IsTrigger = isTrigger;
        holder.Add(collider);
        // The Witness comes before whatever a test adds later, so it has noted an event before a
        // test's own component reacts to it.
        holder.Add(new Witness(Heard));
        World.Objects.Place(holder);
        return collider;
    }

    public BoxCollider Box(Vector3 at, Vector3 size, string layer = "Default", string name = "box", bool isTrigger = false) =>
        Put(new BoxCollider { Size = size }, at, layer, name, isTrigger);

    public SphereCollider Ball(Vector3 at, float radius = 0.5f, string layer = "Default", string name = "ball", bool isTrigger = false) =>
        Put(new SphereCollider { Radius = radius }, at, layer, name, isTrigger);

    /// <summary>Somebody 1.8 metres tall who stands with his feet at a place.</summary>
    public Body Person(Vector3 at, string layer = "Player", string name = "person")
    {
        // Height includes both round ends, and a centre at half of it puts the object's origin at
        // the feet.
        var collider = new CapsuleCollider { Radius = 0.3f, Height = 1.8f, Center = new Vector3(0, 0.9f, 0) };
        return Put(collider, at, layer, name).Object.Add<Body>();
    }

    public void Step(float seconds = TestWorld.Frame) => _world.Step(seconds);

    public void Run(float seconds) => _world.Run(seconds);

    /// <summary>What witnesses have heard since the last call.</summary>
    public string[] Listen()
    {
        // Copied first, because clearing Heard would empty the result as well.
        string[] heard = [.. Heard];
        Heard.Clear();
        return heard;
    }

    public void Dispose()
    {
        // An error that was only logged fails the test here, unless the test has removed it from
        // Logged.
        Assert.DoesNotContain(_world.Logged, entry => entry.Level == LogLevel.Error);
        _world.Dispose();
        _content.Dispose();
    }

    private sealed class Witness(List<string> heard) : Component
    {
        protected override void OnTriggerEnter(Collider other) => heard.Add($"{Object.Name} meets {other.Object.Name}");

        protected override void OnTriggerExit(Collider other) => heard.Add($"{Object.Name} leaves {other.Object.Name}");
    }
}
