/*
 * Plays successive runs of a program over one DataFolder to see which preferences survive.
 * Disposing a world stands for an orderly end, which saves; leaving it undisposed stands for a
 * crash. Between runs the tests damage, delete or lock Preferences.json and PreferencesCopy.json,
 * then check the values, the log and the damaged file set aside. Two tests build Preferences
 * directly, without a world.
 */
using Engine;

namespace Tests.Storage;

public sealed class PreferencesTests
{
    private readonly DataFolder _data = new();

    [Fact]
    public void Absent_values_are_nothing_or_what_is_asked_for()
    {
        using var world = Start();
        var preferences = world.World.Preferences;

        Assert.Equal((0, 0f, ""), (preferences.GetInt("a"), preferences.GetFloat("a"), preferences.GetText("a")));
        Assert.Equal((3, 0.5f, "x"), (preferences.GetInt("a", 3), preferences.GetFloat("a", 0.5f), preferences.GetText("a", "x")));
        Assert.False(preferences.Has("a"));
    }

    [Fact]
    public void What_was_flushed_survives_a_crash_and_the_rest_an_orderly_end()
    {
        // Deliberately without using: disposal would save the name too, and the crash would not be
        // simulated.
        var crashed = Start();
        // The smallest int and a fraction without an exact binary form must both come back
        // unchanged.
        crashed.World.Preferences.SetInt("level", int.MinValue);
        crashed.World.Preferences.SetFloat("volume", 0.1f);
        crashed.World.Preferences.Flush();
        crashed.World.Preferences.SetText("name", "lost");

        using (var next = Start())
        {
            var preferences = next.World.Preferences;
            Assert.Equal((int.MinValue, 0.1f, ""), (preferences.GetInt("level"), preferences.GetFloat("volume"), preferences.GetText("name")));
            // Quotes, a line break and angle brackets check the escaping. This change is not
            // flushed, so only the disposal at the end of the block can save it.
            preferences.SetText("name", "\"Ada\"\n<b>");
            preferences.Delete("level");
        }

        using var last = Start();
        Assert.Equal("\"Ada\"\n<b>", last.World.Preferences.GetText("name"));
        Assert.False(last.World.Preferences.Has("level"));
    }

    [Fact]
    public void Damaged_preferences_are_kept_and_new_ones_begin()
    {
        // No copy exists yet, so there is nothing to recover from: the level falls back to 0, one
        // error is logged and the broken text is kept under a new name.
        _data.Write("Preferences.json", "{ broken");
        using var world = Start();

        Assert.Equal(0, world.World.Preferences.GetInt("level"));
        Assert.Equal(LogLevel.Error, Assert.Single(world.Logged).Level);
        Assert.Equal("{ broken", _data.ReadText("Preferences.json.damaged-1"));
    }

    [Theory]
    [InlineData("")]
    [InlineData(null)]
    public void Damaged_or_missing_preferences_come_back_from_their_copy(string? left)
    {
        using (var first = Start())
            first.World.Preferences.SetInt("level", 7);

        // null stands for a missing file and "" for one that exists but is empty.
        if (left is null)
            _data.Delete("Preferences.json");
        else
            _data.Write("Preferences.json", left);

        using (var rescued = Start())
            Assert.Equal(7, rescued.World.Preferences.GetInt("level"));

        // With the copy gone, the 7 can only come from a main file that the rescued run wrote
        // anew, and that file must load without a log entry.
        _data.Delete("PreferencesCopy.json");
        using var next = Start();
        Assert.Equal((7, 0), (next.World.Preferences.GetInt("level"), next.Logged.Count));
    }

    [Fact]
    public void Files_that_another_program_holds_are_not_taken_for_empty_ones()
    {
        // A real directory is used because the test needs locks of the operating system on actual
        // files.
        var folder = Directory.CreateTempSubdirectory("preferences-");
        var data = new DataFolder(folder.FullName);
        var preferences = new Preferences(data, new Log());
        preferences.SetInt("level", 7);
        preferences.Flush();
        data.Flush();

        // ToList opens the files at once and keeps them open; the query alone is lazy and would
        // hold none.
        var held = folder.GetFiles().Select(file => file.Open(FileMode.Open, FileAccess.ReadWrite, FileShare.None)).ToList();
        var next = new Preferences(data, new Log());
        // Accepting the value here would mean starting from nothing and later saving over level 7.
        // The same instance must work once the files are released.
        Assert.Throws<FileTakenException>(() => next.SetInt("gems", 1));
        held.ForEach(file => file.Dispose());

        next.SetInt("gems", 1);
        next.Flush();
        Assert.Equal(7, new Preferences(data, new Log()).GetInt("level"));
        folder.Delete(recursive: true);
    }

    [Fact]
    public void No_wrong_bit_loses_or_changes_a_value()
    {
        using (var first = Start())
        {
            first.World.Preferences.SetInt("level", 7);
            first.World.Preferences.SetText("name", "Zoë");
        }

        var file = _data.ReadBytes("Preferences.json")!;

        for (var bit = 0; bit < file.Length * 8; bit++)
        {
            var damaged = file.ToArray();
            // Flips one bit per round: bit 11, for instance, is in byte 1 with mask 1 << 3 = 8.
            // Each round starts from the intact bytes, so damage never adds up.
            damaged[bit / 8] ^= (byte)(1 << (bit % 8));
            _data.Write("Preferences.json", damaged);

            var preferences = new Preferences(_data, new Log());
            Assert.Equal((7, "Zoë"), (preferences.GetInt("level"), preferences.GetText("name")));
            _data.Delete("Preferences.json.damaged-1");
        }
    }

    private TestWorld Start() => new(new WorldOptions { Data = _data });
}
