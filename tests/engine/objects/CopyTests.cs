/*
 * Checks what Objects.Copy does with a component, its object and the children below. The first
 * test ties a template to things inside and outside its tree and compares where the copy's
 * references lead; the second looks at pose, layer, switches and running state. Knot, Notes and
 * Wire carry values in a component, a record, a list, an array and a struct.
 */
using System.Numerics;
using Engine;

namespace Tests.Objects;

public sealed class CopyTests : IDisposable
{
    private readonly TestWorld _world = new();

    private SceneTree Objects => _world.World.Objects;

    [Fact]
    public void References_inside_the_tree_point_into_the_copy_and_others_stay()
    {
        var outside = new SceneObject(_world.World, "outside").Add<Knot>();
        var shared = new Page();
        var template = new SceneObject(_world.World, "template").Add<Knot>();
        var child = new SceneObject(_world.World, "child");
        child.Transform.SetParent(template.Transform);
        var inner = child.Add<Knot>();
        // Near, the first entry of Seen and the end of Wire lie inside the template's tree and
        // must be swapped for their copies; Far, the second entry and Page must stay the same
        // instances.
        template.Tie(new Notes { Near = inner, Far = outside, Page = shared, Seen = [child, outside.Object], Chances = [1, 2], Wire = new Wire(5) { End = inner } }, child.Transform);

        var copy = Objects.Copy(template);
        var notes = copy.Notes!;

        Assert.NotSame(template, copy);
        // A record compares by value, so it takes a check of identity to show that Notes was
        // duplicated.
        Assert.NotSame(template.Notes, notes);
        Assert.Same(copy.Object.Find("child")!.Get<Knot>(), notes.Near);
        Assert.Same(copy.Object.Find("child")!.Transform, copy.Place);
        Assert.Same(outside, notes.Far);
        Assert.Same(shared, notes.Page);
        Assert.Equal([copy.Object.Find("child")!, outside.Object], notes.Seen);

        Assert.Equal((5, notes.Near), (notes.Wire.Length, notes.Wire.End));

        // Writing to the copy's array must leave the template's numbers alone, which a shared
        // array would not.
        notes.Chances[0] = 5;
        Assert.Equal([1, 2], template.Notes!.Chances);
        // Secret has no Authored attribute, so it keeps its default.
        Assert.Null(copy.Secret);
    }

    [Fact]
    public void A_copy_is_alive_when_the_call_returns_and_takes_over_pose_switches_and_layer()
    {
        var template = new SceneObject(_world.World, "template") { Layer = 3 }.Add<Knot>();
        template.Transform.LocalScale = new Vector3(2);
        var off = new SceneObject(_world.World, "off");
        off.Transform.SetParent(template.Transform, keepWorldPose: false);
        off.SetActive(false);
        var disabled = template.Object.Add<Knot>();
        disabled.Enabled = false;

        var copy = Objects.Copy(template, new Vector3(1, 2, 3), Angles.Yaw(90));

        Assert.True(copy.IsRunning);
        // The template was not placed in the scene, so it stays asleep while its copy runs.
        Assert.False(template.IsRunning);
        Assert.Equal(new Vector3(1, 2, 3), copy.Transform.Position);
        Assert.Equal(new Vector3(2), copy.Transform.LocalScale);
        Assert.Equal(3, copy.Object.Layer);
        Assert.False(copy.Object.Find("off")!.IsActive);
        // The second Knot was disabled on the template, so its copy does not run either.
        Assert.Equal([true, false], copy.Object.Components.Select(component => component.IsRunning));
    }

    public void Dispose() => _world.Dispose();

    private sealed class Page : Asset;

    [Authored]
    private sealed record Notes
    {
        public Knot? Near { get; init; }

        public Knot? Far { get; init; }

        public Page? Page { get; init; }

        public List<SceneObject> Seen { get; init; } = [];

        public float[] Chances { get; init; } = [];

        public Wire Wire { get; init; }
    }

    private readonly struct Wire(int length)
    {
        public int Length { get; } = length;

        public Knot? End { get; init; }
    }

    private sealed class Knot : Component
    {
        [Authored]
        public Notes? Notes { get; private set; }

        [Authored]
        public Transform? Place { get; private set; }

        public string? Secret { get; private set; }

        public void Tie(Notes notes, Transform place)
        {
            Notes = notes;
            Place = place;
            Secret = "not authored, so not copied";
        }
    }
}
