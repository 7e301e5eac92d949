/*
 * Sets up a small world with one character and hands the tests guns, targets and time. The
 * constructor builds the services in two layers: the first provides what the character needs, and
 * the second adds the character himself, for the weapons made in Take. Take brings a weapon into
 * his hands, Hear writes down its shots, and Aim or Run moves the clock. Only Aim keeps a weapon
 * aiming.
 */
using System.Numerics;
using Engine;
using Game.Core;
using Game.Data;
using Game.Entity;
using SaveLoadSystem;

namespace Tests.Character;

/// <summary>A character at the origin who looks north, with real guns and straw men. He aims for as long as the test says.</summary>
public sealed class Range : IDisposable
{
    private readonly TestWorld _run = new();
    private readonly Container _services;

    public Range()
    {
        _services = new Container(World);
        _services.Bind<ISaveLoadSystem>().To<SaveLoadSystemBinaryFIle>();
        _services.Bind<ICharacterLevelSystem>().To(new SceneObject(World).Add<CharacterLevelSystemController>());
        _services.Start();

        var character = new SceneObject(World, "Character").Add<CharacterController>();
        // Filled in before he is placed, so that he has his services when he enters the world.
        _services.Inject(character);
        World.Objects.Place(character.Object);

        // The new container builds on the old one and takes over the field, so Take copies weapons
        // that can ask for the character.
        _services = new Container(World, _services);
        _services.Bind<CharacterController>().To(character);
        _services.Start();
        Character = character;
    }

    public World World => _run.World;

    public CharacterController Character { get; }

    public IEnumerable<string> Errors => _run.Logged.Where(entry => entry.Level == LogLevel.Error).Select(entry => entry.Text);

    public StrawMan Put(float x, float z)
    {
        var man = World.Objects.Copy(World.Templates.Get<StrawMan>("range/straw_man"));
        man.Transform.Position = new Vector3(x, 0, z);
        return man;
    }

    /// <summary>Hands the character a gun, as he takes it himself.</summary>
    public IWeapon Take(WeaponData data, BoostHandler? boosts = null)
    {
        var weapon = _services.Copy(data.Weapon);
        weapon.Initialize(boosts ?? new BoostHandler());
        // Hidden first, so that Show at the end is what brings the weapon out, after it has its
        // hand and its data.
        weapon.ImmediatelyHide();
        var hand = new SceneObject(World, "Hand").Transform;
        hand.SetParent(Character.Transform);
        hand.LocalPosition = new Vector3(0.3f, 1, 0.3f);

        // A pair gets the same hand twice, so both of its guns sit at one place.
        if (weapon is ISingleWeapon single)
            single.PutInHand(hand);
        else
            ((IDoubleWeapon)weapon).PutInHands(hand, hand);

        weapon.Upgrade(data);
        weapon.Show();
        return weapon;
    }

    public IWeapon Take(string gun) => Take(World.Assets.Get<WeaponData>(gun));

    /// <summary>Hears every shot, with the second in which it comes.</summary>
    public List<(string Hand, double At)> Hear(IWeapon weapon)
    {
        var shots = new List<(string, double)>();
        weapon.OnShooted += () => shots.Add(("", World.Time.Now));
        weapon.OnRightShoot += () => shots.Add(("right", World.Time.Now));
        weapon.OnLeftShoot += () => shots.Add(("left", World.Time.Now));
        return shots;
    }

    public void Aim(IWeapon weapon, float seconds)
    {
        // A started frame counts as a whole one. The world steps before the weapon aims, so a shot
        // fired while aiming carries the time of the frame just reached.
        for (var i = 0; i < seconds / TestWorld.Frame; i++)
        {
            _run.Step();
            weapon.Aiming();
        }
    }

    public void Run(float seconds) => _run.Run(seconds);

    public void Dispose() => _run.Dispose();
}
