/*
 * Checks the static save handlers against a Store that keeps its data in memory and only notes
 * when it is told to save. The constructor gives that Store to the handlers and subscribes to
 * their events; saves and events go into the same list, _heard, so a test can check their exact
 * order. AssertHeard empties the list after comparing, so it covers what happened since the last
 * clearing. Handlers and listeners are static, so Dispose resets them, or they would reach into
 * the next test.
 */
using Game;
using Game.Core;
using Game.Data;
using Game.Events;
using SaveLoadSystem;

namespace Tests.Data;

public sealed class SaveHandlerTests : IDisposable
{
    private static readonly ResourceData Wood = new() { ID = 1 };
    private static readonly ResourceData Iron = new() { ID = 2 };

    /// <summary>
    /// Created before the constructor body runs, so its clock and log exist when the handlers are
    /// initialized.
    /// </summary>
    private readonly TestWorld _running = new();
    private readonly List<string> _heard = [];
    private readonly Store _store;

    public SaveHandlerTests()
    {
        _store = new Store(_heard);
        SaveHandlers.Initialize(_store);
        CharacterSaveHandler.Initialize(_store);
        TaskSaveHandler.Init(_store);
        EventHolder<ResourceEvents.OnResourcesUpdated>.AddListener(news => _heard.Add($"{news.Data.ID} now {news.Data.Count}"));
        EventHolder<ResourceEvents.OnResourcesWereAdded>.AddListener(news => _heard.Add($"{news.ResourceData.ID} got {news.ResourceCount}"));
        EventHolder<ResourceEvents.OnResourcesWereRemoved>.AddListener(news => _heard.Add($"{news.ResourceData.ID} gave {news.ResourceCount}"));
        EventHolder<CharacterEvents.OnPowerChanged>.AddListener(news => _heard.Add($"power {news.Previous} to {news.Current} after {news.Delay}"));
        EventHolder<CharacterEvents.OnGemsChanged>.AddListener(news => _heard.Add($"gems {news.Previous} to {news.Current} after {news.UpdateDelay}"));
    }

    [Fact]
    public void The_wallet_tells_of_a_change_saves_it_and_tells_why()
    {
        // For a single resource the save comes between the new count and the reason; for a list,
        // further down, it comes once at the end.
        ResourcesSaveHandler.AddResource(Wood, 4);
        AssertHeard("1 now 4", "saved", "1 got 4");

        // Wood falls from 4 to 0, not to -6, while the event tells the 10 that were asked for.
        // Iron, which the wallet does not hold, causes no event.
        ResourcesSaveHandler.RemoveResource([new(Wood, 10, false), new(Iron, 5, false)]);
        AssertHeard("1 now 0", "1 gave 10", "saved");

        ResourcesSaveHandler.AddResource(Wood, 4);
        _heard.Clear();
        ResourcesSaveHandler.RemoveResource(Wood, 10);
        AssertHeard("1 now 0", "saved", "1 gave 10");

        // Taking what is not there and adding a null resource neither tell nor save anything.
        ResourcesSaveHandler.RemoveResource(Iron, 1);
        ResourcesSaveHandler.AddResource(null, 1);
        AssertHeard();

        ResourcesSaveHandler.AddResource(Wood, 4);
        _heard.Clear();
        ResourcesSaveHandler.RemoveAllResources();
        // Emptying the wallet tells the count that was really there, 4.
        AssertHeard("1 now 0", "1 gave 4", "saved");
    }

    [Fact]
    public void A_price_is_affordable_if_the_wallet_holds_every_part_of_it()
    {
        // A price without parts is affordable even with an empty wallet.
        Assert.True(ResourcesSaveHandler.IsResourcesEnough([]));
        ResourcesSaveHandler.AddResource(Wood, 10);

        Assert.True(ResourcesSaveHandler.IsResourcesEnough([new(Wood, 10, false)]));
        Assert.False(ResourcesSaveHandler.IsResourcesEnough([new(Wood, 10, false), new(Iron, 1, false)]));
        Assert.False(ResourcesSaveHandler.IsResourcesEnough(Wood, 11));
    }

    [Fact]
    public void Power_and_gems_are_saved_first_and_never_fall_below_nothing()
    {
        // Unlike in the wallet, the save comes before the event. Taking 50 from 40 stops at 0, and
        // the event tells that real result.
        CharacterSaveHandler.AddCharacterPower(25, 0.5f);
        CharacterSaveHandler.SetCharacterPower(40);
        CharacterSaveHandler.SubstructCharacterPower(50);
        AssertHeard("saved", "power 0 to 25 after 0.5", "saved", "power 25 to 40 after 0", "saved", "power 40 to 0 after 0");

        CharacterSaveHandler.AddGems(3, 1);
        CharacterSaveHandler.SubstructGems(5);
        AssertHeard("saved", "gems 0 to 3 after 1", "saved", "gems 3 to 0 after 0");

        // Zero or negative amounts are ignored altogether: no save, no event.
        CharacterSaveHandler.AddCharacterPower(0, 1);
        CharacterSaveHandler.SetCharacterPower(-1);
        CharacterSaveHandler.SubstructCharacterPower(-1);
        CharacterSaveHandler.AddGems(-1, 0);
        CharacterSaveHandler.SubstructGems(0);
        AssertHeard();
    }

    /// <summary>
    /// The row with 0 shows that a power of nothing which was put aside differs from no power put
    /// aside.
    /// </summary>
    [Theory]
    [InlineData(40)]
    [InlineData(0)]
    public void Power_comes_back_from_a_raid_only_if_it_was_put_aside(int power)
    {
        CharacterSaveHandler.SetCharacterPower(power);
        // Nothing was put aside yet, so this must leave the power alone.
        CharacterSaveHandler.CleanRaidPower();
        Assert.Equal(power, CharacterSaveHandler.GetPower);

        CharacterSaveHandler.InitializeRaidPower();
        CharacterSaveHandler.AddCharacterPower(5, 0);
        // A second call must not replace what was put aside: from 40 the power has risen to 45,
        // and cleaning still brings back 40.
        CharacterSaveHandler.InitializeRaidPower();
        CharacterSaveHandler.CleanRaidPower();
        Assert.Equal(power, CharacterSaveHandler.GetPower);
    }

    [Fact]
    public void Levels_never_fall_below_the_first()
    {
        // Both levels start at 1. The tool stays there, and the weapon goes to 2, back to 1 and no
        // lower.
        CharacterSaveHandler.DecreaseToolLevel();
        CharacterSaveHandler.IncreaseWeaponLevel();
        CharacterSaveHandler.DecreaseWeaponLevel();
        CharacterSaveHandler.DecreaseWeaponLevel();

        Assert.Equal((1, 1), (CharacterSaveHandler.ToolLevel, CharacterSaveHandler.WeaponLevel));
    }

    [Fact]
    public void Raids_have_their_own_turrets_and_places_but_share_the_wallet()
    {
        // This static flag decides which tree the turret, pick-up, lootable and territory handlers
        // use, so switching it changes what the same ID finds.
        LevelSMController.IsRaid = true;
        TurretSaveHandler.Add(new(1, TurretProgressType.Paying, 60, [new(1, 5)]));
        PickUpSaveHandler.AddID(1);
        LootablesSaveHandler.Save(new(1, 5));
        TerritorySaveHandler.Save(1, 2);
        AssertHeard("saved raid", "saved raid", "saved raid", "saved raid");

        // The wallet saves the main tree even during a raid, which is why the wood is still there
        // afterwards.
        ResourcesSaveHandler.AddResource(Wood, 4);
        AssertHeard("1 now 4", "saved", "1 got 4");

        LevelSMController.IsRaid = false;
        Assert.False(TurretSaveHandler.TryGetData(1, out _));
        Assert.False(PickUpSaveHandler.IsContains(1));
        Assert.False(LootablesSaveHandler.TryGetSaveDataBy(1, out _));
        Assert.Equal((0, 0), (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex));
        Assert.Equal(4, ResourcesSaveHandler.GetResourceCount(Wood));
    }

    [Fact]
    public void A_site_that_nobody_knows_is_reported_and_nothing_is_saved()
    {
        // The two turret calls leave one message between them, and the craft call leaves the
        // other.
        TurretSaveHandler.SetTurretIndex(1, 2);
        TurretSaveHandler.UpgradeComplete(1);
        CraftSaveHandler.SetCraftTargetDuration(1, 2);
        Assert.Equal(["Turret save data search failed!", "Craft save data search failed!"], _running.Logged.Select(entry => entry.Text));
        AssertHeard();

        TurretSaveHandler.Add(new(1, TurretProgressType.Paying, 60, [new(1, 5)]));
        // The site knows resource 1, so this is saved. Resource 2 is only reported, which leaves
        // two saves: this one and that of Add.
        TurretSaveHandler.SetTurretTargetResources(1, 1, 3);
        TurretSaveHandler.SetTurretTargetResources(1, 2, 3);
        Assert.Equal("Resource progress data search failed!", _running.Logged[^1].Text);
        AssertHeard("saved", "saved");
        Assert.Equal(3, _store.Data.Turret.turretSaveUnits[0].LeftedResources[0].Count);
    }

    [Fact]
    public void A_build_takes_its_time_even_if_the_game_is_killed_before_its_first_second()
    {
        // Leaves a saved time that is an hour old when the build begins. The build has to count
        // from its own start: 60 - 10 leaves 50 seconds, while counting from the old time would
        // leave none.
        GeneralSaveHandler.SaveCurrentTime();
        _running.Wall.Pass(TimeSpan.FromHours(1));
        TurretSaveHandler.Add(new(1, TurretProgressType.Paying, 60, []));
        TurretSaveHandler.SetProgressType(1, TurretProgressType.Build);
        _running.Wall.Pass(TimeSpan.FromSeconds(10));

        var site = _store.Data.Turret.turretSaveUnits[0];
        Assert.Equal(50, CountdownClock.SecondsLeft(site.LeftDuration, site.SavedLastTime));
    }

    [Fact]
    public void Rewards_come_without_adverts_for_eight_days()
    {
        Assert.False(PurchasesSaveHandler.IsNoRewardAds());
        PurchasesSaveHandler.PurchaseRewardAdsSkip();

        // One hour short of eight days the purchase still holds. At exactly eight days it has
        // ended, and the flag in the save is off as well.
        _running.Wall.Pass(new TimeSpan(7, 23, 0, 0));
        Assert.True(PurchasesSaveHandler.IsNoRewardAds());

        _running.Wall.Pass(TimeSpan.FromHours(1));
        Assert.False(PurchasesSaveHandler.IsNoRewardAds());
        Assert.False(_store.Data.Purchases.IsRewardAdsSkip);
    }

    [Theory]
    [InlineData(29, false)]
    [InlineData(30, true)]
    public void Gems_appear_after_some_tasks(int task, bool isAvailable)
    {
        // The task number is the sum of both indexes plus one: for 30, the index is 26, and 3 + 26
        // + 1 is 30.
        _store.Data.Task.SceneTransitionTaskIndex = 3;
        _store.Data.Task.TaskIndex = task - 3 - 1;

        Assert.Equal(isAvailable, GeneralSaveHandler.IsGemsAvailable);
    }

    [Fact]
    public void Whoever_waits_for_the_character_is_called_once()
    {
        // Undoes the constructor's initialization, so that the first callback really has to wait.
        GameStatics.Reset();
        CharacterSaveHandler.CallOnInitialize(() => _heard.Add("early"));
        Assert.Empty(_heard);

        CharacterSaveHandler.Initialize(_store);
        // The waiting callback must not run again here. One that is added after initialization
        // runs at once.
        CharacterSaveHandler.Initialize(_store);
        CharacterSaveHandler.CallOnInitialize(() => _heard.Add("late"));
        Assert.Equal(["early", "late"], _heard);
    }

    public void Dispose()
    {
        GameStatics.Reset();
        _running.Dispose();
    }

    private void AssertHeard(params string[] expected)
    {
        Assert.Equal(expected, _heard);
        _heard.Clear();
    }

    /// <summary>Tells when it saves, in the same list as the events.</summary>
    private sealed class Store(List<string> heard) : ISaveLoadSystem
    {
        public bool IsSavingFailed => false;

        public SaveData Data { get; } = new();

        public RaidSaveData RaidData { get; } = new();

        public void Save() => heard.Add("saved");

        public void SaveRaids() => heard.Add("saved raid");

        /// <summary>
        /// Runs the change directly and notes no save of its own, so only saves made inside the
        /// change are heard.
        /// </summary>
        public void InOneWrite(Action change) => change();

        /// <summary>
        /// The handlers under test have no need of this or the methods below; a call to one would
        /// fail the test.
        /// </summary>
        public void Initialize() => throw new NotSupportedException();

        public void Delete() => throw new NotSupportedException();

        public void DeleteRaids() => throw new NotSupportedException();

        public void CleanLocationData() => throw new NotSupportedException();

        public void CleanRaidData() => throw new NotSupportedException();
    }
}
