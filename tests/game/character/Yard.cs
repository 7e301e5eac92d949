using System.Numerics;
using Engine;
using Game.Entity;
using Tests.Core;

namespace Tests.Character;

/// <summary>The player's character in a bare yard, steered by the test, and things and enemies to put before him.</summary>
public sealed class Yard : IDisposable
{
    /// <param name="run">For a test that needs the things of the real level.</param>
    public Yard(GameRun? run = null)
    {
        Run = run ?? GameRun.InBareYard();
        Character = Run.Get<CharacterController>();
        Model = Character.Get<StateSwitcherCharacterView>()!.Model;
        Model.CallSetToEvent(Nowhere);
        Run.Step();
    }

    /// <summary>Far from everything that a level is full of.</summary>
    private static Vector3 Nowhere => new(80, 0, 0);

    public GameRun Run { get; }

    public CharacterController Character { get; }

    public CharacterModel Model { get; }

    public World World => Run.World;

    /// <summary>What he is doing, as in "Attack".</summary>
    public string State => Model.StateName.Replace("CharacterState", "");

    /// <summary>Holds the stick for a while and lets it go.</summary>
    public void Steer(Vector3 direction, float seconds, float force = 1)
    {
        Push(direction, seconds, force);
        Character.CharacterInputOver();
    }

    /// <summary>Holds the stick.</summary>
    public void Push(Vector3 direction, float seconds, float force = 1)
    {
        for (var passed = 0f; passed < seconds - 0.001f; passed += TestWorld.Frame)
        {
            Character.CharacterInput(direction, force);
            Run.Step();
        }
    }

    /// <summary>Puts a copy of a template so far from him.</summary>
    public T Put<T>(string template, Vector3 away) where T : Component
    {
        var place = Character.GetPosition() + away;
        return World.Objects.Current.Services.Copy(World.Templates.Get<T>(template), place, Quaternion.Identity);
    }

    /// <summary>Puts something that can be broken so far from him, and lets it get ready.</summary>
    public LootableController PutLootable(string template, Vector3 away)
    {
        var lootable = Put<LootableController>($"lootables/{template}", away);
        lootable.SetID((uint)lootable.Object.Id);
        Run.Step();
        return lootable;
    }

    public Dummy PutEnemy(Vector3 away)
    {
        var holder = new SceneObject(World, "enemy") { Layer = World.Layers["Enemy"] };
        holder.Transform.Position = Character.GetPosition() + away;
        holder.Add(new CapsuleCollider { Center = new Vector3(0, 1, 0) });
        var enemy = holder.Add(new Dummy());
        World.Objects.Place(holder);
        return enemy;
    }

    public void Dispose()
    {
        Assert.Empty(Run.Errors);
        Run.Dispose();
    }
}

/// <summary>An enemy who only stands there and keeps a diary.</summary>
public sealed class Dummy : Component, IEnemyDamageable
{
    private AimTargetPoint? _aim;

    public event Action<IEnemyDamageable>? OnEnemyKilled
    {
        add { }
        remove { }
    }

    public List<string> Diary { get; } = [];

    public AimTargetPoint? GetTargetPoint() => _aim ??= Object.Add<AimTargetPoint>();

    public BoostHandler GetBoost() => new();

    public Transform GetTransform() => Transform;

    public Vector3 GetPosition() => Transform.Position;

    public void ApplyDamage(int damage, bool isCharacter) => Diary.Add($"hit {damage}");

    public void SetAsTarget() => Diary.Add("target");

    public void Noticed() => Diary.Add("noticed");

    public void LostAsTarget() => Diary.Add("lost");

    public void AttackRelease() => Diary.Add("released");

    public void Push(Vector3 direction) { }

    public void PushToDirection(Vector3 direction) { }

    public void SinglePushToDirection(Vector3 direction) { }

    public void BurningEffect(float effectDuration, float damagePerDuration, int damage) { }

    public void StopBurning() { }

    public void StartSlowDownEffect(float duration, float speedCoef, EffectFX effect) { }

    public void StartSlowDownEffect(float speedCoef, EffectFX effect) { }

    public void StopSlowDownEffect(EffectFX effect) { }
}
