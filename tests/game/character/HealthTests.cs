/*
 * Follows the character's health through hits, death, recovery and restarts. The constructor gives
 * him fixed attributes, and the tests then hurt him with ApplyDamage, let time pass and raise
 * restart or wave events. What happened is read from the model's own events, from the game's event
 * bus and from his state. Most expected numbers follow from 100 health and a recovery of 5 each
 * second.
 */
using System.Numerics;
using Engine;
using Game.Config;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Character;

public sealed class HealthTests : IDisposable
{
    private readonly Yard _yard = new();

    public HealthTests()
    {
        // These tests count with a man of their own, however strong he is in the game.
        GameConfig.Instance.Character.Attributes = new(Health: 100, RecoveryValue: 5, DelayPerRecovery: 1, EnemyHountingMaxCount: 3);
        // The model was built before the attributes were replaced, so its health has to be filled
        // again to stand at 100.
        Model.ResetHealth();
    }

    private CharacterModel Model => _yard.Model;

    [Fact]
    public void He_dies_once_and_only_the_bus_hears_of_later_hits()
    {
        var heard = new List<string>();
        Model.OnDamaged += (health, maxHealth) => heard.Add($"{health} of {maxHealth}");
        Model.OnDamageVisualize += damage => heard.Add($"-{damage}");
        Model.OnHealthOver += () => heard.Add("dead");
        var bus = GameRun.Hear<CharacterEvents.OnDamaged>();

        // The blow of 0 is reported like the others, and that of 500 leaves health at 0 but is
        // shown in full. The last blow meets a dead man: the model stays silent, and only the bus
        // counts it as the fourth.
        foreach (var damage in new[] { 30, 0, 500, 10 })
            _yard.Character.ApplyDamage(damage, isCharacter: false);

        Assert.Equal(["70 of 100", "-30", "70 of 100", "-0", "0 of 100", "-500", "dead"], heard);
        Assert.Equal(4, bus.Count);
    }

    [Fact]
    public void A_restart_calls_off_the_hunters_and_only_a_dead_man_has_to_get_up()
    {
        var hunter = _yard.PutEnemy(new Vector3(0, 0, 40));
        var wakings = 0;
        Model.OnRestore += () => wakings++;

        // The same hunter is added three times and fills all three places, so places are counted
        // and not different enemies. One removal leaves two, which is why the restart releases him
        // twice.
        for (var i = 0; i < GameConfig.Instance.Character.Attributes.EnemyHountingMaxCount; i++)
            _yard.Character.AddHauntingEnemies(hunter);

        Assert.True(_yard.Character.IsHauntingEnemiesMax);
        _yard.Character.RemoveHauntingEnemies(hunter);
        Assert.False(_yard.Character.IsHauntingEnemiesMax);

        _yard.Character.ApplyDamage(40, isCharacter: false);
        GameRun.Raise(new LevelEvents.OnRestart(false));
        Assert.Equal((100, 0, 2), (Model.CurrentHealth, wakings, hunter.Diary.Count(entry => entry == "released")));

        _yard.Character.ApplyDamage(100, isCharacter: false);
        GameRun.Raise(new LevelEvents.OnRestart(false));
        // Still two releases, since the first restart emptied the list. Only this restart, which
        // finds him dead, wakes him.
        Assert.Equal((100, 1, 2), (Model.CurrentHealth, wakings, hunter.Diary.Count(entry => entry == "released")));
        Assert.Equal("AttackExit", _yard.State);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(100)]
    public void After_a_restart_his_bar_drops_from_full_again(int damage)
    {
        _yard.Character.ApplyDamage(damage, isCharacter: false);
        _yard.Run.Run(seconds: 1);
        GameRun.Raise(new LevelEvents.OnRestart(true));

        // The bar glides towards 0.9. One frame after the blow it must lie between there and full,
        // which it wouldn't if it still started from the low level before the restart.
        _yard.Character.ApplyDamage(10, isCharacter: false);
        _yard.Run.Step();
        Assert.InRange(_yard.Character.Object.Find("Health bar/Health")!.Get<Image>()!.Fill, 0.9f, 1);
    }

    [Fact]
    public void Perks_do_not_raise_the_dead()
    {
        _yard.Character.ApplyDamage(100, isCharacter: false);
        // Filling up health has no effect on a dead man; only the restart below gets him up.
        Model.ResetHealth();
        Assert.Equal(0, Model.CurrentHealth);

        GameRun.Raise(new LevelEvents.OnRestart(true));
        _yard.Run.Run(seconds: 0.6f);
        Assert.Equal("Motion", _yard.State);
    }

    [Fact]
    public void Who_is_revived_in_time_has_not_lost()
    {
        var defeats = GameRun.Hear<CharacterEvents.OnCharacterHealthOver>();
        _yard.Character.ApplyDamage(100, isCharacter: false);
        _yard.Run.Run(seconds: 0.5f);
        GameRun.Raise(new LevelEvents.OnRestart(true));
        // Together with the 0.5 s before the restart this is longer than the delay, so a defeat
        // that wasn't called off would have been heard. The delay itself must be longer than 0.5
        // s.
        _yard.Run.Run(GameConfig.Instance.General.DeadDelay);
        Assert.Empty(defeats);

        _yard.Character.ApplyDamage(100, isCharacter: false);
        _yard.Run.Run(GameConfig.Instance.General.DeadDelay + 0.1f);
        Assert.Single(defeats);
    }

    [Fact]
    public void A_dead_man_obeys_nobody_and_wakes_standing_still()
    {
        _yard.Push(Vector3.UnitZ, 0.3f);
        _yard.Character.ApplyDamage(100, isCharacter: false);
        var place = _yard.Character.GetPosition();
        // Each of these calls would move him or change his state if he lived.
        _yard.Push(Vector3.UnitZ, 0.3f);
        _yard.Character.CharacterInputOver();
        _yard.Character.WeaponEventStart();
        _yard.Character.WeaponEventOver();
        Assert.Equal("Dead", _yard.State);
        Assert.True(Vector3.Distance(place, _yard.Character.GetPosition()) < 0.1f);

        GameRun.Raise(new LevelEvents.OnRestart(false));
        // The push from before his death must not carry on after it.
        Assert.False(Model.IsMotion);
    }

    /// <summary>
    /// Each step gives 5 times the boost, rounded to even: 7.5 becomes 8, so 80 goes to 88 and 96,
    /// and 2.5 becomes 2, so 80 goes to 82 and 84. A boost of 0 stands for none.
    /// </summary>
    [Theory]
    [InlineData(0, 85, 90)]
    [InlineData(1.5f, 88, 96)]
    [InlineData(0.5f, 82, 84)]
    public void He_recovers_step_by_step(float boost, int afterOne, int afterTwo)
    {
        if (boost > 0)
            Model.BoostHandler.Add(new RecoveryBoost(boost));

        _yard.Character.ApplyDamage(20, isCharacter: false);
        _yard.Run.Run(seconds: 1.05f);
        Assert.Equal(afterOne, Model.CurrentHealth);
        _yard.Run.Run(seconds: 1);
        Assert.Equal(afterTwo, Model.CurrentHealth);
        // Even at 2 a second, eleven steps from 80 would reach 102, so this also shows that health
        // stops at 100.
        _yard.Run.Run(seconds: 9);
        Assert.Equal(100, Model.CurrentHealth);
    }

    [Fact]
    public void Nobody_rests_while_a_wave_attacks()
    {
        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        _yard.Character.ApplyDamage(20, isCharacter: false);
        // A boost activated during the wave must not start the recovery either.
        _yard.Character.ActivatedBoost();
        _yard.Run.Run(seconds: 2);
        Assert.Equal(80, Model.CurrentHealth);

        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        // Just one step of 5 follows: the seconds of the wave aren't made up for.
        _yard.Run.Run(seconds: 1.05f);
        Assert.Equal(85, Model.CurrentHealth);
    }

    public void Dispose() => _yard.Dispose();
}
