using System.Numerics;
using Engine;
using Game.Entity;
using Game.Entity.Motorbike;
using Tests.Core;

namespace Tests.Enemies;

/// <summary>The yard of the siege without its crowd: the fence in the north, the motorbike in the middle, and the player far away.</summary>
public sealed class Battlefield : IDisposable
{
    public static readonly Vector3 BehindTheFence = new(5.5f, 0, 18);
    public static readonly Vector3 InTheYard = new(5.5f, 0, 11);

    private static readonly Vector3 FarAway = new(-14, 0, -11);

    public Battlefield()
    {
        Run = new GameRun(firstStop: "siege");
        Run.Until(() => Run.Scene == "siege");
        Run.Find<EndlessWave>().Object.DestroyNow();
        Run.Find<Garrison>().Object.DestroyNow();
        Run.Step();
        Character = Run.Get<CharacterController>();
        Character.Transform.Position = FarAway;
        Places = Run.Find<MotorbikeController>().Transform.Children.Select(child => child.Object.Get<AttackPlace>()).OfType<AttackPlace>().ToList();
    }

    public GameRun Run { get; }

    public CharacterController Character { get; }

    public List<AttackPlace> Places { get; }

    public World World => Run.World;

    /// <summary>Calls an enemy as a wave does, facing the yard.</summary>
    public Subject Send(Vector3 at, string enemy = "zombie", Vector3? direction = null)
    {
        var sent = Take(enemy);
        sent.Controller.SetAt(at, direction ?? -Vector3.UnitZ);
        sent.Controller.WaveAttackSpawn();
        return sent;
    }

    /// <summary>An enemy at the beginning of its life, which nobody has sent anywhere.</summary>
    public Subject Take(string enemy = "zombie") => new(Run.CallEnemy(enemy));

    /// <summary>Enemies that walk their path already, side by side.</summary>
    public List<Subject> SendInto(Vector3 at, int count, string enemy = "zombie")
    {
        var sent = Enumerable.Range(0, count).Select(i => Send(at + new Vector3(i - (count / 2), 0, 0), enemy)).ToList();
        Run.Until(() => sent.TrueForAll(one => one.State == "PathFollowing"));
        return sent;
    }

    public Subject SendInto(Vector3 at, string enemy = "zombie") => SendInto(at, 1, enemy)[0];

    public void Dispose()
    {
        Assert.Empty(Run.Errors);
        Run.Dispose();
    }
}

/// <summary>One enemy, and what a test wants to know of it.</summary>
public sealed class Subject(ZombieController controller)
{
    public ZombieController Controller => controller;

    public BaseEnemyModel Model { get; } = controller.Get<StateSwitcherEnemyView>()!.Model;

    public NavAgent Agent { get; } = controller.Get<NavAgent>()!;

    public Vector3 Position => controller.GetPosition();

    /// <summary>What it is doing, as in "ClimbFence".</summary>
    public string State => controller.Get<StateSwitcherEnemyView>()!.CurrentState!.GetType().Name.Replace("EnemyState", "").Replace("EnemyView", "");

    public string Layer => controller.World.Layers.Names[controller.Object.Layer];

    public void Shoot(int damage)
    {
        controller.ApplyDamage(damage, isCharacter: true);
        controller.Push(-Vector3.UnitZ);
    }
}
