/*
 * Checks the life of particles by counting them: how many are emitted, how long they last, where
 * they stay and when an effect reports its end. Place builds a system that waits for Play or Emit,
 * and the tests then advance the world by steps or seconds. Lifetimes are either longer than the
 * test, so that the count equals all that was emitted, or short enough to see the particles go.
 */
using System.Numerics;
using Engine;

namespace Tests.Drawing;

/// <summary>Pieces of wood and iron fly as particles, and each of them is paid for.</summary>
public sealed class ParticleTests : IDisposable
{
    private readonly TestWorld _world = new();

    [Fact]
    public void Every_particle_is_emitted_lives_and_vanishes()
    {
        var pieces = Place(system => system.Lifetime = new FloatRange(0.5f, 1));

        pieces.Emit(5000);
        pieces.Emit(1);
        Assert.Equal(5001, pieces.Particles.Length);

        _world.Run(0.4f);
        Assert.Equal(5001, pieces.Particles.Length);

        // Lifetimes of 0.5 to 1 less 0.4 seconds leave 0.1 to 0.6, and 0.05 on both sides allows
        // for the frame length.
        foreach (var piece in pieces.Particles)
            Assert.InRange(piece.Remaining, 0.05f, 0.65f);

        _world.Run(0.65f);
        Assert.True(pieces.Particles.IsEmpty);
    }

    [Theory]
    [InlineData(1f / 60)]
    [InlineData(1f / 11)]
    public void A_round_throws_its_burst_and_its_rate_at_any_frame_rate(float frame)
    {
        var smoke = Place(system =>
        {
            (system.Burst, system.Rate, system.Duration, system.Delay) = (10, 30, 1, 0.5f);
            system.Lifetime = 10;
        });

        smoke.Play();
        Assert.True(smoke.Particles.IsEmpty);

        for (var seconds = 0f; seconds < 2; seconds += frame)
            _world.Step(frame);

        // The burst of 10 and 30 a second for 1 second make 40. One may be lost to rounding at the
        // end of the round.
        Assert.InRange(smoke.Particles.Length, 39, 40);
        Assert.False(smoke.IsEmitting);
    }

    [Theory]
    [InlineData(1f / 60)]
    [InlineData(1f / 11)]
    public void A_loop_keeps_its_rate_from_round_to_round(float frame)
    {
        var smoke = Place(system => (system.Loops, system.Rate, system.Duration, system.Lifetime) = (true, 100, 0.25f, 20));
        smoke.Play();

        for (var seconds = 0f; seconds < 9.99f; seconds += frame)
            _world.Step(frame);

        // About 10 seconds at 100 a second make 1000. A round of 0.25 seconds is no whole number
        // of long frames, so a remainder dropped at each of the 40 rounds would soon show.
        Assert.InRange(smoke.Particles.Length, 998, 1000);
    }

    [Fact]
    public void A_stopped_effect_lets_its_particles_fade_and_then_says_so_once()
    {
        var notices = 0;
        var fire = Place(system => (system.Loops, system.Rate, system.Lifetime) = (true, 60, 0.3f));
        var sparks = _world.Spawn<ParticleSystem>(fire.Object);
        fire.Stopped += () => notices++;

        fire.Play();
        _world.Run(0.5f);
        // Play and Stop on the fire reach the sparks as well, which were never started themselves.
        Assert.True(sparks.IsPlaying);

        fire.Stop();
        Assert.False(sparks.IsEmitting);
        // Still playing, because particles of up to 0.3 seconds are left. Stopped is raised once
        // they are gone.
        Assert.True(fire.IsPlaying);
        _world.Run(1);
        Assert.Equal((1, false), (notices, fire.IsPlaying));

        fire.Play();
        _world.Run(0.1f);
        fire.Stop(clear: true);
        Assert.True(fire.Particles.IsEmpty);
    }

    [Fact]
    public void Particles_stay_behind_when_their_shared_system_moves_on()
    {
        // Without speed, a particle's position is just where the system stood when it was emitted.
        var pieces = Place(system => system.Speed = 0);

        pieces.Transform.Position = new Vector3(1, 0, 0);
        pieces.Emit(1);
        pieces.Transform.Position = new Vector3(9, 0, 0);
        pieces.Emit(1);
        _world.Step();

        Assert.Equal([1, 9], [pieces.Particles[0].Position.X, pieces.Particles[1].Position.X]);
    }

    [Fact]
    public void A_steady_fire_leaves_no_garbage()
    {
        var fire = Place(system => (system.Loops, system.Rate, system.Lifetime) = (true, 200, 0.5f));
        _world.Spawn<Trail>(fire.Object);
        fire.Play();
        // Brings the fire to its steady count of about 200 × 0.5 = 100 particles, so that growing
        // buffers are not measured.
        _world.Run(1);

        Assert.Equal(0, Garbage.Of(() => _world.World.Step(TestWorld.Frame)));
    }

    public void Dispose() => _world.Dispose();

    private ParticleSystem Place(Action<ParticleSystem> set)
    {
        var holder = new SceneObject(_world.World, "effect");
        var system = holder.Add<ParticleSystem>();
        // Must be set before the object is placed, or the effect could start before the test calls
        // Play.
        system.PlaysOnEnable = false;
        set(system);
        _world.World.Objects.Place(holder);
        return system;
    }
}
