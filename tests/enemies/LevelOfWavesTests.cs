/*
 * Plays nine waves in a row and restarts the game from its files after some of them, to show that
 * progress survives.
 */
using Game;

namespace Tests.Enemies;

public sealed class LevelOfWavesTests
{
    [Fact]
    public void Nine_waves_free_the_level_whenever_the_player_takes_a_break()
    {
        var player = new Defender();
        player.FreeMotorbike();
        player.ImproveGun(times: 11);

        for (var wave = 1; wave <= 9; wave++)
        {
            player.WinWave();
            Assert.Empty(player.Run.Errors);

            // In the middle of a territory, and between two.
            if (wave is 2 or 3 or 6)
            {
                // The new player gets only the files. Motorbike and gun are not prepared again, so
                // both have to come from the save.
                player.Dispose();
                player = new Defender(player.Run.Files);
            }
        }

        Assert.Equal((3, 0), (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex));
        Assert.Equal(5, MotoSaveHandler.ProgressIndex);
        player.Dispose();
    }
}
