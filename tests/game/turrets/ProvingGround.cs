using System.Numerics;
using Engine;
using Game.Data;
using Game.Entity;
using Tests.Enemies;

namespace Tests.Turrets;

/// <summary>One turret in the empty yard, and real zombies that stand where a test puts them. Places count from the turret, which faces north.</summary>
public sealed class ProvingGround : IDisposable
{
    private static readonly Vector3 Origin = new(5, 0, -2);

    public ProvingGround()
    {
        Field = new Battlefield();
        Stand = TurretStand.Place(World, Origin);
    }

    public Battlefield Field { get; }

    public TurretStand Stand { get; }

    public World World => Field.World;

    public SceneObject Turret => Stand.Turret!.GetMono().Object;

    public BaseTurretModel Model => Turret.Get<BaseStateSwitchView>()!.Model;

    /// <summary>The first word of the state's class: "Idle", "Aiming", "Attack", "Reload" and so on.</summary>
    public string State => new([.. Turret.Get<BaseStateSwitchView>()!.CurrentState!.GetType().Name.TakeWhile((letter, i) => i == 0 || char.IsLower(letter))]);

    public static Vector3 At(float x, float z) => Origin + new Vector3(x, 0, z);

    public GeneralTurretData Build(string kind, int level = 1)
    {
        Stand.Build(World.Assets.Get<BaseTurretData>(kind), level);
        Field.Run.Step();
        return Model.GeneralData;
    }

    public Dummy Put(float x, float z, string enemy = "tough_zombie")
    {
        var zombie = Field.Take(enemy);
        zombie.Controller.SetAt(At(x, z), -Vector3.UnitZ);
        zombie.Model.CallEnemyLayerSetEvent();
        return new Dummy(zombie);
    }

    public void Run(float seconds) => Field.Run.Run(seconds);

    public void Until(Func<bool> condition) => Field.Run.Until(condition);

    public int Count<T>() where T : class
    {
        var found = new List<T>();
        World.Objects.FindAll(found);
        return found.Count;
    }

    public void Dispose() => Field.Dispose();
}

/// <summary>A zombie that stands still, and what has been done to it.</summary>
public sealed class Dummy
{
    private readonly float _ownSpeed;

    public Dummy(Subject zombie)
    {
        (Zombie, _ownSpeed) = (zombie, zombie.Agent.MaxSpeed);
        zombie.Model.OnDamageVisualize += damage => Hits.Add((zombie.Controller.World.Time.Now, damage));
    }

    public Subject Zombie { get; }

    public ZombieController Enemy => Zombie.Controller;

    public List<(double Time, int Damage)> Hits { get; } = [];

    /// <summary>The zombie's speed as a share of its full speed; 1 unless something slows it down.</summary>
    public float Pace => Zombie.Model.IsSlowDown ? Zombie.Agent.MaxSpeed / _ownSpeed : 1;

    public void MoveTo(float x, float z) => Enemy.SetAt(ProvingGround.At(x, z), -Vector3.UnitZ);

    public void Kill() => Enemy.ApplyDamage(int.MaxValue / 4, isCharacter: true);
}
