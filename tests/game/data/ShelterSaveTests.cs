/*
 * Checks how a shelter build is paid for and timed. The static ShelterSaveHandler works on the
 * store that the SavedGame field sets up, so that field has to exist before the first call.
 * Disposing it resets the statics for the next test.
 */
using Game;
using Game.Data;
using Game.Shelter;

namespace Tests.Data;

public sealed class ShelterSaveTests : IDisposable
{
    private readonly SavedGame _game = new();
    private readonly ResourceData _wood;
    private readonly ResourceData _iron;
    private readonly List<ResourceCapacity> _price;

    public ShelterSaveTests()
    {
        (_wood, _iron) = (_game.Running.World.Assets.Get<ResourceData>("wood"), _game.Running.World.Assets.Get<ResourceData>("iron"));
        _price = [new(_wood, 10, true), new(_iron, 4, true)];
    }

    [Fact]
    public void A_price_is_paid_bit_by_bit()
    {
        ShelterSaveHandler.AddResource(_wood, 3);
        ShelterSaveHandler.AddResource(_iron, 4);
        ShelterSaveHandler.AddResource(_wood, 5);

        // Payments of one resource add up: 3 + 5 = 8 wood, which leaves 2 of 10. Iron is paid in
        // full with 4 of 4 and drops out of what is left.
        Assert.Equal([(_iron, 4), (_wood, 8)], ShelterSaveHandler.GetSpendResources().Select(paid => (paid.Data, paid.Capacity)));
        Assert.Equal([(_wood, 2)], ShelterSaveHandler.GetLeftResources(_price).Select(left => (left.Data, left.Capacity)));
        Assert.False(ShelterSaveHandler.IsResourceEnough(_price));

        ShelterSaveHandler.AddResource(_wood, 2);
        Assert.True(ShelterSaveHandler.IsResourceEnough(_price));
    }

    [Fact]
    public void A_build_knows_how_long_it_has_stood_still_and_makes_room_for_the_next()
    {
        ShelterSaveHandler.AddResource(_wood, 3);
        ShelterSaveHandler.SaveTime(TimeSpan.FromSeconds(90.5));
        _game.Running.Wall.Pass(TimeSpan.FromMinutes(1));
        // 90.5 seconds less the minute that passed on the wall clock comes out as 30 whole
        // seconds.
        Assert.Equal((true, new TimeDuration(30)), (ShelterSaveHandler.IsBuildingNow(), ShelterSaveHandler.GetLeftTime()));

        ShelterSaveHandler.CompleteBuilding();
        Assert.True(ShelterSaveHandler.IsCompleteBuilding());

        ShelterSaveHandler.ClaimBuilding();
        Assert.False(ShelterSaveHandler.IsBuildingNow() || ShelterSaveHandler.IsCompleteBuilding());
        Assert.Empty(ShelterSaveHandler.GetSpendResources());
    }

    public void Dispose() => _game.Dispose();
}
