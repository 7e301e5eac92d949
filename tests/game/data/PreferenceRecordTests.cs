/*
 * Checks that a record saved in the preferences is found by a second game on the same files, and
 * that a missing or damaged one is replaced by what the parameterless constructor makes, here size
 * 12.
 */
using Saves = Core.Infrastructure.Saves.SaveLoadSystem;

namespace Tests.Data;

public sealed class PreferenceRecordTests : IDisposable
{
    private readonly SavedGame _game = new();

    [Fact]
    public void A_record_survives_a_crash_right_after_it_was_saved()
    {
        Saves.Save("font", new Record(7));
        // The first game is still undisposed, so nothing here can rely on a write at shutdown.
        using var next = new SavedGame(_game.Files);

        Assert.Equal(7, Saves.Load<Record>("font").Size);
        Assert.Equal(12, Saves.Load<Record>("never saved").Size);
    }

    [Theory]
    [InlineData("no JSON")]
    [InlineData("[1, 2]")]
    [InlineData("{ \"_size\": \"big\" }")]
    public void A_damaged_record_gives_way_to_the_default(string text)
    {
        Saves.Save("font", text);

        Assert.Equal(text, _game.Running.World.Preferences.GetText("font"));
        Assert.Equal(12, Saves.Load<Record>("font").Size);
        Assert.Contains("font", Assert.Single(_game.Errors));
    }

    public void Dispose() => _game.Dispose();

    private sealed class Record(int size)
    {
        private readonly int _size = size;

        public Record() : this(12) { }

        public int Size => _size;
    }
}
