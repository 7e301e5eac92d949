/*
 * Round-trips small private model classes through three converters: Json.Members covers public
 * members, Json.AnyCase matches names regardless of case, and Json.Fields works on instance
 * fields, private ones included. Expected texts are compared character for character, so the
 * member names, their order and the starting values of the model classes at the end belong to the
 * assertions. Renaming or moving a member there breaks a test even when the converters are
 * unchanged.
 */
using System.Numerics;
using System.Text.Json;
using Engine;

namespace Tests.Storage;

public sealed class JsonTests
{
    [Fact]
    public void Public_members_come_back_whoever_may_set_them()
    {
        // The time is of kind Local, so its text ends in the offset of the machine's time zone.
        // The expected text takes that offset from the same value, which lets the test pass in any
        // zone.
        var unit = new Unit(7, 120) { Mood = Mood.Happy, At = new DateTime(2026, 3, 4, 5, 6, 7, DateTimeKind.Local) };
        unit.Hit();
        unit.Grow();
        unit.Stock[3] = 40;
        // Larger than int.MaxValue (2,147,483,647), so it survives only if the set's numbers are
        // handled as uint.
        unit.Seen.Add(4_000_000_000);
        var offset = unit.At.ToString("zzz", null);

        var text = Json.Members.Write(unit);
        var back = Json.Members.Read<Unit>(text)!;

        // Properties of Unit come first, then its fields Place and Missing, then the inherited
        // Age. Health is 120 - 1 = 119 after one hit, the enum is a number, é and the angle
        // brackets stay unescaped, and the private _hits is absent.
        Assert.Equal(
            $$"""{"Name":"dé<b>","Mood":1,"At":"2026-03-04T05:06:07{{offset}}","Stock":{"3":40},"Seen":[4000000000],"ID":7,"Health":119,"Hits":1,"IsHurt":true,"Place":{"x":1,"y":2,"z":3},"Missing":null,"Age":1}""",
            text);
        Assert.Equal(text, Json.Members.Write(back));
        // ID and Hits have no setter, while Health and Age have private ones, yet they must come
        // back with the values they had.
        Assert.Equal((7, 119, 1, true, 1, unit.At), (back.ID, back.Health, back.Hits, back.IsHurt, back.Age, back.At));
    }

    [Fact]
    public void Unknown_keys_are_ignored_and_missing_ones_keep_their_defaults()
    {
        // The unknown key holds a nested array and object, so the reader has to skip a whole
        // subtree before it reaches Level.
        var settings = Json.Members.Read<Settings>("""{"Nonsense":[1,{"a":2}],"Level":3}""")!;

        Assert.Equal((3, 0.5f, "en"), (settings.Level, settings.Volume, settings.Language));
        Assert.Null(Json.Members.Read<Settings>("null"));
        Assert.ThrowsAny<JsonException>(() => Json.Members.Read<Settings>("""{"Level":"""));
    }

    [Fact]
    public void Names_written_by_others_match_in_any_case()
    {
        // The second key differs from the field last_seen only in case. Its text means 1 day, 2
        // hours, 3 minutes and 4 seconds.
        var remote = Json.AnyCase.Read<Remote>("""{"showDelay":2.5,"LAST_SEEN":"1.02:03:04"}""")!;

        Assert.Equal((2.5f, new TimeSpan(1, 2, 3, 4)), (remote.ShowDelay, remote.last_seen));
    }

    [Fact]
    public void Fields_are_written_under_their_own_names_in_declared_order()
    {
        var soldier = new Soldier(new Rank(2, "sergeant"), [new Rank(1, "private")]) { Power = 9 };

        // Fields of the base class Person precede those of Soldier. Power shows up under the name
        // of its backing field, and the event Shot must not show up.
        Assert.Equal(
            """{"_rank":{"_level":2,"_title":"sergeant"},"_former":[{"_level":1,"_title":"private"}],"<Power>k__BackingField":9,"_mood":0,"_place":{"x":0,"y":0,"z":0}}""",
            Json.Fields.Write(soldier));
    }

    [Fact]
    public void Overwriting_changes_only_what_the_text_names()
    {
        var soldier = new Soldier(new Rank(2, "sergeant"), [new Rank(1, "private")]) { Power = 9 };
        // Kept to prove that overwriting fills the existing Rank in place: other holders of the
        // reference must see the new level.
        var rank = soldier.Rank;

        // Only _level and y are named inside their objects, so the title stays "sergeant" and the
        // place goes from (0,0,0) to (0,5,0). The list is named as a whole and ends up empty.
        Json.Fields.Overwrite(soldier, """{"_rank":{"_level":3},"_former":[],"_place":{"y":5},"unknown":1}""");
        Json.Fields.Overwrite(soldier, "");

        Assert.Same(rank, soldier.Rank);
        Assert.Equal((3, "sergeant", 0, 9, new Vector3(0, 5, 0)), (rank.Level, rank.Title, soldier.Former.Count, soldier.Power, soldier.Place));
    }

    /// <summary>
    /// In the first text a valid _rank precedes a _former of the wrong type, and the second is cut
    /// off after a valid _rank. Level must still be 2, so nothing may be applied before the whole
    /// text has proved to fit.
    /// </summary>
    [Theory]
    [InlineData("""{"_rank":{"_level":3},"_former":"none"}""")]
    [InlineData("""{"_rank":{"_level":3}""")]
    [InlineData("[3]")]
    public void A_text_that_does_not_fit_changes_nothing(string text)
    {
        var soldier = new Soldier(new Rank(2, "sergeant"), []);

        Assert.ThrowsAny<JsonException>(() => Json.Fields.Overwrite(soldier, text));
        Assert.Equal(2, soldier.Rank.Level);
    }

    [Fact]
    public void Numbers_that_are_none_survive()
    {
        // JSON has no number for NaN, and System.Text.Json refuses to write it by default.
        var back = Json.Members.Read<Settings>(Json.Members.Write(new Settings { Volume = float.NaN }))!;
        Assert.True(float.IsNaN(back.Volume));
    }

    /// <summary>
    /// Written by number, so the order counts: Sad is 0 and Happy is 1 in the expected texts.
    /// </summary>
    private enum Mood
    {
        Sad,
        Happy,
    }

    /// <summary>
    /// The setter of Age is private to this base class, and reflection on a derived type does not
    /// reveal it, so Unit inherits from here to cover that case.
    /// </summary>
    private class Thing
    {
        public int Age { get; private set; }

        public void Grow() => Age++;
    }

    private sealed class Unit : Thing
    {
        private int _hits;

        public Unit(int id, int fullHealth)
        {
            ID = id;
            Health = fullHealth;
        }

        public string Name { get; set; } = "dé<b>";

        public Mood Mood { get; set; }

        public DateTime At { get; set; }

        public Dictionary<int, int> Stock { get; } = [];

        public HashSet<uint> Seen { get; private set; } = [];

        public Vector3 Place = new(1, 2, 3);

        public string? Missing = null;

        public int ID { get; }

        public int Health { get; private set; }

        public int Hits => _hits;

        public bool IsHurt => _hits > 0;

        public void Hit()
        {
            _hits++;
            Health--;
        }
    }

    private sealed class Settings
    {
        public int Level { get; set; } = 1;

        public float Volume { get; set; } = 0.5f;

        public string Language { get; set; } = "en";
    }

    private sealed class Remote
    {
        public float ShowDelay { get; set; }

        public TimeSpan last_seen = default;
    }

    private abstract class Person(Rank rank, List<Rank> former)
    {
        private readonly Rank _rank = rank;
        private readonly List<Rank> _former = former;

        public Rank Rank => _rank;

        public List<Rank> Former => _former;
    }

    private sealed class Soldier(Rank rank, List<Rank> former) : Person(rank, former)
    {
        public int Power { get; set; }

        private readonly Mood _mood = Mood.Sad;
        private readonly Vector3 _place = Vector3.Zero;

        public event Action? Shot;

        public Vector3 Place => _place;

        public void Shoot() => Shot?.Invoke();

        public override string ToString() => $"{_mood}";
    }

    private sealed class Rank(int level, string title)
    {
        private readonly int _level = level;
        private readonly string _title = title;

        public int Level => _level;

        public string Title => _title;
    }
}
