/*
 * Checks that thrown loot is counted exactly once, whatever interrupts its flight. Throw requests
 * particles over the bus, ResourceParticleHandler lets them fly, and for each one that arrives an
 * OnResourceUIVisualize is raised, which the constructor gathers in _arrived. Pieces cut short by
 * a pause or the end of the scene go straight to the wallet without such an icon. WoodAfterKill
 * shows what a game killed at that moment would own after its next start.
 */
using Engine;
using Game;
using Game.Config;
using Game.Core;
using Game.Data;
using Game.Events;
using Tests.Data;

namespace Tests.Core;

public sealed class LootFlightTests : IDisposable
{
    private readonly SavedGame _game = new();
    private readonly ResourceParticleHandler _loot;
    private readonly List<ResourceData> _arrived = [];

    public LootFlightTests()
    {
        _loot = World.Objects.Copy(World.Templates.Get<ResourceParticleHandler>("level/loot"));
        EventHolder<ResourceEvents.OnResourceUIVisualize>.AddListener(icon => _arrived.Add(icon.Data));
    }

    private World World => _game.Running.World;

    private static ResourceData Wood => GameConfig.Instance.ResourceData.Resources[0];

    private static ResourceData Iron => GameConfig.Instance.ResourceData.Resources[1];

    [Fact]
    public void Each_piece_becomes_one_icon_even_if_others_are_thrown_meanwhile()
    {
        // New ones begin just when old ones vanish.
        for (var i = 0; i < 40; i++)
        {
            // Forty throws at intervals of 0.05 s take two seconds, so pieces of all ages are in
            // the air together.
            Throw(Wood, 1);
            _game.Running.Run(0.05f);
        }

        Throw(Iron, 3);
        _game.Running.Run(3);

        Assert.Equal((40, 3), (_arrived.Count(data => data == Wood), _arrived.Count(data => data == Iron)));
        // Arriving raises the icon's event and nothing more; here nobody turns icons into
        // resources, so the wallet stays at 0.
        Assert.Equal(0, ResourcesSaveHandler.GetResourceCount(Wood));
    }

    [Fact]
    public void Pieces_that_lie_about_are_not_lost_when_the_scene_goes()
    {
        Throw(Wood, 5);
        // Too short for any piece to arrive, so all five have to be paid out when the handler is
        // destroyed.
        _game.Running.Run(0.3f);
        _loot.Object.DestroyNow();

        Assert.Empty(_arrived);
        Assert.Equal(5, ResourcesSaveHandler.GetResourceCount(Wood));
    }

    [Fact]
    public void Pieces_are_counted_once_when_the_game_is_minimised_and_goes_on()
    {
        Throw(Wood, 5);
        _game.Running.Run(0.3f);
        // The pause pays out the five pieces. If they went on flying afterwards, icons would
        // follow and the wood would be counted again.
        World.NotifyPause(true);
        World.NotifyPause(false);
        _game.Running.Run(3);

        Assert.Empty(_arrived);
        Assert.Equal(5, ResourcesSaveHandler.GetResourceCount(Wood));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_killed_game_keeps_the_pieces_of_what_was_saved_as_broken(bool isRaid)
    {
        SaveHandlers.IsRaid = isRaid;
        Throw(Wood, 5);
        // Saved as broken while its pieces still fly. After a kill the object will not yield them
        // again, so they must come back from the files.
        LootablesSaveHandler.Save(new(id: 101, health: 0));

        Assert.Equal(5, WoodAfterKill());
    }

    [Fact]
    public void Pieces_that_have_reached_the_wallet_are_not_granted_again_at_the_next_start()
    {
        // Takes the part of the receiver that puts one unit into the wallet for each icon.
        EventHolder<ResourceEvents.OnResourceUIVisualize>.AddListener(icon => ResourcesSaveHandler.AddResource(icon.Data, 1));
        Throw(Wood, 5);
        _game.Running.Run(3);
        Throw(Wood, 2);
        World.NotifyPause(true);

        // Five have arrived and two are in the air at the pause, which makes 7. Granting the first
        // five again would give 12.
        Assert.Equal(7, WoodAfterKill());
    }

    public void Dispose() => _game.Dispose();

    private int WoodAfterKill()
    {
        var disk = new DataFolder();
        // The copy has to be taken before the handler is destroyed, since that pays out the flying
        // pieces and a killed program would never get so far.
        _game.Files.CopyTo(disk);
        _loot.Object.DestroyNow();

        using var next = new SavedGame(disk);
        ResourcesSaveHandler.RecoverFlights();
        return ResourcesSaveHandler.GetResourceCount(Wood);
    }

    /// <summary>
    /// The handler calls back with its particles and the amount, and one piece is emitted per unit
    /// of capacity.
    /// </summary>
    private static void Throw(ResourceData resource, int count) => EventHolder<ResourceEvents.OnParticleRequest>.CallEvent(
        new(new ResourceCapacity(resource, count, true), static (pieces, amount) => pieces!.Emit(amount.Capacity)));
}
