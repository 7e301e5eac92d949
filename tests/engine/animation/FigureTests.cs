/*
 * Holds the shipped figures to what game code expects of them: the parameters it sets, the calls
 * it waits for and the timing of a few moves. The first two tests need only controllers, fetched
 * by name through Get. The others use Place to build a whole figure with model, listener and
 * animator, then drive it with parameters, triggers and layer weights while the shared test world
 * runs. Listeners carry public methods named like the calls of the clips.
 */
using System.Numerics;
using Engine;

namespace Tests.Animation;

/// <summary>What the game asks of its figures. Names that an animator doesn't know would be ignored without a word.</summary>
public sealed class FigureTests : IDisposable
{
    private readonly TestWorld _world = new();

    /// <summary>
    /// Figures and words are lists parted by spaces, and each figure is tried with each word of its
    /// row.
    /// </summary>
    [Theory]
    [InlineData("survivor", "Loot Motion Velocity ShootHorizontal ShootVertical WeaponIndex")]
    [InlineData("survivor", "LootFailed ObstacleAhead ShootingEnter MotionEnter Reload WeaponTakeOut WeaponPutDown ShootingAttackEnter Shoot RightShoot LeftShoot Dead")]
    [InlineData("zombie quick_zombie huge_zombie", "WalkingType IsRunning Motion Speed DamageType")]
    [InlineData("zombie quick_zombie huge_zombie", "Appear Damage DamageLayer Attack AttackOver DeadForward DeadBackward Fence")]
    [InlineData("shooter thrower", "Attack Move Guard Rescue FallDown StandUp IdleEnter IdleExit")]
    [InlineData("shooter", "Reload IdleStand")]
    [InlineData("doctor", "Captured Release Idle")]
    [InlineData("wardrobe", "Open Idle")]
    [InlineData("stranded exhausted", "Resqued")]
    [InlineData("gun_turret zone_turret", "Attack ReloadStart ReloadComplete")]
    [InlineData("gun_turret", "AttackPreparation AditionalAttack")]
    [InlineData("ray_turret", "IsAttack IsReload Reload")]
    [InlineData("preview", "Building Claim")]
    [InlineData("crafting_station", "Start Stop")]
    public void Figures_know_what_the_game_tells_them(string figures, string words)
    {
        foreach (var figure in figures.Split(' '))
        {
            var animator = new SceneObject(_world.World).Add(new Animator { Controller = Get(figure) });

            foreach (var word in words.Split(' '))
            {
                animator.Set(word, 1);
                // An unknown name is ignored by Set, so reading the value back is what reveals it.
                // Flags, numbers and triggers all pass through the same number 1 here.
                Assert.True(animator.Get(word) == 1, $"{figure} doesn't know {word}.");
            }
        }
    }

    [Theory]
    [InlineData("survivor", "Loot CritLoot LootHitOver ActivateLoot DeactivateLoot LootFailedHit LootFailedOver")]
    [InlineData("zombie quick_zombie huge_zombie", "CallAppearedEvent CallAttackedEvent CallAttackCompleteEvent")]
    [InlineData("shooter", "CallStandUpEvent CallIdleExitEvent CallReloadCompletedEvent")]
    [InlineData("thrower", "CallStandUpEvent CallIdleExitEvent CallAnimationAttackEvent")]
    [InlineData("doctor", "CallReleaseEvent")]
    [InlineData("wardrobe", "CallWardrobeExitEvent")]
    [InlineData("preview", "Claimed LazerAppear LazerDisappear")]
    public void Clips_make_the_calls_that_the_game_waits_for(string figures, string calls)
    {
        // Both sides are sorted and compared whole, so a call too many fails just like a missing
        // one. Optional calls are left out, since nobody has to answer them.
        foreach (var figure in figures.Split(' '))
            Assert.Equal(calls.Split(' ').Order(), Get(figure).Calls.Where(call => !call.IsOptional).Select(call => call.Method).Order());
    }

    [Fact]
    public void Chopping_arms_the_tool_before_each_blow_and_every_fourth_is_critical()
    {
        var tool = new Tool();
        var survivor = Place("survivor", "survivor", tool);
        survivor.Set("Loot", true);

        // Long enough for four blows and too short for a fifth to begin its calls, as the exact
        // list below demands.
        _world.Run(3.2f);

        string[] blow = ["ActivateLoot", "Loot", "LootHitOver", "DeactivateLoot"];
        // The fourth blow differs only in its hit: CritLoot takes the place of Loot, and the
        // arming calls around it stay.
        Assert.Equal([.. blow, .. blow, .. blow, .. blow.Select(call => call == "Loot" ? "CritLoot" : call)], tool.Heard);
    }

    [Fact]
    public void In_a_fight_the_gun_comes_out_fires_and_goes_away()
    {
        var survivor = Place("survivor", "survivor", new Tool());
        survivor.Set("WeaponIndex", 2);
        // Layer 2 is given full weight while the gun comes out. The states below are read by
        // layer, in the order 0, 1, 2.
        survivor.SetWeight(2, 1);
        Tell("WeaponTakeOut", "ShootingAttackEnter", "ShootingEnter");
        _world.Run(0.5f);
        Assert.Equal(("Aim", "Hold", "Hold"), States());

        // For the shot the weight passes from layer 2 to layer 1, yet layer 2 has to keep its
        // state "Hold" with no weight at all.
        survivor.SetWeight(2, 0);
        survivor.SetWeight(1, 1);
        survivor.Set("Motion", true);
        Tell("Shoot");
        _world.Run(0.1f);
        Assert.Equal(("AimMove", "Shoot", "Hold"), States());

        survivor.SetWeight(2, 1);
        survivor.Set("Motion", false);
        Tell("WeaponPutDown", "MotionEnter");
        _world.Run(0.5f);
        // The second WeaponPutDown comes half a second after the first; the expected states are
        // those after both.
        Tell("WeaponPutDown");
        _world.Run(0.1f);
        Assert.Equal(("Idle", "Hold", "Empty"), States());

        // All words are triggered before the next step, so the animator meets them together in one
        // frame.
        void Tell(params string[] words) => Array.ForEach(words, survivor.Trigger);

        (string, string, string) States() => (survivor.StateOf(0), survivor.StateOf(1), survivor.StateOf(2));
    }

    [Theory]
    [InlineData("zombie", 2, 1.8f)]
    [InlineData("quick_zombie", 1.2f, 1.8f)]
    [InlineData("huge_zombie", 3, 2.2f)]
    public void A_climber_is_over_the_fence_when_his_object_follows(string figure, float seconds, float metres)
    {
        var zombie = Place(figure, figure, new ZombieEars());
        _world.Step();
        // A Vector3 is a value, so this stays the resting place of the hips while the bones move
        // on.
        var hips = zombie.Get<ModelRenderer>()!.Bones[0].Translation;

        zombie.Trigger("Fence");
        _world.Run(seconds);
        // The clip itself has to carry the hips forward by this distance, because nothing here
        // moves the object. For "zombie" that is 1.8 along z after 2 seconds, give or take 0.15.
        Assert.Equal(metres, zombie.Get<ModelRenderer>()!.Bones[0].Translation.Z - hips.Z, 0.15f);

        // After a new beginning the hips must be back near their start, so that an object moved
        // over the fence doesn't show the distance twice.
        zombie.Rebind();
        _world.Step();
        Assert.True(Vector3.Distance(hips, zombie.Get<ModelRenderer>()!.Bones[0].Translation) < 0.1f);
    }

    [Fact]
    public void A_crowd_leaves_no_garbage()
    {
        // The crowd is set up outside the measured action, so only the running second counts.
        for (var i = 0; i < 50; i++)
            Place("zombie", "zombie", new ZombieEars()).Set("Motion", true);

        Assert.Equal(0, Garbage.Of(() => _world.Run(1)));
    }

    public void Dispose() => _world.Dispose();

    private AnimatorController Get(string name) => _world.World.Assets.Get<AnimatorController>(name);

    /// <summary>
    /// Builds the figure completely before it is placed in the world, and returns its animator,
    /// through which the tests reach the other components.
    /// </summary>
    private Animator Place(string model, string controller, Component listener)
    {
        var figure = new SceneObject(_world.World, model);
        figure.Add(new ModelRenderer { Model = _world.World.Assets.Get<Model>(model) });
        figure.Add(listener);
        var animator = figure.Add(new Animator { Controller = Get(controller) });
        _world.World.Objects.Place(figure);
        return animator;
    }

    /// <summary>
    /// Has a method for each required call of the survivor's clips, the failed ones included, but
    /// records only those of a successful blow.
    /// </summary>
    private sealed class Tool : Component
    {
        public List<string> Heard { get; } = [];

        public void ActivateLoot() => Heard.Add("ActivateLoot");

        public void Loot() => Heard.Add("Loot");

        public void CritLoot() => Heard.Add("CritLoot");

        public void LootHitOver() => Heard.Add("LootHitOver");

        public void DeactivateLoot() => Heard.Add("DeactivateLoot");

        public void LootFailedHit() { }

        public void LootFailedOver() { }
    }

    /// <summary>
    /// Answers the three required calls of the zombie clips and does nothing, so that these tests
    /// see motion and garbage alone.
    /// </summary>
    private sealed class ZombieEars : Component
    {
        public void CallAppearedEvent() { }

        public void CallAttackedEvent() { }

        public void CallAttackCompleteEvent() { }
    }
}
