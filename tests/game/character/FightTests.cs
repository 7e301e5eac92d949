/*
 * Puts enemies near the player in a Yard, runs the game for measured times and checks the states
 * he passes: Motion, AttackEnter, Attack, AttackExit and back. What happens on the way is read
 * from events of the model and from diaries kept by the enemies and by FakeGun. Where exact weapon
 * levels matter, Arm first replaces the configured guns, and the test then raises claim and
 * downgrade events. The times matter, as a few tenths of a second decide which state is seen.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Config;
using Game.Data;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Character;

public sealed class FightTests : IDisposable
{
    private readonly Yard _yard = new();

    [Fact]
    public void He_draws_shoots_and_puts_the_gun_away()
    {
        var heard = new List<string>();
        _yard.Model.OnWeaponActivate += () => heard.Add("draw");
        _yard.Model.OnAttackStateEnter += () => heard.Add("aim");
        _yard.Model.OnAttackStateExit += () => heard.Add("lower");
        _yard.Model.OnWeaponDeactivate += () => heard.Add("away");
        var enemy = _yard.PutEnemy(new Vector3(5, 0, 0));

        _yard.Run.Run(0.4f);
        Assert.Equal("AttackEnter", _yard.State);
        _yard.Run.Run(0.2f);
        Assert.Equal("Attack", _yard.State);
        Assert.Equal(0, Maths.AngleBetween(Vector3.UnitX, _yard.Character.Transform.Forward), 2f);

        // DestroyNow takes the enemy away before the next frame, so a single step is enough to see
        // him leave the attack.
        enemy.Object.DestroyNow();
        _yard.Run.Step();
        Assert.Equal("AttackExit", _yard.State);
        _yard.Run.Run(0.6f);
        Assert.Equal("Motion", _yard.State);
        Assert.Equal(["draw", "aim", "lower", "away"], heard);
    }

    [Fact]
    public void He_takes_up_the_fight_again_after_showing_a_new_gun()
    {
        _yard.PutEnemy(new Vector3(5, 0, 0));
        _yard.Run.Run(1);

        // The enemy stays in reach throughout, so the end of the show has to lead back into the
        // fight by itself.
        _yard.Character.WeaponEventStart();
        _yard.Run.Run(1);
        _yard.Character.WeaponEventOver();
        _yard.Run.Run(1);

        Assert.Equal("Attack", _yard.State);
    }

    [Fact]
    public void Every_state_takes_its_handlers_along()
    {
        var switcher = _yard.Character.Get<StateSwitcherCharacterView>()!;
        var before = Leaks.Handlers(_yard.Model);

        foreach (var state in Enum.GetValues<CharacterState>())
        {
            switcher.SetState(state);
            // Returning to Motion must undo what entering the state hooked onto the model;
            // handlers left behind would pile up with each fight.
            switcher.SetState(CharacterState.Motion);
            Assert.Equal(before, Leaks.Handlers(_yard.Model));
        }
    }

    [Fact]
    public void A_target_lost_too_early_is_never_shot_at_and_the_next_one_keeps_the_gun_out()
    {
        var heard = new List<string>();
        _yard.Model.OnAttackStateEnter += () => heard.Add("aim");
        _yard.Model.OnWeaponDeactivate += () => heard.Add("away");

        var first = _yard.PutEnemy(new Vector3(5, 0, 0));
        // Too short to get from AttackEnter to Attack, which takes between 0.4 and 0.6 seconds.
        _yard.Run.Run(0.3f);
        first.Object.DestroyNow();
        _yard.Run.Run(0.3f);
        Assert.Equal("AttackExit", _yard.State);

        _yard.PutEnemy(new Vector3(-5, 0, 0));
        _yard.Run.Step();
        Assert.Equal("AttackEnter", _yard.State);
        // Ends within the second AttackEnter. No "aim" means that he never got ready to shoot, and
        // no "away" means that the gun was not put off between the two targets.
        _yard.Run.Run(0.4f);
        Assert.Empty(heard);
    }

    [Fact]
    public void He_aims_at_the_nearest_and_keeps_an_eye_on_those_further_away()
    {
        var far = _yard.PutEnemy(new Vector3(9, 0, 0));
        _yard.Run.Run(0.1f);
        Assert.Equal(["noticed"], far.Diary);

        // At 9 metres an enemy is only noticed, and at 5 he is the target. Taking a nearer one
        // drops the one before, and each of them hears of its own change.
        var near = _yard.PutEnemy(new Vector3(5, 0, 0));
        _yard.Run.Run(0.1f);
        Assert.Equal(["noticed", "lost"], far.Diary);

        var nearer = _yard.PutEnemy(new Vector3(0, 0, 4));
        _yard.Run.Run(0.1f);
        Assert.Equal(["target", "lost"], near.Diary);
        Assert.Equal(["target"], nearer.Diary);
    }

    [Fact]
    public void Only_the_nearest_thing_counts_even_if_it_is_no_enemy()
    {
        // Lies on the layer of the enemies but is none. It is nearer than the enemy at 5 metres,
        // so it takes the one place and the enemy behind it hears nothing.
        var thing = new SceneObject(_yard.World, "thing") { Layer = _yard.World.Layers["Enemy"] };
        thing.Transform.Position = _yard.Character.GetPosition() + new Vector3(2, 0, 0);
        thing.Add(new SphereCollider());
        _yard.World.Objects.Place(thing);

        var enemy = _yard.PutEnemy(new Vector3(5, 0, 0));
        _yard.Run.Run(0.1f);
        Assert.Empty(enemy.Diary);
    }

    [Fact]
    public void In_a_fight_he_walks_slowly_with_his_eyes_on_the_target_and_stops_at_once()
    {
        _yard.PutEnemy(new Vector3(0, 0, 5));
        _yard.Run.Run(0.6f);
        var start = _yard.Character.GetPosition();
        _yard.Push(Vector3.UnitX, 0.5f, force: 0.6f);
        var stop = _yard.Character.GetPosition();
        // The force of 0.6 does not slow him here: half a second has to cover half of the full
        // shooting speed.
        Assert.Equal(GameConfig.Instance.Character.Motion.ShootingMotionSpeed * 0.5f, stop.X - start.X, 0.07f);
        Assert.InRange(_yard.Character.Transform.Forward.Z, 0.8f, 1);

        _yard.Character.CharacterInputOver();
        _yard.Run.Run(0.2f);
        Assert.Equal(stop, _yard.Character.GetPosition());
    }

    [Fact]
    public void The_ring_lies_around_him_while_he_shoots_also_when_he_dies()
    {
        var ring = _yard.Run.Find<VisionZoneController>();
        Assert.False(ring.Object.IsActive);
        _yard.PutEnemy(new Vector3(0, 0, 5));
        _yard.Run.Run(0.6f);
        _yard.Push(Vector3.UnitX, 0.5f);
        Assert.Equal(_yard.Character.GetPosition() + new Vector3(0, 0.05f, 0), ring.Transform.Position);
        Assert.Equal(1, ring.Transform.LocalScale.X, 0.01f);

        _yard.Character.ApplyDamage(1000, isCharacter: false);
        _yard.Run.Run(0.3f);
        Assert.False(ring.Object.IsActive);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nothing_of_him_stays_behind_when_he_leaves_in_a_fight(bool isForEver)
    {
        var ring = _yard.Run.Find<VisionZoneController>();
        _yard.PutEnemy(new Vector3(0, 0, 5));
        _yard.Run.Run(1);
        Assert.True(ring.Object.IsActive);

        // Both ways of leaving have to clear the ring away, though only one of them destroys his
        // object.
        if (isForEver)
            _yard.Character.Object.Destroy();
        else
            _yard.Character.Deactivate();

        _yard.Run.Run(0.5f);
        Assert.False(ring.Object.IsActive);
    }

    [Fact]
    public void A_new_gun_comes_up_aiming_in_a_fight_and_hidden_at_rest()
    {
        Arm(levels: 3);
        // Raised before the claim, so a gun that arrives later must still be told that multiplying
        // is on.
        GameRun.Raise(new CharacterEvents.StartWeaponMultiply());
        var power = CharacterSaveHandler.GetPower;
        GameRun.Raise(new UpgradeWeaponEvents.OnClaimUpgrade());
        var second = _yard.Run.Find<FakeGun>();
        Assert.Equal(["initialize", "hide", "in hand Right hand", "level 2", "multiply True"], second.Diary);
        // Arm gives each level a power equal to its number, so level 2 adds 2.
        Assert.Equal(power + 2, CharacterSaveHandler.GetPower);

        _yard.PutEnemy(new Vector3(5, 0, 0));
        _yard.Run.Run(0.7f);
        // Cleared, so that the diary holds only the exchange. The old gun hears its goodbye before
        // it is lowered.
        second.Diary.Clear();
        GameRun.Raise(new UpgradeWeaponEvents.OnClaimUpgrade());
        Assert.Equal(["goodbye", "lower"], second.Diary);
        _yard.Run.Step();
        var third = _yard.Run.Find<FakeGun>();
        // In a fight the new gun is aimed where the second one was hidden at rest. Take leaves out
        // whatever is written afterwards.
        Assert.Equal(["initialize", "aim", "in hand Right hand", "level 3", "multiply True"], third.Diary.Take(5));

        // There is no level 4, but the save counts on, and he keeps what he has.
        GameRun.Raise(new UpgradeWeaponEvents.OnClaimUpgrade());
        Assert.Equal((4, third), (CharacterSaveHandler.WeaponLevel, _yard.Run.Find<FakeGun>()));
    }

    [Fact]
    public void Who_wakes_beside_an_enemy_has_his_gun_at_hand()
    {
        _yard.PutEnemy(new Vector3(20, 0, 3));
        var sleeper = _yard.Put<CharacterController>("character/survivor", new Vector3(20, 0, 0));
        _yard.Run.Run(0.3f);
        Assert.True(sleeper.Object.GetInChildren<IWeapon>()!.IsActive);
    }

    [Fact]
    public void A_gun_claimed_while_the_old_one_is_put_away_stays_hidden()
    {
        var enemy = _yard.PutEnemy(new Vector3(5, 0, 0));
        _yard.Run.Run(0.7f);
        enemy.Object.Destroy();
        // In this state the fight is over but the gun is still active. A new gun that merely
        // copied that would stay out for good.
        _yard.Run.Until(() => _yard.State == "AttackExit");
        Assert.True(_yard.Character.Object.GetInChildren<IWeapon>()!.IsActive);

        GameRun.Raise(new UpgradeWeaponEvents.OnClaimUpgrade());
        _yard.Run.Run(1);
        Assert.False(_yard.Character.Object.GetInChildren<IWeapon>()!.IsActive);
    }

    [Fact]
    public void A_worse_gun_takes_its_power_back_and_nobody_falls_below_the_first()
    {
        Arm(levels: 2);
        // He is already at the first level, so the level must not move.
        GameRun.Raise(new UpgradeWeaponEvents.OnDowngrade());
        Assert.Equal(1, CharacterSaveHandler.WeaponLevel);

        var power = CharacterSaveHandler.GetPower;
        GameRun.Raise(new UpgradeWeaponEvents.OnClaimUpgrade());
        GameRun.Raise(new UpgradeWeaponEvents.OnDowngrade());
        // Going up added 2 and going down has taken the same 2 back.
        Assert.Equal((1, power), (CharacterSaveHandler.WeaponLevel, CharacterSaveHandler.GetPower));
    }

    public void Dispose() => _yard.Dispose();

    /// <summary>
    /// Replaces the guns of the game's configuration with levels 1 to the given count, so it has to
    /// come before the claims. The levels share one template, and the diary tells them apart by the
    /// level it notes.
    /// </summary>
    private void Arm(int levels)
    {
        var template = new SceneObject(_yard.World, "gun").Add<FakeGun>();
        GameConfig.Instance.Weapon.LevelWeaponContainer = new(
            [.. Enumerable.Range(1, levels).Select(level => new WeaponData { Level = level, Weapon = template, PowerToAdd = level, AttackRadius = 7, NoticeRadius = 11 })]);
    }

    /// <summary>Shoots at nobody and writes down what it is told.</summary>
    private sealed class FakeGun : Component, ISingleWeapon
    {
        public event Action? OnShooted;

        public event Action? OnLeftShoot;

        public event Action? OnRightShoot;

        public List<string> Diary { get; } = [];

        public bool IsActive { get; private set; }

        public void Initialize(BoostHandler boostHandler) => Diary.Add("initialize");

        /// <summary>
        /// Leaves no entry, so a diary cannot tell that the gun was shown; IsActive does.
        /// </summary>
        public void Show() => IsActive = true;

        public void ImmediatelyHide()
        {
            IsActive = false;
            Diary.Add("hide");
        }

        public void AimStart()
        {
            IsActive = true;
            Diary.Add("aim");
        }

        /// <summary>
        /// Raises all three shooting events on each call and writes nothing, so aiming for many
        /// frames does not fill the diary.
        /// </summary>
        public void Aiming()
        {
            OnShooted?.Invoke();
            OnLeftShoot?.Invoke();
            OnRightShoot?.Invoke();
        }

        public void AimComplete() => Diary.Add("lower");

        public void Upgrade(WeaponData data) => Diary.Add($"level {data.Level}");

        public void SetMultiplyStatus(bool status) => Diary.Add($"multiply {status}");

        public void PreDestroy() => Diary.Add("goodbye");

        public void PutInHand(Transform point) => Diary.Add($"in hand {point.Object.Name}");
    }
}
