/*
 * Follows the motorbike through damage, loss, immortality and its rides, with one test for the
 * helicopter. The constructor gives both vehicles 600 health and writes what the motorbike reports
 * into one list, so tests can compare whole sequences of events. The tests about rides start a
 * second run from the files of the first and look at the motorbike there. Progress is read from
 * the static MotoSaveHandler.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Data;
using Game.Entity;
using Game.Entity.Helicopter;
using Game.Events;
using Tests.Core;
using Tests.Progression;

namespace Tests.Enemies;

public sealed class VehicleTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel();
    private readonly MotorbikeController _motorbike;
    private readonly MotorbikeModel _model;
    private readonly List<string> _heard = [];

    public VehicleTests()
    {
        // However much the vehicles bear in the game.
        foreach (var vehicle in (string[])["motorbike", "helicopter"])
            TaskYard.Author(_run.World.Assets.Get<BaseObjectData>(vehicle), "<Health>k__BackingField", 600);

        _motorbike = _run.Get<MotorbikeController>();
        _model = _motorbike.Get<MotionMotorbikeView>()!.Model;
        // Takes over the 600 just set. It comes before the listeners so that the list starts
        // empty.
        _model.ResetHealth();
        _model.OnHealthUpdate += percentage => _heard.Add($"{percentage:0.#}%");
        _model.OnDamaged += () => _heard.Add("damaged");
        _model.OnPreDestroyed += () => _heard.Add("nearly gone");
        _model.OnHealthOver += () => _heard.Add("gone");
        _model.OnStageChanged += stage => _heard.Add($"stage {stage}");
        // A global event, unlike those of the model above. It is therefore the one entry that a
        // helicopter can cause too.
        EventHolder<WaveEvents.OnMotoDestroyed>.AddListener(_ => _heard.Add("lost"));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.1f)]
    [InlineData(-0.1f)]
    public void The_survivor_slides_past_it_when_he_walks_straight_at_it(float x)
    {
        var survivor = _run.Get<CharacterController>();
        (_motorbike.Transform.Position, _motorbike.Transform.Rotation) = (Vector3.Zero, Quaternion.Identity);
        survivor.SetPosition(new Vector3(x, 0, -3));

        // Input is given anew in each frame for 1.6 seconds.
        for (var seconds = 0f; seconds < 1.6f; seconds += TestWorld.Frame)
        {
            survivor.CharacterInput(Vector3.UnitZ, 1);
            _run.Step();
        }

        var end = survivor.GetPosition();
        // He has to end up beyond the machine and on the side where he began. From x = 0 the
        // product is 0, so either side will do.
        Assert.True(end is { X: > 1 or < -1, Z: > 2 } && end.X * x >= 0, $"He stands at {end}.");
    }

    [Fact]
    public void It_is_lost_once_and_whole_again_after_the_wave()
    {
        var machine = _motorbike.Object.Find("Whole/Tilt/Machine")!.Get<ModelRenderer>()!;
        var lamp = _motorbike.Object.GetInChildren<Lamp>()!.Object;

        // 600 - 300 leaves 50%, which brings stage 1 and the damaged model.
        Hit(300);
        Assert.Equal("motorbike_hit", machine.Model!.Name);
        // 3 of 600 are left, 0.5%.
        Hit(297);
        // More than is left: the health stops at 0% and does not go below.
        Hit(10);

        // It takes more than new perks to bring it back.
        _model.ResetHealth();
        Hit(10);
        // The order counts as well: the warning "nearly gone" comes before the last percentage,
        // and "lost" after "gone". The reset and the hit after the loss have added nothing.
        Assert.Equal("stage 1 50% damaged 0.5% damaged nearly gone 0% damaged gone lost", string.Join(' ', _heard));
        Assert.False(lamp.IsActive);

        _motorbike.Explosion();
        Assert.False(machine.Object.IsActive);
        // The end of the defence brings back the model, the machine and the lamp.
        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        Assert.Equal(("motorbike", true, true), (machine.Model.Name, machine.Object.IsActive, lamp.IsActive));

        _heard.Clear();
        // 6 of 600 is 1%, so 99% proves that it started from full health.
        Hit(6);
        Assert.Equal(["99%", "damaged"], _heard);
    }

    [Fact]
    public void Whoever_is_revived_gets_time_to_breathe()
    {
        GameRun.Raise(new LevelEvents.OnRestart(IsReviev: true));
        var mortal = 0;
        _model.OnImmortalityComplete += () => mortal++;

        _run.Run(7.9f);
        // Still immortal after 7.9 seconds: the hit is not even reported.
        Hit(100);
        Assert.Empty(_heard);

        // From the first peak of the flash at the end.
        _run.Until(() => mortal == 1);
        Hit(100);
        Assert.NotEmpty(_heard);
    }

    [Fact]
    public void Nobody_stays_immortal_by_hiding()
    {
        var machine = _motorbike.Object.Find("Whole/Tilt/Machine")!.Get<ModelRenderer>()!;
        GameRun.Raise(new LevelEvents.OnRestart(IsReviev: true));
        Assert.Equal("unhurt", machine.Materials[0].Name);

        // Switched off in the middle of its immortality. That must not last until it returns, nor
        // may the "unhurt" material.
        _motorbike.Deactivate();
        _run.Run(20);
        _motorbike.Activate();
        Hit(100);

        Assert.NotEmpty(_heard);
        Assert.Equal("friend", machine.Materials[0].Name);
    }

    [Fact]
    public void Each_enemy_gets_the_nearest_place_that_is_free()
    {
        var asker = _motorbike.GetPosition() + new Vector3(0, 0, 5);
        var given = new List<float>();

        // Ends when GetPlace returns null. Marking the place as busy is what makes the next call
        // give another one; without it the loop would not end.
        while (_motorbike.GetPlace(asker) is { } place)
        {
            given.Add(Vector3.Distance(place.GetPosition, asker));
            place.SetAsBusy();
        }

        Assert.Equal(6, given.Count);
        // Sorting changes nothing, so the places were handed out from near to far.
        Assert.Equal(given.Order(), given);
        Assert.False(_motorbike.IsFreePlaceExist());
    }

    /// <summary>The territory is freed during the gate's lap, while it slows down, or after it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5.4f)]
    [InlineData(12)]
    public void It_rides_home_and_then_a_lap_for_the_gate_and_for_every_territory(float secondsBetween)
    {
        using var player = new Defender(_run.Files);
        var motorbike = player.Run.Get<MotorbikeController>();
        // Where it stands before it is freed, some ten units from home.
        Assert.Equal(new Vector3(3, 0, -10), motorbike.GetPosition());

        player.FreeMotorbike();
        player.Run.Run(3);
        Assert.Equal(0, motorbike.GetPosition().Length(), 0.2f);
        Assert.True(player.Run.Find<Game.Entity.Activator>().Object.IsActive);
        Assert.Equal(1, MotoSaveHandler.ProgressIndex);

        player.MendNorthGate();
        // In the first two cases the next lap is called for before this one is over, and it must
        // not get lost.
        player.Run.Run(secondsBetween);
        Assert.True(player.Run.Get<TerritoryContainer>().TryGetTerritoryBy(0, out var territory));
        territory.CallCapturedEvent();
        var farthest = 0f;

        // Looks once a second and keeps the greatest distance, since at the end it is home again
        // and its position alone would not show that it had left.
        for (var second = 0; second < 20; second++)
        {
            player.Run.Run(1);
            farthest = Math.Max(farthest, motorbike.GetPosition().Length());
        }

        Assert.InRange(farthest, 10, 14);

        // Two of the four laps lie behind it, as they will after the next start.
        Assert.Equal(0.525f, motorbike.Get<SplineFollower>()!.Fraction, 0.003f);
        Assert.Equal(0, motorbike.GetPosition().Length(), 0.3f);
        // Home, gate and territory count as one stop each.
        Assert.Equal(3, MotoSaveHandler.ProgressIndex);
    }

    [Fact]
    public void The_survivor_rides_along_and_without_him_it_stays_at_home()
    {
        using var player = new Defender(_run.Files);
        var (motorbike, survivor) = (player.Run.Get<MotorbikeController>(), player.Run.Get<CharacterController>());
        player.FreeMotorbike();
        // He has been set down beside the motorbike, not on it.
        Assert.Equal(1.5f, player.Position.Length(), 0.2f);

        // Too far away to be taken along.
        player.WalkTo(new Vector3(-5, 0, 12));
        player.MendNorthGate();
        player.Run.Run(2);
        Assert.Equal(0, motorbike.GetPosition().Length(), 0.3f);
        // The lap counts although it was not ridden.
        Assert.Equal(2, MotoSaveHandler.ProgressIndex);

        // It picks him up where he has started the wave.
        player.WalkTo(new Vector3(0, 0, 9));
        Assert.True(player.Run.Get<TerritoryContainer>().TryGetTerritoryBy(0, out var territory));
        territory.CallCapturedEvent();
        player.Run.Run(3);
        // He tries to walk off during the ride; the distance below shows that he stays on the
        // machine.
        survivor.CharacterInput(Vector3.UnitX, 1);
        player.Run.Run(0.5f);
        Assert.InRange(motorbike.GetPosition().Length(), 9, 14);
        Assert.Equal(0, Vector3.Distance(motorbike.GetPosition(), player.Position), 0.5f);

        player.Run.Run(5);
        Assert.Equal(1.5f, player.Position.Length(), 0.2f);
        // Shows that he can walk again after the ride.
        player.WalkTo(new Vector3(5, 0, 0));
    }

    [Fact]
    public void It_waits_at_its_last_stop_if_the_route_has_become_shorter()
    {
        // Saved before the Defender is created, so that its run starts with a progress beyond the
        // end of the route.
        for (var stop = 0; stop < 9; stop++)
            MotoSaveHandler.SaveProgress();

        using var player = new Defender(_run.Files);
        Assert.Equal(0, player.Run.Get<MotorbikeController>().GetPosition().Length(), 0.3f);
        Assert.Empty(player.Run.Errors);
    }

    [Fact]
    public void A_helicopter_has_to_do_without_a_breather_and_without_repairs()
    {
        var helicopter = _run.World.Objects.Current.Services.Copy(
            _run.World.Templates.Get<HelicopterController>("vehicles/helicopter"), new Vector3(60, 0, 0), Quaternion.Identity);
        _run.Step();

        helicopter.ApplyDamage(500, isCharacter: false);
        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        // 500 + 99 leaves 1 of 600. Had the end of the defence repaired it, the single point that
        // follows could not destroy it.
        helicopter.ApplyDamage(99, isCharacter: false);
        Assert.Empty(_heard);
        helicopter.ApplyDamage(1, isCharacter: false);
        Assert.Equal(["lost"], _heard);

        GameRun.Raise(new LevelEvents.OnRestart(IsReviev: true));
        // The restart gives back the full 600 but no immortality, so one blow of 600 destroys it
        // again.
        helicopter.ApplyDamage(600, isCharacter: false);
        Assert.Equal(["lost", "lost"], _heard);
    }

    public void Dispose() => _run.Dispose();

    private void Hit(int damage) => _motorbike.ApplyDamage(damage, isCharacter: false);
}
