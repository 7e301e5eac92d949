/*
 * Plays the shelter, the motel and the helicopter pad in the first level's scene and checks what
 * their tasks, payments and views do, also across restarts. A StationVisit starts the level at a
 * given task, moves the player, sets the wallet and presses buttons, and TimedWork wraps the
 * shelter's building tile. Progress is saved, but a restart replaces the scene, so helpers such as
 * Ground and Shown look their objects up at each call. Events are collected with GameRun.Hear, and
 * the last one heard tells the current needs.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Core;
using Game.Entity;
using Game.Events;
using Game.NPCs;
using Game.Shelter;
using Game.ShelterHelicopter;
using Game.UI;
using Tests.Core;

namespace Tests.Base;

/// <summary>The shelter, the motel and the helicopter pad as they stand in the first level.</summary>
public sealed class ShelterGroundsTests
{
    [Fact]
    public void The_tile_waits_for_the_last_rubble_and_payments_count_towards_the_raid()
    {
        using var visit = new StationVisit(task: 21, scene: "FirstLevel");
        var work = TimedWork.Of("shelter", visit);
        CleanableZone Ground() => visit.Run.Get<ShelterController>().NextLevelPreset!.CleanableZone!;
        visit.Run.Run(2);

        // Leaves a single piece, so that the restart happens just before the ground is clear. The
        // loop ends only if a hit of 10,000 destroys a piece.
        while (Ground().ProgressLeft > 1)
            Ground().NearestLeftToPosition(Vector3.Zero)!.DamageReceive(10_000);

        visit.Restart(TimeSpan.Zero);
        visit.Run.Run(2);
        Assert.Equal((16, false), (Ground().GetPercentage, work.Zone.IsRunning));

        Ground().NearestLeftToPosition(Vector3.Zero)!.DamageReceive(10_000);
        Assert.True(work.Zone.IsRunning);
        visit.Run.Until(() => Task(visit) is StartRaidTask);

        // What the rubble dropped has to arrive first.
        visit.Run.Run(3);
        visit.SetWallet(("wood", work.PriceOf("wood")), ("iron", work.PriceOf("iron")));
        work.Enter();
        visit.Press(work.Shown("First")!.GetInChildren<FixButton>()!.Object);
        visit.Restart(TimeSpan.Zero);
        visit.Run.Run(4);
        // The wood was paid before the restart and must not be asked for again, and paying alone
        // must not end the raid task.
        Assert.Equal((0, true, true), (visit.Wallet("wood"), Task(visit) is StartRaidTask, work.Zone.IsRunning));

        visit.Run.Give("battery", 1);
        visit.Run.Give("people", 2);
        visit.Run.Until(() => Task(visit) is BuildShelterTask);

        // What the player spends elsewhere is missing again.
        var needs = GameRun.Hear<TaskEvents.OnResourceInf>();
        visit.SetWallet(("iron", work.PriceOf("iron") - 20));
        visit.Run.Run(3);
        // Wood is 0 because it has been paid. Iron is 20 short of its price, and the new wallet
        // holds neither the battery nor the people given before.
        Assert.Equal([("wood", 0), ("iron", 20), ("battery", 1), ("people", 2)], needs[^1].Resources.Select(need => (need.Data.Name, need.Capacity)));
    }

    [Fact]
    public void The_offer_that_comes_with_the_next_task_waits_until_the_house_has_risen()
    {
        using var visit = new StationVisit(task: 23, scene: "FirstLevel");
        // Saves the six pieces with the IDs 601 to 606 as used up and the building time as over.
        // The restart then makes the scene read both, so the house is ready to claim.
        Enumerable.Range(601, 6).ToList().ForEach(id => LootablesSaveHandler.Save(new LootablesSaveData((uint)id, 0)));
        ShelterSaveHandler.CompleteBuilding();
        visit.Restart(TimeSpan.Zero);
        visit.Run.Run(2);
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { NoAdsAsOfferShowAfterLevel = 24 };
        var work = TimedWork.Of("shelter", visit);
        work.Enter();

        visit.Press(work.ClaimButton);
        visit.Run.Until(() => visit.World.Objects.Find<NoAdsProposeController>() is not null);
        // Checked with no further step after the offer appears, since a later look would also pass
        // if the offer had come too early.
        Assert.NotNull(StationVisit.Shown(visit.Run.Get<ShelterController>().Object, "Chimney"));
    }

    [Fact]
    public void The_card_asks_for_nothing_more_while_the_house_is_being_built()
    {
        using var visit = new StationVisit(task: 23, scene: "FirstLevel");

        // In a saved game whose house took less than it does now, the payments don't cover the price.
        ShelterSaveHandler.SaveTime(TimeSpan.FromMinutes(1));
        visit.Restart(TimeSpan.Zero);
        var needs = GameRun.Hear<TaskEvents.OnResourceInf>();
        visit.Run.Run(2);

        Assert.DoesNotContain(needs[^1].Resources, need => need.Capacity > 0);
    }

    [Fact]
    public void The_signal_fire_takes_its_whole_price_and_the_landing_outlasts_a_kill()
    {
        using var visit = new StationVisit(task: 43, scene: "FirstLevel");
        SceneObject? Shown(string name) => StationVisit.Shown(visit.Run.Find<ShelterHelicopter>().Object, name);
        // Kept now, because the mark is gone once the fire has been lit.
        var mark = Shown("Fire mark")!.Transform.Position;

        // One unit short, nothing may be taken; with 120, all of it goes. The double press makes
        // sure that a second tap changes neither result.
        foreach (var (wood, left) in ((int, int)[])[(119, 119), (120, 0)])
        {
            Assert.Equal((null, true), (Shown("Helicopter"), visit.Run.Find<MotorbikeController>().IsRunning));
            // Stepping away first makes the return to the mark a new arrival, with the new wallet.
            visit.GoTo(mark + new Vector3(3, 0, 0));
            visit.SetWallet(("wood", wood));
            visit.GoTo(mark);
            visit.Press(Shown("Light"), times: 2);
            Assert.Equal(left, visit.Wallet("wood"));
        }

        Assert.Null(Shown("Helicopter"));

        // Whoever watches the landing can't be hurt.
        var (survivor, blows) = (visit.Run.Get<CharacterController>(), GameRun.Hear<CharacterEvents.OnDamaged>());
        // This blow falls before the helicopter shows and must not be heard. The same blow after
        // the landing must be, which proves that the protection ends.
        survivor.ApplyDamage(10, isCharacter: false);
        visit.Run.Until(() => Shown("Helicopter") is not null && Task(visit) is SohaWardrobeLeaveTask);
        Assert.Empty(blows);
        survivor.ApplyDamage(10, isCharacter: false);
        Assert.Single(blows);

        // The kill comes right after the landing, so the landing must already be in the files by
        // then.
        visit.Restart(TimeSpan.Zero, isKilled: true);
        visit.Run.Run(2);
        Assert.Null(Shown("Fire mark"));
        Assert.All((string[])["Helicopter", "Waiting Soha", "Boarding"], name => Assert.NotNull(Shown(name)));
        Assert.Null(visit.World.Objects.Find<MotorbikeController>());
        Assert.Null(visit.World.Objects.Find<VaccineController>());
        Assert.Null(visit.World.Objects.Find<NPCSetter>());
    }

    [Fact]
    public void The_roof_of_the_motel_turns_round_in_the_middle_of_a_fade_and_is_solid_only_after_a_whole_one()
    {
        using var visit = new StationVisit(task: 42, scene: "FirstLevel");
        var motel = visit.Run.Find<BuildingController>();
        var (roof, model) = (motel.Object.Find("Roof")!.Get<ModelRenderer>()!, motel.Get<FadeBuildingView>()!.Model);
        // Works while the roof has exactly one material. After the whole fade the count is 0 and
        // Single would throw, so the last check reads the count instead.
        float Alpha() => roof.Materials.Single().BaseColor.A;

        visit.GoTo(motel.Transform.Position + new Vector3(-1.5f, 0, -1.5f));
        Assert.Equal((0, false), (Alpha(), roof.CastsShadow));

        // The events are called on the model directly, which turns the fade round at a chosen time
        // without walking.
        model.CallCharacterExitEvent();
        visit.Run.Run(0.1f);
        var partial = Alpha();
        model.CallCharacterEnterEvent();
        visit.Run.Step();
        // One step after turning back, the roof must be no more solid than before but still
        // visible. A jump to either end of the fade would leave this range.
        Assert.InRange(Alpha(), 0.1f, partial);
        visit.Run.Run(1);
        Assert.Equal(0, Alpha());

        visit.Leave();
        Assert.Equal((0, true), (roof.Materials.Count, roof.CastsShadow));
    }

    private static BaseTask? Task(StationVisit visit) => visit.Run.Get<TaskController>().CurrentTask;
}
