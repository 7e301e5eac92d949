/*
 * Walks the survivor into pick-ups and checks what they give, when they vanish and what a later
 * game remembers. Each test gets a first-level yard of its own; some use pick-ups already in the
 * level, found by id, and others put a new one near the survivor. Steer moves him, Run or Until
 * lets the pick-up finish, and heard icon events show how much was given.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Entity;
using Game.Events;
using Tests.Character;
using Tests.Core;

namespace Tests.Base;

public sealed class PickUpTests : IDisposable
{
    private readonly Yard _yard = new(GameRun.InFirstLevel());

    [Fact]
    public void Walking_in_takes_the_bundle_once_and_for_ever()
    {
        var icons = GameRun.Hear<ResourceEvents.OnResourceUIVisualize>();
        var iron = Find<ResourcePickUpController>(_yard.Run, 29)!;
        var taken = 0;
        iron.OnPickUp += () => taken++;

        // He starts 1.5 units short of the iron and walks towards it, so the pick-up is entered by
        // movement rather than by a jump onto it.
        _yard.Model.CallSetToEvent(iron.Transform.Position + new Vector3(-1.5f, 0, 0));
        _yard.Steer(Vector3.UnitX, 0.4f);
        Assert.Equal((1, true), (taken, iron.IsPickedUp));
        Assert.Equal(20, icons.Count);
        Assert.All(icons, icon => Assert.Equal("iron", icon.Data.Name));

        // Walking back over the same place while the object is still going away must not add to
        // the 20 icons.
        _yard.Steer(-Vector3.UnitX, 0.4f);
        _yard.Run.Run(1.5f);
        Assert.Equal(20, icons.Count);
        Assert.False(iron.Object.IsAlive());

        using var next = GameRun.InFirstLevel(_yard.Run.Files);
        Assert.Null(Find<ResourcePickUpController>(next, 29));
        // The neighbour with id 30 shows that only the taken id was remembered.
        Assert.NotNull(Find<ResourcePickUpController>(next, 30));
    }

    [Fact]
    public void What_was_taken_before_gives_nothing_to_somebody_who_begins_beside_it()
    {
        var icons = GameRun.Hear<ResourceEvents.OnResourceUIVisualize>();
        // The id is recorded as taken before the object lives through its first step, as it would
        // be after loading a save.
        PickUpSaveHandler.AddID(29);
        var iron = _yard.Put<ResourcePickUpController>("pickups/iron", Vector3.UnitX);
        iron.SetID_Editor(29);

        // A scene's first frame is long, and he touches everything round him before it ends.
        _yard.World.Step(Clock.LongestFrame);
        Assert.False(iron.Object.IsAlive());
        Assert.Empty(icons);
    }

    [Fact]
    public void Nobody_else_takes_anything()
    {
        var pistol = Find<PistolPickUpController>(_yard.Run, 1)!;
        // The enemy is placed by an offset from the survivor, so subtracting his position puts the
        // zombie right on the pistol.
        var zombie = _yard.PutEnemy(pistol.Transform.Position - _yard.Character.GetPosition());
        _yard.Run.Run(0.2f);
        Assert.False(pistol.IsPickedUp);
        zombie.Object.Destroy();
    }

    [Fact]
    public void The_shelters_box_holds_what_the_raid_says()
    {
        var box = _yard.Put<ShelterResourcePickUpController>("pickups/special_box", new Vector3(5, 0, 0));
        var icons = GameRun.Hear<ResourceEvents.OnResourceUIVisualize>();
        var people = _yard.Run.Resource("people");

        box.Initialize(new ResourceCapacity(people, 2, isPerkAffect: false));
        Assert.Same(people.VFXMaterial, box.Object.Find("Burst")!.Get<ParticleSystem>()!.Material);

        _yard.Steer(Vector3.UnitX, 1);
        // A capacity of 2 gives two icons, both carrying the resource passed to Initialize.
        Assert.Equal([people, people], icons.Select(icon => icon.Data));
    }

    [Fact]
    public void A_tool_pick_up_is_saved_as_taken_and_goes_without_giving_anything()
    {
        var icons = GameRun.Hear<ResourceEvents.OnResourceUIVisualize>();
        var tool = _yard.Put<ToolPickUpController>("pickups/tool", new Vector3(5, 0, 0));
        tool.SetID_Editor(900);

        _yard.Steer(Vector3.UnitX, 1);
        // Removal takes some game time, so the saved id is checked once the object is gone.
        _yard.Run.Until(() => !tool.Object.IsAlive());
        Assert.True(PickUpSaveHandler.IsContains(900));
        Assert.Empty(icons);
    }

    public void Dispose() => _yard.Dispose();

    /// <summary>
    /// Returns null when no living pick-up of this type has the id, which is how the tests see that
    /// one is gone.
    /// </summary>
    private static T? Find<T>(GameRun run, uint id) where T : class, IPickUpID
    {
        var found = new List<T>();
        run.World.Objects.FindAll(found);
        return found.Find(pickUp => pickUp.GetID() == id);
    }
}
