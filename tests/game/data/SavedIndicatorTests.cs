/*
 * Checks that the indicator lights up when a copy of the save is made, if the remote setting
 * allows it, and is dark again within 2.6 seconds although game time stands still.
 */
using Engine;
using Game;

namespace Tests.Data;

public sealed class SavedIndicatorTests : IDisposable
{
    private readonly SavedGame _game = new();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_new_copy_is_shown_also_in_a_paused_game_if_the_publisher_wants_it(bool isWanted)
    {
        var world = _game.Running.World;
        var group = world.Objects.Copy(world.Templates.Get("project/saved_indicator")).Get<CanvasGroup>()!;
        VantrelManager.remoteConfig = new RemoteGameConfig { AutoSaveIndicatorEnabled = isWanted };
        // A minute has to pass before a save makes a copy.
        _game.Running.Run(61);
        Assert.Equal(0, group.Alpha);

        world.Time.Scale = 0;
        _game.Store.Save();
        _game.Running.Run(1);
        Assert.Equal(isWanted ? 1 : 0, group.Alpha);

        _game.Running.Run(1.6f);
        Assert.Equal(0, group.Alpha);
    }

    public void Dispose() => _game.Dispose();
}
