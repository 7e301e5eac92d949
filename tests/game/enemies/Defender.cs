using System.Numerics;
using Engine;
using Game;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Enemies;

/// <summary>Plays the first level as people do: he goes to where the enemies are, shoots, and backs away from them.</summary>
public sealed class Defender : IDisposable
{
    private const float ShortestDistance = 3.5f;
    private const float LongestDistance = 5.5f;

    private readonly List<WaveEvents.OnLevelDefenceExit> _ends;
    private readonly List<ZombieController> _enemies = [];
    private readonly CharacterController _character;

    public Defender(DataFolder? files = null, int seed = 1)
    {
        Run = GameRun.InFirstLevel(files, seed, task: 4);
        _ends = GameRun.Hear<WaveEvents.OnLevelDefenceExit>();
        _character = Run.Get<CharacterController>();
    }

    public GameRun Run { get; }

    public Vector3 Position => _character.GetPosition();

    /// <summary>Breaks the crates in front of the motorbike, and waits until it is home.</summary>
    public void FreeMotorbike()
    {
        var lootables = new List<LootableController>();
        Run.World.Objects.FindAll(lootables);

        foreach (var crate in lootables.Where(lootable => lootable.GetID() is 115 or 116))
            crate.DamageReceive(100);

        Run.Run(seconds: 5);
    }

    /// <summary>Pays for the north gate and has it repaired, which the motorbike's second leg waits for.</summary>
    public void MendNorthGate()
    {
        var gate = Run.World.Objects.Find<ProgressionRepairableView>()!.Model;

        foreach (var price in gate.RepairableData.Resources)
        {
            ResourcesSaveHandler.AddResource(price.Data, price.Capacity);
            gate.CallPaymentEvent(price.Data, default);
        }

        gate.CallRepairEvent();
        Run.Run(seconds: 1);
    }

    public void ImproveGun(int times)
    {
        for (var i = 0; i < times; i++)
            GameRun.Raise(new UpgradeWeaponEvents.OnClaimUpgrade());
    }

    /// <summary>Makes up for the turrets that late waves are made for, until the game is quit: his shots hurt more, and nothing falls.</summary>
    public void FightForTurrets()
    {
        _character.GetBoost.Add(new DamageBoost(4));
        var (survivor, motorbike) = (_character.Get<StateSwitcherCharacterView>()!.Model, Run.Find<MotionMotorbikeView>().Model);
        survivor.OnDamaged += (_, _) => survivor.ResetHealth();
        motorbike.OnDamaged += motorbike.ResetHealth;
    }

    /// <summary>Has to know the way: he doesn't go round anything.</summary>
    public void WalkTo(Vector3 place)
    {
        Do(() => Go(place - Position), () => Vector3.Distance(place, Position.Flat()) < 0.5f, atMost: 30);
        _character.CharacterInputOver();
    }

    public void FightUntil(Func<bool> isDone) => Do(Fight, isDone, atMost: 60);

    /// <summary>Sounds the horn, and fights until the wave is over.</summary>
    public void WinWave()
    {
        var before = (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex);
        _ends.Clear();
        GameRun.Raise(new UIEvents.OnStartButton());
        Do(Fight, () => _ends.Count > 0, atMost: 400);
        Assert.NotEqual(before, (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex));
    }

    public void Dispose() => Run.Dispose();

    private void Do(Action act, Func<bool> isDone, float atMost)
    {
        for (var frames = atMost / TestWorld.Frame; !isDone(); act(), Run.Step())
            Assert.True(--frames > 0, $"He has tried for {atMost} seconds. {Describe()}");
    }

    /// <summary>One frame's decision.</summary>
    public void Fight()
    {
        if (FindNearest() is not { } enemy)
            return;

        var towards = (enemy.GetPosition() - Position).Flat();

        if (towards.Length() > LongestDistance)
            Go(towards);
        else if (towards.Length() < ShortestDistance)
            Go(-towards - (Position.Flat() * 0.3f));
        else
            _character.CharacterInputOver();
    }

    public void Go(Vector3 direction) => _character.CharacterInput(direction.Flat().Direction(), 1);

    /// <summary>Of those in the yard. Whoever guards the regions around it is left in peace.</summary>
    private ZombieController? FindNearest()
    {
        _enemies.Clear();
        Run.World.Objects.FindAll(_enemies);
        _enemies.RemoveAll(enemy => enemy.Object.Layer != Run.World.Layers["Enemy"] || enemy.GetPosition() is not { X: > -18 and < 18, Z: > -14 and < 16 });
        return _enemies.MinBy(enemy => Vector3.Distance(enemy.GetPosition(), Position));
    }

    /// <summary>Where he is, and what everybody does who came for the motorbike.</summary>
    public string Describe()
    {
        _enemies.Clear();
        Run.World.Objects.FindAll(_enemies);

        var attackers =
            from enemy in _enemies
            let state = enemy.Get<StateSwitcherEnemyView>()!.CurrentState
            where state is not IdleZoneEnemyState
            select $"{enemy} at {enemy.GetPosition():0.0} in {state.GetType().Name}";

        return $"{(Run.Get<Game.Core.UISMController>().IsInGame ? "He stands" : "A window is open, and he stands")} at {Position:0.0}. {string.Join("; ", attackers)}";
    }
}
