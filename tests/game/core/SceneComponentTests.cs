/*
 * Tries out single components, each in a world built from JSON that the test writes into a
 * temporary content folder. Most tests call Place, which stores a template, opens the world
 * through Open and returns a copy of the template; the rest write scenes or data themselves and
 * open the world afterwards. Time then moves on with Run, and the state of the objects is
 * compared. Since _world is null until a test opens it, opening has to come before any use of
 * World and before Dispose.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Core;
using Game.Data;
using Game.Entity;
using Tests.Content;

namespace Tests.Core;

/// <summary>Small components for authors that no scene of the game uses.</summary>
public sealed class SceneComponentTests : IDisposable
{
    private readonly ContentFolder _content = new();
    private TestWorld _world = null!;

    private World World => _world.World;

    [Fact]
    public void Only_the_player_makes_a_positioner_move_its_object()
    {
        var crate = Place("""
            {
              "ObjectPositioner": { "point": "Point", "objectToMove": "Crate" }, "SphereCollider": { "radius": 2 },
              "children": [{ "name": "Crate", "scale": 2 }, { "name": "Point", "at": [5, 0, 0] }],
            }
            """).Transform.Children[0];

        // This visitor has the same collider and body as the next one, so just the type of its
        // component can make the difference.
        Visit(new AimPoint());
        Assert.Equal(Vector3.Zero, crate.Position);

        Visit(new CharacterController { Enabled = false });
        // The crate began with scale 2 and ends with 1, the scale of the point, so it takes over
        // more than the position. The controller counts although it is disabled.
        Assert.Equal((new Vector3(5, 0, 0), Vector3.One), (crate.Position, crate.LocalScale));
    }

    [Fact]
    public void A_wheel_goes_on_from_where_it_was_stopped()
    {
        var wheel = Place("""{ "UIRoation": { "rotationSpeed": 100 } }""");
        _world.Run(1);
        wheel.SetActive(false);
        _world.Run(1);
        wheel.SetActive(true);
        _world.Run(1);

        // Two active seconds at 100 degrees make 200, which wraps to 200 - 360 = -160. Had the
        // inactive second counted, the result would be 300, or -60; had the wheel begun anew, 100.
        Assert.Equal(-160, Converter.WrapAngle(wheel.Transform.LocalAngles.Z), tolerance: 4);
    }

    [Fact]
    public void What_stands_under_a_heading_does_not_end_with_it()
    {
        var heading = Place("""{ "Spliter": {}, "AutoDestroy": { "delayInSeconds": 0.5 }, "children": [{ "name": "Tree" }, { "name": "Rock" }] }""");
        // Taken as an array before the run, because the heading cannot be asked for its children
        // once it is gone.
        var grouped = heading.Transform.Children.ToArray();

        _world.Run(0.4f);
        Assert.True(heading.IsAlive());

        _world.Run(0.2f);
        Assert.False(heading.IsAlive());
        Assert.Equal([true, true], grouped.Select(member => member.IsAlive()));
    }

    [Fact]
    public void A_lasting_object_leaves_its_parent_and_survives_the_scene()
    {
        _content.With("scenes/Field.json", "[]")
            .With("scenes/Yard.json", """[{ "AimPoint": {}, "children": [{ "name": "Radio", "DontDestroyOnLoad": {} }] }]""");
        Open();

        foreach (var scene in new[] { "Yard", "Field" })
        {
            World.Scenes.Load(scene);
            _world.Run(0.1f);
        }

        // The AimPoint was the parent of the radio. It went when Field replaced Yard, so the radio
        // can only be left if it was detached first.
        Assert.Null(World.Objects.Find<AimPoint>());
        Assert.NotNull(World.Objects.Find<DontDestroyOnLoad>());
    }

    [Fact]
    public void A_reversed_sign_shows_its_front_to_the_camera()
    {
        var sign = Place("""{ "CameraFocuser": {}, "children": [{ "name": "Sign" }] }""").Transform.Children[0];
        var camera = _world.Spawn<VirtualCamera>().Transform;
        camera.WorldAngles = new Vector3(40, 70, 0);

        _world.Run(0.1f);

        // A dot product of -1 means exactly opposite directions. The camera is both pitched and
        // turned, so a sign that follows one angle alone would fail.
        Assert.Equal(-1, Vector3.Dot(sign.Forward, camera.Forward), tolerance: 0.001);
    }

    [Fact]
    public void A_dissolver_that_goes_leaves_the_shared_material_whole()
    {
        _content.With("data/skin.json", """{ "Material": {} }""");
        var dissolver = Place("""{ "ZombieDissolver": { "zombieMat": "skin", "dissolveDuration": 2 } }""");
        var skin = World.Assets.Get<Material>("skin");

        // One of two seconds brings the value to 0.5, and the tolerance of 0.02 allows for 0.04
        // seconds of frame error.
        dissolver.Get<ZombieDissolver>()!.Dissolve();
        _world.Run(1);
        Assert.Equal(0.5, skin.DissolveValue, tolerance: 0.02);

        // The material belongs to the assets and outlives the dissolver, so a half-finished value
        // would stay on everything that shares it.
        dissolver.DestroyNow();
        _world.Run(1);
        Assert.Equal(0, skin.DissolveValue);
    }

    [Fact]
    public void A_single_component_is_found_again_when_it_was_replaced_and_missed_when_it_is_gone()
    {
        _world = _content.Open();
        var (first, second) = (_world.Spawn<Mayor>(), _world.Spawn<Mayor>());
        Assert.Same(second, Mayor.Instance);

        // The instance must not be kept once its object is destroyed: the lookup goes on to the
        // first mayor, and then to null with a single log entry.
        second.Object.DestroyNow();
        Assert.Same(first, Mayor.Instance);

        first.Object.DestroyNow();
        Assert.Null(Mayor.Instance);
        Assert.EndsWith("Mayor MonoSingleton is null", Assert.Single(_world.Logged).Text);
    }

    /// <summary>
    /// Both files hold a valid Charter. Under the name "draft" it is not found, which gives null
    /// and one error.
    /// </summary>
    [Theory]
    [InlineData("Charter", 0)]
    [InlineData("draft", 1)]
    public void A_single_asset_is_found_by_the_name_of_its_class(string name, int errors)
    {
        _world = _content.With($"data/{name}.json", """{ "Charter": {} }""").Open();

        Assert.Equal(errors == 0 ? name : null, Charter.Instance?.Name);
        Assert.Equal(errors, World.Log.ErrorCount);
    }

    public void Dispose()
    {
        _world.Dispose();
        _content.Dispose();
        GameStatics.Reset();
    }

    /// <summary>
    /// Sets _world, so callers write their own content first.
    /// </summary>
    private void Open()
    {
        _content.With("layers.json", $$"""{ "Default": [], "{{Layers.Unseen}}": ["Default"] }""");
        _world = new TestWorld(new WorldOptions { ContentFolder = _content.Path, Assemblies = [typeof(GameStatics).Assembly] });
    }

    private SceneObject Place(string template)
    {
        _content.With("templates/thing.json", template);
        Open();
        return World.Objects.Copy(World.Templates.Get("thing"));
    }

    /// <summary>
    /// Puts a sphere of radius 0.5 into the world without moving it, where it overlaps the
    /// positioner's sphere of radius 2. The components are added before the object is placed, and
    /// the short run gives the physics time to notice the contact.
    /// </summary>
    private void Visit(Component who)
    {
        var visitor = new SceneObject(World, who.GetType().Name);
        visitor.Add(who);
        visitor.Add(new SphereCollider { Radius = 0.5f });
        visitor.Add(new Body { IsKinematic = true });
        World.Objects.Place(visitor);
        _world.Run(0.1f);
    }

    public sealed class Mayor : MonoSingleton<Mayor>;

    public sealed class Charter : SingletonAddressableScriptableObject<Charter>;
}
