/*
 * Plays the shelter upgrade by pointer, from paying the price window by window to ordering the
 * build and claiming it. The constructor wraps one visit in the shelter's TimedWork and waits
 * until its zone runs. The tests then build on Start and Claim, and read results from the panel,
 * the wallet, the save handler or the scene. Order counts: a build has to be started or completed
 * before Claim, and a preset must be fetched before a claim moves the shelter on. Disposing the
 * visit also fails a test whose game logged errors.
 */
using System.Numerics;
using Engine;
using Game.Events;
using Game.Shelter;
using Game.UI;
using Tests.Core;

namespace Tests.Base;

/// <summary>Paying, building and claiming by pointer. What happens to the timer is in <see cref="TimerCaseTests"/>.</summary>
public sealed class ShelterTests : IDisposable
{
    private readonly StationVisit _visit = new();
    private readonly TimedWork _work;

    public ShelterTests()
    {
        _work = TimedWork.Of("shelter", _visit);
        _visit.Run.Until(() => _work.Zone.IsRunning);
    }

    /// <summary>
    /// Looked up on each use, because a restart replaces the whole run and a kept controller would
    /// belong to the closed game.
    /// </summary>
    private ShelterController Shelter => _visit.Run.Get<ShelterController>();

    [Fact]
    public void A_price_is_paid_in_instalments_that_outlast_a_kill()
    {
        var (wood, iron) = (_work.PriceOf("wood"), _work.PriceOf("iron"));
        _visit.SetWallet(("wood", 4));
        _work.Enter();
        Pay("First");
        _visit.Restart(TimeSpan.Zero, isKilled: true);
        _visit.Run.Until(() => _work.Zone.IsRunning);
        _work.Enter();
        Assert.Equal(($"4/{wood}", 0), (Counter("First"), _visit.Wallet("wood")));

        // Wood is handed out at its full price although 4 are already paid, so the next payment
        // takes the price less 4 and leaves 4 in the wallet. The order button stays away until the
        // fourth window is paid as well.
        _visit.SetWallet(("wood", wood), ("iron", iron), ("battery", 1), ("people", 2));
        Pay("First");
        Pay("Second");
        Pay("Third");
        Assert.Equal(($"{wood}/{wood}", 4, null), (Counter("First"), _visit.Wallet("wood"), _work.OrderButton));

        Pay("Fourth");
        Assert.NotNull(_work.OrderButton);
    }

    [Fact]
    public void The_price_comes_back_for_a_player_who_returns_while_it_fades_and_one_press_starts_one_timer()
    {
        _work.Prepare();
        // After just 0.08 seconds away he is back before the panel has finished fading.
        _visit.Leave(thenSeconds: 0.08f);
        _work.Enter(thenSeconds: 1);
        var updates = GameRun.Hear<ShelterEvents.ShelterUpgrade.UI.TimerBuildingUI.OnUpdateTimer>();

        _visit.Press(_work.OrderButton);
        _visit.Run.Run(1);
        // A second timer started by the same press would show up as another distinct Timer among
        // the updates.
        Assert.Single(updates.Select(update => update.Timer).Distinct());
    }

    [Fact]
    public void The_timer_stays_over_the_house_while_its_buttons_come_and_go_with_the_player()
    {
        Start();
        // Half the time passes while the game is closed, so the bar has to come back at about 0.5.
        // The restart also puts the survivor outside the zone, hence no skip button.
        _visit.Restart(TimeSpan.FromSeconds(_work.Seconds / 2));
        _visit.Run.Run(0.5f);
        Assert.Equal(0.5f, _work.Shown("Fill")!.Get<Image>()!.Fill, 0.03f);
        Assert.Null(_work.SkipButton);

        _work.Enter();
        Assert.NotNull(_work.SkipButton);
        Assert.NotNull(Shelter.Object.GetInChildren<Hammering>());

        _visit.Minimise(TimeSpan.FromSeconds(_work.Seconds / 2));
        _visit.Leave();
        Assert.Equal((null, null, null), (_work.SkipButton, _work.ClaimButton, Shelter.Object.GetInChildren<Hammering>()));
        Assert.NotNull(_work.Shown("Ready"));
    }

    [Fact]
    public void A_build_is_never_saved_as_neither_running_nor_finished()
    {
        Start();
        _visit.Minimise(TimeSpan.FromSeconds(_work.Seconds - 3));

        // About 3 seconds are left to play. The wait ends at the first moment the build no longer
        // counts as running, and it has to count as complete by then.
        _visit.Run.Until(() => !ShelterSaveHandler.IsBuildingNow());
        Assert.True(ShelterSaveHandler.IsCompleteBuilding());
    }

    [Fact]
    public void A_ghost_turns_solid_when_the_camera_arrives_and_the_tile_moves_on_until_the_last_level()
    {
        // Both presets are fetched first, since NextLevelPreset points elsewhere once the house is
        // claimed.
        var (house, tower) = (Shelter.NextLevelPreset!.Preset, Shelter.Object.Find("Tower house")!.Get<ShelterLevelPreset>()!);
        Assert.Equal(("ghost_building", false), Look(house));
        Start();
        Assert.Equal(("ghost_upgrading", false), Look(house));

        Claim();
        // Right after the press the house is still a ghost and input is off. The return of input
        // marks the moment from which it must be solid.
        Assert.Equal(("ghost_upgrading", false), Look(house));
        Assert.False(InputEvents.IsInputOn());
        _visit.Run.Until(InputEvents.IsInputOn);
        Assert.Equal((null, true), Look(house));
        Assert.Equal((Vector3.One, tower.TileUpgrade.Position), (house.Transform.LocalScale, _work.Zone.Transform.Position));

        // The second build is completed straight in the save, without payment or order, because
        // here just its claim matters.
        ShelterSaveHandler.CompleteBuilding();
        _work.Enter();
        Claim();
        _visit.SetWallet(("wood", 1));
        _visit.Restart(TimeSpan.Zero);
        _visit.Run.Run(0.5f);
        Assert.Equal((null, false), (Shelter.NeedResources, _work.Zone.IsRunning));
        Assert.Equal((null, true), Look(Shelter.CurrentLevelPreset!.Preset));
    }

    [Fact]
    public void A_player_who_claims_from_inside_the_ghost_is_not_walled_in()
    {
        var house = Shelter.NextLevelPreset!.Preset;
        Start();
        _visit.GoTo(house.Transform.Position, thenSeconds: 1.5f);

        Claim();
        _visit.Run.Until(InputEvents.IsInputOn);
        Assert.Equal(1, _work.Rewards);
        // The position is at his feet, so the point tested lies one unit higher, within his body.
        Assert.False(house.Get<BoxCollider>()!.Bounds.Contains(_visit.Character.GetPosition() + Vector3.UnitY));
    }

    [Fact]
    public void A_press_on_a_missing_battery_asks_where_there_are_any()
    {
        var searches = GameRun.Hear<LootableEvents.OnLootableSearch>();
        _visit.SetWallet();
        _work.Enter();

        Pay("Third");
        Assert.Equal("battery", Assert.Single(searches).Resource.Name);
    }

    public void Dispose() => _visit.Dispose();

    /// <summary>
    /// The name is null when the renderer has no material to name, so a finished house reads (null,
    /// true).
    /// </summary>
    private static (string? Material, bool IsSolid) Look(ShelterLevelPreset level) =>
        (level.Object.GetInChildren<ModelRenderer>()!.Materials.FirstOrDefault()?.Name, level.Get<BoxCollider>()!.IsRunning);

    private void Pay(string window) => _visit.Press(_work.Shown(window)!.GetInChildren<FixButton>()!.Object);

    private string Counter(string window) => StationVisit.Shown(_work.Shown(window)!, "Counter")!.Get<Label>()!.Text;

    private void Start()
    {
        _work.Prepare();
        _visit.Press(_work.OrderButton);
    }

    private void Claim()
    {
        // The hour passes on the wall clock to use up what is left of the build. The half second
        // lets the claim button come up, since Press fails on a missing one.
        _visit.Minimise(TimeSpan.FromHours(1));
        _visit.Run.Run(0.5f);
        _visit.Press(_work.ClaimButton);
    }
}
