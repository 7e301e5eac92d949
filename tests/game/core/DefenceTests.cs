/*
 * Plays the defence of the first level from the start button to victory, defeat or revival. The
 * tests raise bus events in place of the interface, the character and the motorbike, and
 * FakeEnemies gives them enemies that they can kill at will. _ends and _offers listen from
 * construction on and collect finished defences and offers to the loser. KillAll and WaitForAll
 * carry a wave forward in game time; results are then read from the save handlers, the event lists
 * and the scene.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.UI;
using SaveLoadSystem;

namespace Tests.Core;

public sealed class DefenceTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel();
    private readonly FakeEnemies _enemies;
    private readonly List<WaveEvents.OnLevelDefenceExit> _ends = GameRun.Hear<WaveEvents.OnLevelDefenceExit>();
    private readonly List<LevelEvents.OnLoseEnter> _offers = GameRun.Hear<LevelEvents.OnLoseEnter>();

    /// <summary>The headline of the lose screen.</summary>
    private string Cause => _run.Get<LoseUIController>().Object.GetInChildren<Label>()!.Text;

    public DefenceTests()
    {
        _enemies = new FakeEnemies(_run);

        // Its waves don't open with a look at the motorbike.
        TerritorySaveHandler.Save(1, 0);
    }

    [Fact]
    public void A_wave_is_won_when_all_its_own_enemies_are_dead()
    {
        var messages = GameRun.Hear<UIEvents.OnWaveCompletedMessageShow>();
        var progress = GameRun.Hear<WaveEvents.OnWaveProgressUpdate>();
        var wood = _run.Resource("wood");
        // Wood gained before the wave must stay out of its reward message, which counts 3 + 4 = 7
        // and not 107.
        ResourcesSaveHandler.AddResource(wood, 100);

        GameRun.Raise(new UIEvents.OnStartButton());
        // This enemy doesn't belong to the wave, so its death must not move the progress.
        new FakeEnemy().Kill();
        Assert.Empty(progress);

        ResourcesSaveHandler.AddResource(wood, 3);
        ResourcesSaveHandler.AddResource(wood, 4);
        KillAll();

        Assert.Equal(Wave(1, 0).GeneralWaveCapacity, progress.Count);
        Assert.Equal(7, Assert.Single(messages).Resources);
        Assert.Equal((1, 1), (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex));
        // The log counts from one: territory index 1 and wave index 0 become "territory 2 wave 1".
        Assert.Contains(_run.Events, line => line.StartsWith("complete_wave") && line.EndsWith("territory 2 wave 1"));
    }

    [Fact]
    public void The_next_wave_comes_in_its_own_time_however_soon_it_begins()
    {
        GameRun.Raise(new UIEvents.OnStartButton());

        // The last one falls as soon as it is here.
        _run.UntilLater(() =>
        {
            // ToList takes a copy first, so that the kills can't disturb the sequence while it is
            // being walked.
            _enemies.Living.Where(enemy => enemy.IsActivateAndEnabled()).ToList().ForEach(enemy => enemy.Kill());
            return _ends.Count > 0;
        });

        GameRun.Raise(new UIEvents.OnStartButton());
        _run.Run(seconds: 10);

        Assert.True(Wave(1, 1).TryGetWaveAt(0, out var first));
        // Ten seconds in, just the first batch of the second wave may stand here. More would mean
        // that spawning left over from the quickly won first wave had run on into this one.
        Assert.Equal(first.EnemyBundle!.Sum(bundle => bundle.Count), _enemies.Living.Count());
    }

    [Fact]
    public void The_last_wave_frees_the_territory_and_the_last_territory_ends_the_attacks()
    {
        var tiles = GameRun.Hear<TerritoryEvents.OnTilePositioning>();
        // Wave index 2 is the last of its territory, so winning it moves the save to the next
        // territory at wave 0.
        TerritorySaveHandler.Save(1, 2);
        GameRun.Raise(new UIEvents.OnStartButton());
        KillAll();
        Assert.Equal((2, 0), (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex));
        Assert.Equal(Territory(2).StartWaveTile.Position, Assert.Single(tiles).Position);

        TerritorySaveHandler.Save(2, 2);
        GameRun.Raise(new UIEvents.OnStartButton());
        KillAll();
        Assert.Equal(3, TerritorySaveHandler.TerritoryIndex);

        // Index 3 lies past the last territory. The start button must still work there, and a
        // death is logged as one while looting, not while defending.
        GameRun.Raise(new UIEvents.OnStartButton());
        GameRun.Raise(new CharacterEvents.OnCharacterHealthOver());
        Assert.Contains(_run.Events, line => line.EndsWith("loot death"));
        Assert.Empty(_run.Errors);
    }

    [Fact]
    public void Nothing_of_a_victory_is_saved_without_the_rest()
    {
        var disk = new DataFolder();
        // Copies the files in the middle of the victory event, just after wood was given. The copy
        // must hold neither the new wave index nor the wood, since a save with one part of the
        // victory and not the rest would be inconsistent.
        EventHolder<WaveEvents.OnLevelDefenceExit>.AddListener(_ =>
        {
            _run.Give("wood", 1);
            disk = _run.CopyFiles();
        });

        GameRun.Raise(new UIEvents.OnStartButton());
        KillAll();

        var saved = RecordReader.ReadAll<SaveData>(disk.ReadBytes("/Save.dat")!);
        Assert.Equal((0, 0), (saved.Territory.WaveIndex, saved.Resources.SaveResources.Count));
    }

    [Theory]
    [InlineData(AdvertAnswer.Granted, true)]
    [InlineData(AdvertAnswer.Refused, false)]
    [InlineData(AdvertAnswer.Unavailable, false)]
    public void An_advert_revives_the_player_in_the_middle_of_the_wave(AdvertAnswer answer, bool isRevived)
    {
        var restarts = GameRun.Hear<LevelEvents.OnRestart>();
        // The answer has to be set before the revival is asked for, because that request shows the
        // advert.
        LocalAdNetwork.Answer = answer;
        GameRun.Raise(new UIEvents.OnStartButton());
        _run.Run(seconds: 1);
        _enemies.All[0].Kill();

        GameRun.Raise(new CharacterEvents.OnCharacterHealthOver());
        Assert.Equal(0, _run.World.Time.Scale);
        Assert.Single(_offers);

        GameRun.Raise(new UIEvents.OnReviev());
        _run.Run(seconds: 4);
        // The pattern matches a list of exactly one restart that is marked as a revival.
        Assert.Equal(isRevived, restarts is [{ IsReviev: true }]);
        Assert.Equal((isRevived ? 1 : 0, isRevived), (_run.World.Time.Scale, _run.Get<UISMController>().IsInGame));
        Assert.Empty(_ends);

        if (!isRevived)
            return;

        KillAll();
        Assert.Single(_ends);
        // The enemy killed before the death counts too, so the revival carried on the same wave
        // and didn't begin a new one.
        Assert.Equal(Wave(1, 0).GeneralWaveCapacity, _enemies.All.Count(enemy => enemy.IsDead));
    }

    [Fact]
    public void A_wave_takes_its_listeners_along()
    {
        // Counted after the constructor, so the lists that the test class itself registered are in
        // both numbers and cancel out.
        var before = Leaks.BusListeners();

        GameRun.Raise(new UIEvents.OnStartButton());
        KillAll();
        _run.Run(seconds: 10);

        Assert.Equal(before, Leaks.BusListeners());
    }

    [Fact]
    public void A_lost_wave_can_be_tried_again()
    {
        var restarts = GameRun.Hear<LevelEvents.OnRestart>();
        GameRun.Raise(new UIEvents.OnStartButton());
        _run.Run(seconds: 1);
        GameRun.Raise(new CharacterEvents.OnCharacterHealthOver());
        Assert.Equal("You were knocked out", Cause);

        GameRun.Raise(new UIEvents.OnRestart());
        // The motorbike is lost while the restart is under way. The single offer below is the one
        // for the knock-out, so this loss must not add a second.
        GameRun.Raise(new WaveEvents.OnMotoDestroyed());
        _run.Until(() => restarts.Count > 0);
        _run.Run(seconds: 3);

        Assert.False(restarts[0].IsReviev);
        Assert.Equal(5, _enemies.Living.Count());
        Assert.Single(_offers);
        Assert.Equal((1, 0), (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex));

        GameRun.Raise(new UIEvents.OnStartButton());
        KillAll();
        Assert.Equal(1, TerritorySaveHandler.WaveIndex);
    }

    [Fact]
    public void The_player_is_asked_after_the_motorbike_has_blown_up()
    {
        GameRun.Raise(new UIEvents.OnStartButton());
        _run.Get<MotorbikeController>().ApplyDamage(int.MaxValue, isCharacter: false);
        _run.Run(seconds: 1);
        // The loss is known at once, but the offer must wait until more than a second has passed.
        Assert.Empty(_offers);

        _run.Until(() => _offers.Count > 0);
        Assert.Equal((0, "The yard has fallen"), (_run.World.Time.Scale, Cause));
    }

    [Fact]
    public void A_revival_gives_control_back_even_if_the_motorbike_fell_during_the_opening_flight()
    {
        // Goes back to territory 0, whose waves do open with the flight to the motorbike, so that
        // its loss falls within that flight.
        TerritorySaveHandler.Save(0, 0);
        var activations = GameRun.Hear<InputEvents.OnActivateInput>();
        GameRun.Raise(new UIEvents.OnStartButton());
        GameRun.Raise(new WaveEvents.OnMotoDestroyed());
        _run.Until(() => _offers.Count > 0);

        GameRun.Raise(new UIEvents.OnReviev());
        _run.Run(seconds: 6);

        Assert.NotEmpty(activations);
    }

    [Fact]
    public void Nobody_asks_about_a_motorbike_whose_wave_is_won()
    {
        GameRun.Raise(new UIEvents.OnStartButton());
        // With the whole wave already here, KillAll can win before the offer for the lost
        // motorbike is due. The ten seconds afterwards give a late offer time to show itself.
        WaitForAll();
        GameRun.Raise(new WaveEvents.OnMotoDestroyed());
        KillAll();

        _run.Run(seconds: 10);

        Assert.Empty(_offers);
        Assert.True(_run.Get<CameraSMController>().IsCameraFree);
    }

    [Fact]
    public void A_player_who_dies_with_the_last_enemy_is_asked_first()
    {
        GameRun.Raise(new UIEvents.OnStartButton());
        WaitForAll();
        GameRun.Raise(new CharacterEvents.OnCharacterHealthOver());
        _enemies.Living.ToList().ForEach(enemy => enemy.Kill());
        // The player died first, so the victory is held back. It comes through once he is revived,
        // as the single end below shows.
        Assert.Empty(_ends);

        GameRun.Raise(new UIEvents.OnReviev());
        _run.Run(seconds: 4);

        Assert.Single(_ends);
        Assert.Equal((1, 1), (TerritorySaveHandler.WaveIndex, _run.World.Time.Scale));
    }

    [Fact]
    public void The_first_territory_shows_what_is_to_be_defended()
    {
        TerritorySaveHandler.Save(0, 0);
        GameRun.Raise(new UIEvents.OnStartButton());
        // Listens from after the start button, so that the wait below can end only on input given
        // back later.
        var returned = GameRun.Hear<InputEvents.OnActivateInput>();

        _run.Until(() => returned.Count > 0);

        Assert.False(_run.Get<CameraSMController>().IsCameraFree);
        GameRun.Raise(new CameraEvents.OnFollowingCamera());
        Assert.False(_run.Get<CameraSMController>().IsCameraFree);
    }

    /// <summary>
    /// An enemy joins a group if it is at most 3 from one of its members: in 0, 2.5, 5 the last is
    /// near the second, and the centre is 2.5. Order matters: in 0, 5, 2.5 the 5 starts its own
    /// group, then 2.5 joins the first, giving 1.25 and 5. An empty list still has to be reported.
    /// </summary>
    [Theory]
    [InlineData(new float[] { 0, 2.5f, 5 }, new[] { 2.5f })]
    [InlineData(new float[] { 0, 5, 2.5f }, new[] { 1.25f, 5 })]
    [InlineData(new float[] { 0, 3 }, new[] { 1.5f })]
    [InlineData(new[] { 0, 3.01f }, new[] { 0, 3.01f })]
    [InlineData(new float[] { }, new float[] { })]
    public void Enemies_that_stand_together_are_one_group(float[] places, float[] centres)
    {
        var reports = GameRun.Hear<WaveEvents.OnEnemyGroupDeterminated>();
        List<IWaveSpawner> spawned = [.. places.Select(place => new FakeEnemy { Position = new Vector3(place, 0, 0) })];
        spawned.ForEach(enemy => enemy.Activate());

        new EnemyGroups().Report(spawned);

        Assert.Equal(centres, reports[0].GroupPositions.Select(position => position.X));
    }

    public void Dispose() => _run.Dispose();

    private Territory Territory(int index)
    {
        // An index without a territory fails the test here, not later on a missing value.
        Assert.True(_run.Get<TerritoryContainer>().TryGetTerritoryBy(index, out var territory));
        return territory;
    }

    private WaveSequenceData Wave(int territory, int wave) => Territory(territory).GetEnemyWaveBy(wave).LevelData;

    /// <summary>Only so many come at once, so some have to fall before the last ones are here.</summary>
    private void WaitForAll() => _run.UntilLater(() =>
    {
        // All keeps the dead as well, so its count is the number that have come so far. Checking
        // before killing leaves the last arrivals alive for the caller.
        if (_enemies.All.Count == Wave(1, 0).GeneralWaveCapacity)
            return true;

        _enemies.Living.ToList().ForEach(enemy => enemy.Kill());
        return false;
    });

    /// <summary>Kills all enemies of the wave, also those that are still to come.</summary>
    private void KillAll()
    {
        // Without this an earlier victory would end the wait at once. It also means that
        // afterwards _ends holds just what came during this call.
        _ends.Clear();

        _run.UntilLater(() =>
        {
            foreach (var enemy in _enemies.Living.ToList())
                enemy.Kill();

            return _ends.Count > 0;
        });
    }
}
