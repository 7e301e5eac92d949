/*
 * Checks actions that authors wire up in JSON, and templates that are copied later. An action
 * names an object, something to do there and perhaps a value; Lever holds such actions and also
 * offers the property and the method they act on. Grove holds a LateTemplate, whose copy arrives
 * through a callback during a later Step.
 */
using Engine;

namespace Tests.Content;

public sealed class WiringTests : IDisposable
{
    private readonly ContentFolder _content = new();

    [Fact]
    public void Authors_wire_actions_that_follow_their_copy()
    {
        _content.With("templates/gate.json", """
            {
              "Lever": { "pulled": [
                { "on": "Door", "do": "SetActive", "with": false },
                { "on": "gate", "do": "Lever.Title", "with": "open" },
                { "on": "gate", "do": "Count" },
              ] },
              "children": [{ "name": "Door" }],
            }
            """);
        using var world = _content.Open();
        var template = world.World.Templates.Get<Lever>("gate");

        var gate = world.World.Objects.Copy(template);
        // The actions were wired in the template but must now point into the copy: running them
        // changes the copy's Door, Title and count, while the template keeps its values.
        gate.Pulled.ForEach(action => action.Run());

        Assert.Equal((false, "open", 1), (gate.Object.Find("Door")!.IsActive, gate.Title, gate.Counted));
        Assert.Equal((true, "", 0), (template.Object.Find("Door")!.IsSwitchedOn, template.Title, template.Counted));
    }

    [Fact]
    public void A_wrong_action_is_reported()
    {
        _content.With("templates/gate.json", """
            { "Lever": { "pulled": [
                { "on": "gate", "do": "Explode" },
                { "on": "gate", "do": "SetActive", "with": "off" },
                { "on": "Dor", "do": "SetActive" }] }, "children": [{ "name": "Door" }] }
            """);
        using var world = _content.Open();

        // Compared line by line and in full, so order and count matter too. The last action also
        // lacks a value, but only its missing object is reported.
        var report = Assert.Throws<ContentException>(() => world.World.Templates.Get("gate")).Message.Split('\n');

        Assert.Equal(
        [
            "The content has 3 mistakes:",
            "templates/gate.json:2: Lever.pulled.do: nothing on gate can do \"Explode\" without a value.",
            "templates/gate.json:3: Lever.pulled.with: expected true or false, found \"off\".",
            "templates/gate.json:4: Lever.pulled.on: there is no object \"Dor\" here. Did you mean \"Door\"?",
        ], report);
    }

    [Fact]
    public void A_late_template_is_copied_in_a_later_frame()
    {
        _content
            .With("templates/grove.json", """{ "Grove": { "tree": "templates/tree" } }""")
            .With("templates/tree.json", """{ "Lever": { "title": "tree" } }""");
        using var world = _content.Open();
        var grove = world.World.Objects.Copy(world.World.Templates.Get<Grove>("grove"));
        SceneObject? tree = null;

        world.World.Templates.CopyLater(grove.Tree, grove.Transform, copy => tree = copy);
        // CopyLater must return before the callback runs; the copy arrives in the next Step,
        // already active and under grove.
        Assert.Null(tree);

        world.Step();
        Assert.Equal((true, "tree"), (tree!.IsActive, tree.Get<Lever>()!.Title));
        Assert.Same(grove.Transform, tree.Transform.Parent);
    }

    public void Dispose() => _content.Dispose();

    public sealed class Lever : Component
    {
        [Authored]
        public List<WiredAction> Pulled { get; private set; } = [];

        [Authored]
        public string Title { get; set; } = "";

        /// <summary>
        /// Has no Authored attribute and a private setter, so it moves only through Count, which an
        /// action can call without a value.
        /// </summary>
        public int Counted { get; private set; }

        public void Count() => Counted++;
    }

    public sealed class Grove : Component
    {
        [Authored]
        public LateTemplate Tree { get; private set; } = null!;
    }
}
