namespace Engine;

/// <summary>Advances all particle systems and trails.</summary>
public sealed class Particles(World world)
{
    private readonly List<ParticleSystem> _systems = [];

    internal List<ParticleSystem> Systems => _systems;

    internal SpareLists<ParticleSystem> SpareLists { get; } = new();

    /// <summary>A source of their own, so that a puff of smoke never changes what the game draws from <see cref="World.Random"/>.</summary>
    internal RandomSource Random { get; } = new(world.Options.Seed);

    internal void Add(ParticleSystem system) => _systems.Add(system);

    internal void Remove(ParticleSystem system) => _systems.Remove(system);

    internal void Advance()
    {
        var systems = SpareLists.Take();
        systems.AddRange(_systems);

        // A stop notice may give its effect back to a pool, and so switch off this system or others.
        foreach (var system in systems)
        {
            if (system.IsRunning)
                system.Advance(system.UsesRealTime ? world.Time.RealDelta : world.Time.FrameDelta);
        }

        SpareLists.GiveBack(systems);

        foreach (var trail in world.Drawing.Trails)
            trail.Record();
    }
}
