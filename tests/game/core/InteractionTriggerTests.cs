/*
 * Checks when a BaseInteractionTrigger reports somebody coming or going. The zone comes from a
 * template written into a content folder of the test's own, and the world is opened on that
 * folder. Visit puts a kinematic body with the given component inside the zone, and the zone's
 * events are gathered in _noticed as "in" and "out".
 */
using System.Numerics;
using Engine;
using Game.Entity;
using Tests.Content;

namespace Tests.Core;

public sealed class InteractionTriggerTests : IDisposable
{
    private readonly ContentFolder _content = new ContentFolder().With("templates/zone.json", """{ "Zone": {}, "SphereCollider": { "radius": 2 } }""");
    private readonly TestWorld _world;
    private readonly Zone _zone;
    private readonly List<string> _noticed = [];

    public InteractionTriggerTests()
    {
        _world = _content.Open();
        _zone = _world.World.Objects.Copy(_world.World.Templates.Get<Zone>("zone"));
        _zone.OnEnter += () => _noticed.Add("in");
        _zone.OnExit += () => _noticed.Add("out");
    }

    [Fact]
    public void Only_the_player_is_noticed()
    {
        // Noticed although his controller is disabled: it is enough that the component is there.
        // The AimPoint has the same body and collider and is ignored.
        var player = Visit(new CharacterController { Enabled = false });
        var other = Visit(new AimPoint());
        Assert.Equal(["in"], _noticed);

        // Both leave in the same step, yet a single "out" may follow, as the other was never
        // counted as inside.
        other.Position = player.Position = new Vector3(9, 0, 0);
        _world.Run(0.1f);
        Assert.Equal(["in", "out"], _noticed);
    }

    [Fact]
    public void Who_is_inside_already_can_be_noticed_again_or_leave_unnoticed()
    {
        var player = Visit(new CharacterController { Enabled = false });
        // He has not moved, so the second "in" comes from the refresh alone, with no "out" before
        // it.
        _zone.Refresh();
        _world.Run(0.1f);
        Assert.Equal(["in", "in"], _noticed);

        _zone.DisableTrigger();
        player.Position = new Vector3(9, 0, 0);
        _world.Run(0.1f);
        Assert.Equal(["in", "in"], _noticed);

        // Without a collider there is nobody to look for, and a refresh has to bear that without
        // logging anything.
        _zone.Get<Collider>()!.DestroyNow();
        _zone.Refresh();
        Assert.Empty(_world.Logged);
    }

    public void Dispose()
    {
        _world.Dispose();
        _content.Dispose();
    }

    private Transform Visit(Component who)
    {
        var visitor = new SceneObject(_world.World, who.GetType().Name);
        visitor.Add(who);
        visitor.Add(new SphereCollider { Radius = 0.5f });
        visitor.Add(new Body { IsKinematic = true });
        // Placed once all components are on it, so that it enters the world complete. The short
        // run then lets the physics find the overlap before the caller checks.
        _world.World.Objects.Place(visitor);
        _world.Run(0.1f);
        return visitor.Transform;
    }

    /// <summary>
    /// Adds nothing of its own. The key "Zone" in the template refers to this type, so both have to
    /// be renamed together.
    /// </summary>
    public sealed class Zone : BaseInteractionTrigger;
}
