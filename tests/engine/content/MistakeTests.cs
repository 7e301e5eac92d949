/*
 * Writes small content folders with one mistake each and compares the message of the content check
 * with the expected text. The components and assets at the end exist so that the texts have
 * something to fill: their authored properties, the record structs and the rule on Nail decide
 * which messages can arise. A scene that uses the content stands beside each mistake, so
 * consequential errors could arise too, and the cause has to win over them.
 */
using Engine;

namespace Tests.Content;

/// <summary>What an author reads after a slip of the hand: the place and the way out, and not what follows from it.</summary>
public sealed class MistakeTests
{
    [Theory]
    [InlineData(
        """[{ "name": "oak", "Timber": {} } { "name": "ash", "Timber": {} }]""",
        "data/wood.json:1: '{' is invalid after a value.")]
    [InlineData(
        "[{ \"name\": \"oak\", \"Timber\": {} }, { \"name\": \"ash,\n\"Timber\": {} }]",
        "data/wood.json:1: a text has no quote at its end.")]
    [InlineData(
        "[{ \"name\": \"oak\", \"Timber\": {} }, { \"name\": \"ash\", \"Timber\": {} },\n{ \"name\": \"oak\", \"Timber\": {} }]",
        "data/wood.json:2: oak.Timber: the Timber in line 1 has the same name. Choose another one.")]
    [InlineData(
        """[{ "name": "oak", "Timber": {} }, { "name": "ash", "Timber": {} }, { "name": "elm", "HeavyTimber": {} }]""",
        "data/wood.json:1: elm.HeavyTimber: there is no Asset class \"HeavyTimber\". Known ones are Timber.")]
    [InlineData(
        """[{ "name": "oak", "Timber": {} }, { "name": "ash", "Timber": {} }, { "name": "shelf", "Plank": {} }]""",
        "data/wood.json:1: shelf.Plank.grain.picture: Grain needs a TextAsset here.")]
    [InlineData(
        "[{ \"name\": \"oak\", \"Timber\": {} }, { \"name\": \"ash\", \"Timber\": {} }, { \"name\": \"nails\", \"Nails\": { \"all\": [[4, 2],\n[4, -1]] } }]",
        "data/wood.json:2: nails.Nails.all: can't be below 0.")]
    [InlineData(
        "[{ \"name\": \"oak\", \"Timber\": {} }, { \"name\": \"ash\", \"Timber\": {} }, { \"name\": \"nails\", \"Nails\": { \"all\": [[4, 2],\n[0, 1]] } }]",
        "data/wood.json:2: nails.Nails.all.length: has to be above 0.")]
    public void A_slip_is_told_in_one_line(string wood, string expected)
    {
        using var content = new ContentFolder()
            .With("data/wood.json", wood)
            .With("scenes/Yard.json", """[{ "Carpenter": { "wood": ["oak", "ash"] } }]""");
        using var world = content.Open();

        Assert.StartsWith(expected, Assert.Throws<ContentException>(world.World.Content.Check).Message);
    }

    /// <summary>
    /// In the second case an object named Handle does stand in the scene, but a template can refer
    /// only to what is inside itself.
    /// </summary>
    [Theory]
    [InlineData("""{ "template": "hous", "Latch": { "handle": "Handle" } }""", "template: there is no \"hous\" in templates. Did you mean \"house\"?")]
    [InlineData("""{ "template": "house", "Latch": { "handle": "Handle" } }""", "Latch.handle: there is no object \"Handle\" here.")]
    [InlineData("""{ "Canvas": {}, "children": [{ "Image": {} }] }""", "needs a \"rect\" for its Canvas, such as \"rect\": { }.")]
    public void A_template_tells_the_cause_alone(string shed, string expected)
    {
        using var content = new ContentFolder()
            .With("templates/house.json", "{}")
            .With("templates/shed.json", shed)
            .With("scenes/Yard.json", """[{ "template": "shed" }, { "name": "Handle" }]""");
        using var world = content.Open();

        // The whole message is compared, so a second complaint after the cause would fail.
        Assert.Equal($"templates/shed.json:1: {expected}", Assert.Throws<ContentException>(world.World.Content.Check).Message);
    }

    public sealed class Carpenter : Component
    {
        [Authored]
        public List<Timber> Wood { get; private set; } = [];
    }

    public sealed class Timber : Asset;

    /// <summary>
    /// The case "shelf" gives an empty Plank, so the picture inside its grain is missing and gets
    /// reported with the full path down to it.
    /// </summary>
    public sealed class Plank : Asset
    {
        [Authored]
        public Grain Grain { get; private set; }
    }

    public readonly record struct Grain(TextAsset Picture, List<int> Rings);

    public sealed class Nails : Asset
    {
        [Authored]
        public List<Nail> All { get; private set; } = [];
    }

    /// <summary>
    /// A nail is written as a pair in the order of the parameters, so [4, -1] is length 4 and count
    /// -1, which the attribute refuses.
    /// </summary>
    [NotBelow0]
    public readonly record struct Nail(int Length, int Count) : IChecked
    {
        /// <summary>
        /// Zero isn't below 0, so [0, 1] gets past the attribute and is caught here, with the name
        /// of the member in the message.
        /// </summary>
        void IChecked.Check(ContentCheck check) => check.That(Length > 0, nameof(Length), "has to be above 0.");
    }

    public sealed class Latch : Component
    {
        /// <summary>
        /// Filled from the name of an object, and null until the content has been read.
        /// </summary>
        [Authored]
        public Transform Handle { get; private set; } = null!;
    }
}
