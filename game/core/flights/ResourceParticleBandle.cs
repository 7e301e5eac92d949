using Game.Events;

namespace Game.Core;

/// <summary>All pieces of one resource that come from one kind of source.</summary>
internal sealed class ResourceParticleBandle(ResourceData resourceData, ParticleSystem particle)
{
    private readonly List<Particle> _seen = [];

    public ResourceData ResourceData => resourceData;

    /// <summary>Lets the source throw its pieces, and notes them as flying, so that a game that is killed meanwhile keeps them.</summary>
    public void Lend(ResourceCapacity amount, Action<ParticleSystem?, ResourceCapacity>? throwPieces)
    {
        var before = particle.Particles.Length;
        throwPieces?.Invoke(particle, amount);
        ResourcesSaveHandler.BeginFlight(Units(particle.Particles.Length - before));
    }

    /// <summary>Once a frame, after the particles have moved.</summary>
    public void ReportVanished()
    {
        foreach (var piece in _seen)
        {
            // Counting pieces would miss those that vanish while others are thrown.
            if (piece.Remaining > particle.World.Time.FrameDelta)
                continue;

            ResourcesSaveHandler.EndFlight(Units(1));
            EventHolder<ResourceEvents.OnResourceUIVisualize>.CallEvent(new(resourceData, piece.Position));
        }

        _seen.Clear();
        _seen.AddRange(particle.Particles);
    }

    public void Settle()
    {
        var count = particle.Particles.Length;
        particle.Stop(clear: true);
        _seen.Clear();

        if (count == 0)
            return;

        ResourcesSaveHandler.EndFlight(Units(count));
        ResourcesSaveHandler.AddResource(resourceData, count);
    }

    private ResourceCapacity Units(int count) => new(resourceData, count, isPerkAffect: false);
}
