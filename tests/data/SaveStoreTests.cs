/*
 * Fills both kinds of saved data, saves them and compares them with what a second store reads.
 */
namespace Tests.Data;

public sealed class SaveStoreTests
{
    [Fact]
    public void Everything_comes_back_after_a_restart()
    {
        using var first = new SavedGame();
        SavedGame.Fill(first.Store.Data);
        SavedGame.Fill(first.Store.RaidData);
        first.Store.Save();
        first.Store.SaveRaids();

        // Shares nothing with the first game but its files, so whatever comes back was written
        // there.
        using var second = new SavedGame(first.Files);

        Assert.Empty(second.Errors);
        Assert.Equal(SavedGame.Describe(first.Store.Data), SavedGame.Describe(second.Store.Data));
        Assert.Equal(SavedGame.Describe(first.Store.RaidData), SavedGame.Describe(second.Store.RaidData));
    }
}
