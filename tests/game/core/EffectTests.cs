/*
 * Checks two visual effects in a test world, by running game time and reading their state. The
 * explosion must return to its pool by itself, and the laser beam must survive being called back
 * while it fades.
 */
using Engine;
using Game.Core;
using Game.Data;
using Game.Pool;

namespace Tests.Core;

public sealed class EffectTests : IDisposable
{
    private readonly TestWorld _world = new();

    private World World => _world.World;

    [Fact]
    public void An_effect_goes_back_to_its_pool_with_its_last_particle()
    {
        var data = new FXPoolData { Spawnable = World.Templates.Get<FXSystem>("effects/explosion"), DefaultCount = 1, ExpandCount = 1, MaxCount = 4 };
        var pool = new FXPoolObject(data, _world.Spawn<PoolParent>());

        // Takes the one effect that the pool starts with, so Count is 0 while it plays. It is
        // given its pool before playing, as it has to find its way back.
        var effect = pool.GetPooledObject()!;
        effect.Initialize(pool);
        effect.Object.SetActive(true);
        effect.Play();

        _world.Run(0.5f);
        Assert.Equal(0, pool.Count);

        _world.Run(1);
        Assert.Equal(1, pool.Count);
        Assert.False(effect.Object.IsSwitchedOn);
    }

    [Fact]
    public void A_beam_that_is_called_back_while_it_fades_swells_again_and_stays()
    {
        var beam = World.Objects.Copy(World.Templates.Get<TurretLazerVFX>("effects/laser"));
        var line = beam.Object.Get<LineRenderer>()!;
        // A copy, because Appear sets the line's own widths to zero before they grow again.
        var widths = line.Widths.ToArray();

        beam.Init();
        beam.Appear();
        Assert.All(line.Widths, width => Assert.Equal(0, width));

        _world.Run(1);
        Assert.Equal(widths, line.Widths);

        beam.Disappear();
        // One frame puts the beam inside its fade. The full second after the recall shows that the
        // old fade no longer switches it off.
        _world.Step();
        beam.Appear();
        _world.Run(1);
        Assert.True(beam.IsRunning);
        Assert.Equal(widths, line.Widths);

        beam.Disappear();
        _world.Run(1);
        Assert.False(beam.IsRunning);
    }

    public void Dispose()
    {
        GameStatics.Reset();
        _world.Dispose();
    }
}
