/*
 * Checks how standing on a site's mark turns resources into payment: units leave the wallet,
 * travel through the air and land in the site's saved record, and the choice of turrets opens once
 * nothing is owed. The tests move the character and advance the game through a Builder, then
 * compare the wallet, the counters at the site and the record. Because these change at different
 * times, the order of giving, stepping and running decides what a check may expect.
 */
using System.Numerics;
using Game.Core;
using Game.Entity;
using Game.Events;
using SaveLoadSystem;
using Tests.Core;
using Tests.Progression;

namespace Tests.Base;

/// <summary>At site 2, which costs wood and iron.</summary>
public sealed class PayingTests : IDisposable
{
    private readonly Builder _player = new(site: 2);

    private int Wood => _player.Site.Data.Resources[0].Capacity;

    private int Iron => _player.Site.Data.Resources[1].Capacity;

    private string Counters => Builder.TextOf(_player.Site.Object.GetInChildren<BuyZoneController>()!);

    /// <summary>
    /// Needs a record, and there is none before the first stop on the mark, so reading this earlier
    /// throws.
    /// </summary>
    private int[] Owed => [.. _player.Record!.LeftedResources.Select(left => left.Count)];

    [Fact]
    public void Running_across_the_mark_costs_nothing_and_stopping_on_it_pays()
    {
        _player.Give("wood", 5);
        // He starts 3 units short of the mark and runs to 2 beyond it, so he crosses it without a
        // stop.
        _player.StandAt(_player.Mark - (Vector3.UnitX * 3));

        Walk(Vector3.UnitX, until: () => _player.Character.GetPosition().X > _player.Mark.X + 2);
        Assert.Equal((5, null), (_player.Owns("wood"), _player.Phase));

        Walk(-Vector3.UnitX, until: () => _player.Character.GetPosition().X < _player.Mark.X);
        _player.Run.Run(seconds: 3);
        Assert.Equal((0, $"{Wood - 5} {Iron}"), (_player.Owns("wood"), Counters));
        Assert.Equal([Wood - 5, Iron], Owed);
    }

    [Fact]
    public void What_arrives_while_he_stands_on_the_mark_is_paid_as_well()
    {
        _player.StepOn();
        _player.Run.Run(seconds: 1);
        _player.Give("wood", 4);
        _player.Run.Run(seconds: 2);
        _player.Give("wood", 3);
        _player.Run.Run(seconds: 2);
        Assert.Equal((0, $"{Wood - 7} {Iron}"), (_player.Owns("wood"), Counters));
    }

    [Fact]
    public void Resources_leave_side_by_side_and_those_in_the_air_still_count_when_the_player_goes()
    {
        _player.Give("wood", 100);
        _player.Give("iron", 100);
        _player.StepOn();
        _player.StepOff();
        // StepOn and StepOff run 0.1 seconds apiece: long enough for units to leave the wallet,
        // too short for them to land, so the counters still show the full price.
        var taken = 100 - _player.Owns("wood");
        Assert.Equal((true, 100 - taken, $"{Wood} {Iron}"), (taken > 0, _player.Owns("iron"), Counters));

        var unpaid = new TaskEvents.Progression.OnTurretProgressionCheck(_player.Site.Data);
        GameRun.Raise(unpaid);
        Assert.Equal([Wood, Iron], unpaid.ResourcesLeft.Select(left => left.Capacity));

        _player.Run.Run(seconds: 3);
        Assert.Equal(100 - taken, _player.Owns("wood"));
        Assert.Equal([Wood - taken, Iron - taken], Owed);

        _player.StepOn();
        _player.Run.Until(() => _player.IsChoosing);
        Assert.Equal((100 - Wood, 100 - Iron), (_player.Owns("wood"), _player.Owns("iron")));
    }

    /// <summary>The player has to stand still meanwhile.</summary>
    [Fact]
    public void A_price_is_taken_at_forty_units_a_second_also_on_a_slow_computer()
    {
        _player.ID = 6;
        _player.Give(_player.Site.Data.Resources);
        _player.StepOn();
        var start = _player.Run.World.Time.Now;

        _player.Run.UntilLater(() => _player.Owns("iron") == 0);
        // The clock is read after StepOn has run 0.1 seconds, so units taken in that time raise
        // the measured rate. For example, 60 units at 40 a second need 1.5 seconds, of which 1.4
        // are measured, and that gives about 43.
        Assert.InRange(_player.Site.Data.Resources[0].Capacity / (_player.Run.World.Time.Now - start), 38, 47);
    }

    [Fact]
    public void A_perk_lowers_the_price_until_the_first_stop_has_fixed_it()
    {
        _player.Run.SetBonus("cheaper_turret_build_price", 50);
        var perks = _player.Run.Grant("cheaper_turret_build_price");
        var half = $"{Wood / 2} {Iron / 2}";
        Assert.Equal(half, Counters);

        _player.StepOn();
        // Emptying the saved levels takes the perk away, but the stop has already created a record
        // in the Paying phase, and the halved price stays.
        _player.Run.Saved.CharacterLevelSaveData = new();
        perks.ReInitializePerkBonuses();
        Assert.Equal((half, TurretProgressType.Paying), (Counters, _player.Phase));
    }

    [Fact]
    public void A_wave_stops_the_paying_and_the_last_unit_that_lands_in_it_opens_the_choice_only_afterwards()
    {
        _player.Give(_player.Site.Data.Resources);
        _player.StepOn();
        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        var wood = _player.Owns("wood");
        _player.Run.Run(seconds: 2);
        Assert.Equal((wood, ""), (_player.Owns("wood"), Counters));

        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        _player.Run.Until(() => _player.Owns("wood") == 0);
        // The wallet is out of wood before the last units land, so this start catches them in the
        // air.
        GameRun.Raise(new UIEvents.OnStartButton());
        _player.Run.Run(seconds: 3);
        Assert.Equal([0, 0], Owed);
        Assert.False(_player.IsChoosing);

        _player.StepOff();
        _player.Run.Get<LevelSMController>().SetState(LevelType.Process);
        _player.Run.Run(seconds: 1);
        Assert.Equal("READY TO BUILD", Counters);

        _player.StepOn();
        Assert.True(_player.IsChoosing);
    }

    public void Dispose() => _player.Dispose();

    private void Walk(Vector3 direction, Func<bool> until)
    {
        // The condition also feeds the input, so he keeps moving while Until waits. Input is given
        // even on the check that succeeds, hence the explicit end afterwards.
        _player.Run.Until(() =>
        {
            _player.Character.CharacterInput(direction, 1);
            return until();
        });

        _player.Character.CharacterInputOver();
    }
}
