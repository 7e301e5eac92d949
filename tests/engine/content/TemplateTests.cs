/*
 * Checks how JSON templates become objects with components, and how mistakes in them are reported.
 * A test writes a few files into its own ContentFolder, opens a world on it and asks Templates for
 * a template by file name. The result is compared value by value, or a ContentException with a
 * certain message is expected. The types at the end are what the loader fills, so their property
 * types, initialisers and attributes decide what a file may say and what becomes of a value left
 * out.
 */
using System.Numerics;
using Engine;

namespace Tests.Content;

public sealed class TemplateTests : IDisposable
{
    private readonly ContentFolder _content = new();

    [Fact]
    public void All_kinds_of_values_can_be_written()
    {
        // The order in layers.json gives the layer numbers: Default 0, Enemy 1, Player 2. Keys are
        // the property names with a small first letter.
        _content
            .With("layers.json", """{ "Default": [], "Enemy": [], "Player": [] }""")
            .With("data/resources.json", """[{ "name": "wood", "Resource": { "worth": 3 } }, { "name": "iron", "Resource": { } }]""")
            .With("templates/turret.json", """
                {
                  // Comments and trailing commas are welcome.
                  "layer": "Enemy",
                  "Everything": {
                    "count": 4000000000, "speed": 1.5, "title": "Colt", "isLoud": true, "tone": "Deep", "tones": ["Low", "Deep"],
                    "color": "#FF8000", "offset": [1, 2, 3], "turn": [0, 90, 0], "range": [0.5, 2], "always": 2, "targets": ["Enemy", "Player"],
                    "wait": "0:15:00", "nothing": null, "resource": "wood", "price": { "wood": 5, "iron": 2 },
                    "settings": { "health": 50 }, "step": { "Push": { "power": 9 } }, "steps": [{ "Push": { } }, { "Pause": { "seconds": 1 } }],
                  },
                }
                """);
        using var world = _content.Open();

        var made = world.World.Templates.Get<Everything>("turret");

        // 4000000000 is above int.MaxValue, 2147483647, so the number must not pass through an int
        // on its way to the uint.
        Assert.Equal((4000000000u, 1.5f, "Colt", true, Tone.Deep), (made.Count, made.Speed, made.Title, made.IsLoud, made.Tone));
        Assert.Equal([Tone.Low, Tone.Deep], made.Tones);
        Assert.Equal(new Color(1, 128 / 255f, 0), made.Color);
        Assert.Equal(new Vector3(1, 2, 3), made.Offset);
        // The turn is given in degrees. A quarter turn about y carries the z axis onto the x axis,
        // and IsNear allows for the rounding of the rotation.
        Assert.Equal(Vector3.UnitX, Vector3.Transform(Vector3.UnitZ, made.Turn), (one, other) => one.IsNear(other));
        // A single number stands for both ends of a range, so 2 is read as 2 to 2.
        Assert.Equal((new FloatRange(0.5f, 2), new FloatRange(2, 2)), (made.Range, made.Always));
        // Enemy and Player are layers 1 and 2, so bits 1 and 2 are set: 2 + 4 = 6.
        Assert.Equal(new LayerMask(0b110), made.Targets);
        Assert.Equal(TimeSpan.FromMinutes(15), made.Wait);
        // The property starts at 3, so this passes only if a written null is stored and not
        // treated as left out.
        Assert.Null(made.Nothing);
        Assert.Equal(3, made.Resource.Worth);
        // Resource defines no equality of its own, so the lookup works only because the price key
        // and the field hold the same wood object.
        Assert.Equal(5, made.Price[made.Resource]);
        // The file gives health alone; armour keeps the 2 from the record's initialiser.
        Assert.Equal(new Settings { Health = 50, Armour = 2 }, made.Settings);
        Assert.Equal(9, Assert.IsType<Push>(made.Step).Power);
        Assert.Equal([typeof(Push), typeof(Pause)], made.Steps.Select(step => step.GetType()));
        // The file does not mention this list and its initialiser is null, so the loader has to
        // put an empty one there.
        Assert.Empty(made.Left);
        Assert.Equal(1, made.Object.Layer);
        Assert.Same(made.Resource, world.World.Assets.Get<Resource>("wood"));
    }

    [Fact]
    public void A_row_stands_on_both_sides_of_its_line_and_its_templates_take_turns()
    {
        // The row reads: numbers 101 to 103, from x 2, z 0 to x 2, z 8, half a unit to the side,
        // 90 degrees more per tree. Three trees divide the line at z 0, 4 and 8, and x alternates
        // between 2 + 0.5 and 2 - 0.5. The turn grows from 10 to 100 and 190, and the two
        // templates repeat as oak, elm, oak, hence speeds 1, 2, 1.
        _content
            .With("templates/oak.json", """{ "Walker": { "speed": 1 } }""")
            .With("templates/elm.json", """{ "Walker": { "speed": 2 } }""")
            .With("templates/avenue.json", """
                { "children": [{ "name": "tree", "template": ["oak", "elm"], "turn": 10, "row": [101, 103, [2, 0], [2, 8], 0.5, 90] }] }
                """);
        using var world = _content.Open();

        var trees = world.World.Templates.Get("avenue").Transform.Children;

        Assert.Equal(["tree 101", "tree 102", "tree 103"], trees.Select(tree => tree.Object.Name));
        Assert.Equal([new(2.5f, 0, 0), new(1.5f, 0, 4), new(2.5f, 0, 8)], trees.Select(tree => tree.LocalPosition));
        Assert.Equal([10, 100, 190], trees.Select(tree => tree.LocalAngles.Y));
        Assert.Equal([1, 2, 1], trees.Select(tree => tree.Object.Get<Walker>()!.Speed));
    }

    [Fact]
    public void A_template_may_build_on_another_and_change_its_children_by_name()
    {
        // The folder zombies is no part of the name a template is asked for by. In huge, Body and
        // Body/Hat match inherited children and change them, while Club matches none and is added.
        _content
            .With("templates/zombies/zombie.json", """
                { "Walker": { "speed": 1, "settings": { "health": 60 } }, "children": [
                    { "name": "Body", "at": [0, 1], "Walker": { }, "children": [{ "name": "Hat", "Walker": { "friend": "Body" } }] }] }
                """)
            .With("templates/zombies/huge.json", """
                { "template": "zombie", "scale": 2, "Walker": { "settings": { "armour": 9 } }, "children": [
                    { "name": "Body", "Walker": { "friend": "Hat" } },
                    { "name": "Body/Hat", "active": false },
                    { "name": "Club" }] }
                """);
        using var world = _content.Open();

        var huge = world.World.Templates.Get<Walker>("huge");
        var body = huge.Object.Find("Body")!;
        var hat = body.Find("Hat")!;

        Assert.Equal((1, new Settings { Health = 60, Armour = 9 }), (huge.Speed, huge.Settings));
        Assert.Equal(new Vector3(0, 0, 1), body.Transform.LocalPosition);
        Assert.Same(hat.Get<Walker>(), body.Get<Walker>()!.Friend);
        // Hat's reference was written in zombie.json, yet it must lead to the Body inside huge and
        // not to the one in zombie.
        Assert.Same(body.Get<Walker>(), hat.Get<Walker>()!.Friend);
        Assert.False(hat.IsSwitchedOn);
        Assert.NotNull(huge.Object.Find("Club"));
        Assert.True(world.World.Templates.Get("zombie").Find("Body/Hat")!.IsSwitchedOn);
    }

    [Fact]
    public void Rectangles_keep_their_places_in_any_parent()
    {
        _content.With("templates/panel.json", """
            {
              "children": [{ "name": "Close", "rect": { "size": [40, 40], "pin": [1, 1], "at": [-10, -10] } }],
              "rect": { "size": [300, 200], "pin": [0, 1], "at": [20, -20] },
            }
            """);
        using var world = _content.Open();
        var screen = new UiRect { SizeOffset = new Vector2(1280, 720), Pivot = Vector2.Zero };
        world.World.Objects.Place(new SceneObject(world.World, "screen", screen));

        var panel = (UiRect)world.World.Objects.Copy(world.World.Templates.Get("panel"), screen).Transform;
        var close = (UiRect)panel.Children[0];

        Assert.Equal((new Vector2(300, 200), new Vector2(20, -20)), (panel.Size, panel.AnchoredPosition));
        // Pin [0, 1] is the top left corner of the 1280 by 720 screen, with y upwards: 0 + 20 and
        // 720 - 20. Close is pinned to the panel's top right corner, at 20 + 300 and 700, and
        // moves in by 10 on both axes to 310 and 690.
        Assert.Equal(new Vector3(20, 700, 0), panel.Position);
        Assert.Equal(new Vector3(310, 690, 0), close.Position);

        // A copy that was moved while on loan must be back at the template's place when the pool
        // hands one out again.
        var lent = world.World.Pools.Take(world.World.Templates.Get("panel"), screen);
        lent.Transform.Position = Vector3.Zero;
        world.World.Pools.GiveBack(lent);
        Assert.Equal(panel.Position, world.World.Pools.Take(world.World.Templates.Get("panel"), screen).Transform.Position);
    }

    [Fact]
    public void Templates_may_refer_to_each_other_in_circles_and_by_interface()
    {
        // Hen needs egg and egg needs hen, so neither can be finished first. The circle closes
        // only if egg receives the same hen that Get returns. Weapon is declared as IWeapon, so
        // the loader has to search egg for a component that implements it and finds Gun.
        _content
            .With("templates/hen.json", """{ "Walker": { "weapon": "templates/egg" } }""")
            .With("templates/egg.json", """{ "Gun": { "owner": "templates/hen" } }""");
        using var world = _content.Open();

        var hen = world.World.Templates.Get<Walker>("hen");

        Assert.Same(hen, Assert.IsType<Gun>(hen.Weapon).Owner);
    }

    [Fact]
    public void What_is_left_out_is_filled_from_the_same_object_or_its_children()
    {
        _content.With("templates/tower.json", """
            { "Tower": { }, "children": [{ "name": "a", "Gun": { } }, { "name": "b", "Gun": { } }] }
            """).With("templates/unarmed.json", """{ "template": "tower", "Tower": { "guns": [] } }""");
        using var world = _content.Open();

        var tower = world.World.Templates.Get<Tower>("tower");

        // Guns are gathered from the children in their order, and First takes the earliest of
        // them.
        Assert.Equal(["a", "b"], tower.Guns.Select(gun => gun.Object.Name));
        Assert.Same(tower.Guns[0], tower.First);
        Assert.Equal("set by itself", tower.Title);
        // An empty list that is written down counts as a value, so nothing is filled in here
        // although two guns are inherited as children.
        Assert.Empty(world.World.Templates.Get<Tower>("unarmed").Guns);
    }

    [Fact]
    public void Every_mistake_is_reported_at_once_with_file_line_and_field()
    {
        _content
            .With("templates/broken.json", """
                { "Everything": {
                    "sped": 1,
                    "speed": "fast",
                    "tone": "Deeep",
                    "resource": "woood",
                    "color": "green",
                    "settings": { "health": -1 } },
                  "Walkr": { },
                  "turn": [1],
                  "Walker": { "friend": "Nobody" } }
                """)
            .With("data/wood.json", """{ "Resource": { } }""");
        using var world = _content.Open();

        var report = Assert.Throws<ContentException>(() => world.World.Templates.Get("broken")).Message;

        string[] expected =
        [
            "templates/broken.json:2: Everything.sped: Everything has no such value. Did you mean \"speed\"?",
            "templates/broken.json:3: Everything.speed: expected a number, found \"fast\".",
            "templates/broken.json:4: Everything.tone: expected one of Low, Deep, found \"Deeep\".",
            "templates/broken.json:5: Everything.resource: there is no Resource \"woood\" in data. Did you mean \"wood\"?",
            "templates/broken.json:6: Everything.color: \"green\" is no colour.",
            "templates/broken.json:7: Everything.settings.health: must be above 0.",
            "templates/broken.json:8: Walkr: there is no Component class \"Walkr\". Did you mean \"Walker\"?",
            "templates/broken.json:9: turn: expected [x, y, z]",
            "templates/broken.json:10: Walker.friend: there is no object \"Nobody\" here.",
        ];

        Assert.All(expected, line => Assert.Contains(line, report));
        // One line per mistake plus a headline, so a mistake that is not expected here fails the
        // test too.
        Assert.Equal(expected.Length + 1, report.Split('\n').Length);
    }

    [Theory]
    [InlineData("""{ "Walker": { "speed": 1, }, "Walker": { } }""", "a.json:1: \"Walker\" is set twice, first in line 1.")]
    [InlineData("{\n \"Walker\": {\n", "a.json:3: ")]
    [InlineData("""{ "template": "a" }""", "template: a is built on itself.")]
    [InlineData("""{ "children": [{ "template": "a" }] }""", "template: a is built on itself.")]
    [InlineData("""{ "layer": ["Default", "Default2"] }""", "layer: there is no layer \"Default2\". Did you mean \"Default\"?")]
    [InlineData("""{ "Walker": { "speed": null } }""", "Walker.speed: a Single can't be null.")]
    [InlineData("""{ "Walker": { "friend": "b" }, "children": [{ "name": "b" }] }""", "Walker.friend: a/b has only a transform.")]
    [InlineData("""{ "Walker": { "friend": "b" }, "children": [{ "name": "b", "Walker": { } }, { "name": "b", "Walker": { } }] }""", "there are 2 objects called \"b\": a/b, a/b.")]
    [InlineData("""{ "Walker": { "weapon": "templates/a" } }""", "Walker.weapon: template a has no IWeapon, only Walker.")]
    [InlineData("""{ "Everything": { "step": { "Resource": { } } } }""", "Everything.step.Resource: Resource is no IStep.")]
    [InlineData("""{ "Everything": { "step": { } } }""", "Everything.step: say which IStep, as in")]
    public void Each_mistake_is_explained(string text, string expected)
    {
        _content.With("templates/a.json", text);
        using var world = _content.Open();

        Assert.Contains(expected, Assert.Throws<ContentException>(() => world.World.Templates.Get("a")).Message);
    }

    [Fact]
    public void A_reference_that_the_game_needs_can_not_be_left_out()
    {
        _content.With("templates/gun.json", """{ "Gun": { } }""").With("templates/needy.json", """{ "Needy": { } }""");
        using var world = _content.Open();

        // Gun.Owner is declared nullable and may stay empty. Needy.Gun is not, and its null! only
        // quiets the compiler, so leaving it out is a mistake.
        Assert.Null(world.World.Templates.Get<Gun>("gun").Owner);

        var error = Assert.Throws<ContentException>(() => world.World.Templates.Get("needy"));
        Assert.Equal("templates/needy.json:1: Needy.gun: Needy needs a Gun here.", error.Message);
    }

    public void Dispose() => _content.Dispose();

    public enum Tone
    {
        Low,
        Deep,
    }

    [Authored]
    public sealed class Resource : Asset
    {
        public int Worth { get; set; }
    }

    [Authored]
    public sealed record Settings : IChecked
    {
        public int Health { get; init; } = 100;

        public int Armour { get; init; } = 2;

        /// <summary>
        /// Refuses 0 as well as negative numbers. The loader puts the path in front, as in
        /// Everything.settings.health.
        /// </summary>
        public void Check(ContentCheck check) => check.That(Health > 0, nameof(Health), "must be above 0.");
    }

    /// <summary>
    /// Has no members; a file picks an implementation by writing its type name as the key, as in {
    /// "Push": { "power": 9 } }.
    /// </summary>
    public interface IStep;

    [Authored]
    public sealed record Push : IStep
    {
        public float Power { get; init; }
    }

    [Authored]
    public sealed record Pause : IStep
    {
        public float Seconds { get; init; }
    }

    /// <summary>
    /// Authored on the class covers its properties, so they need no attribute of their own, unlike
    /// those in Gun, Needy and Tower.
    /// </summary>
    [Authored]
    public sealed class Everything : Component
    {
        public uint Count { get; set; }

        public float Speed { get; set; }

        public string Title { get; set; } = "";

        public bool IsLoud { get; set; }

        public Tone Tone { get; set; }

        public List<Tone> Tones { get; set; } = [];

        public Color Color { get; set; }

        public Vector3 Offset { get; set; }

        public Quaternion Turn { get; set; }

        public FloatRange Range { get; set; }

        public FloatRange Always { get; set; }

        public LayerMask Targets { get; set; }

        public TimeSpan Wait { get; set; }

        public int? Nothing { get; set; } = 3;

        public Resource Resource { get; set; } = null!;

        public Dictionary<Resource, int> Price { get; set; } = [];

        public Settings Settings { get; set; } = null!;

        public IStep? Step { get; set; }

        public IReadOnlyList<IStep> Steps { get; set; } = [];

        public IReadOnlyList<Resource> Left { get; set; } = null!;
    }

    public interface IWeapon;

    public sealed class Gun : Component, IWeapon
    {
        [Authored]
        public Walker? Owner { get; private set; }
    }

    public sealed class Needy : Component
    {
        [Authored]
        public Gun Gun { get; private set; } = null!;
    }

    [Authored]
    public sealed class Walker : Component
    {
        public float Speed { get; set; }

        public Settings Settings { get; set; } = new();

        public Walker? Friend { get; set; }

        public IWeapon? Weapon { get; set; }
    }

    public sealed class Tower : Component, IHasDefaults
    {
        [Authored, FillsItself]
        public Gun First { get; private set; } = null!;

        [Authored, FillsItself]
        public List<Gun> Guns { get; private set; } = [];

        [Authored]
        public string Title { get; private set; } = "";

        public void SetDefaults() => Title = "set by itself";
    }
}
