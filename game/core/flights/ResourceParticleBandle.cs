using Game.Events;

namespace Game.Core;

/// <summary>All pieces of one resource that come from one kind of source.</summary>
internal sealed class ResourceParticleBandle(ResourceData resourceData, ParticleSystem particle)
{
    private readonly List<Particle> _seen = [];

    public ResourceData ResourceData => resourceData;

    public ParticleSystem Particle => particle;

    /// <summary>Once a frame, after the particles have moved.</summary>
    public void ReportVanished()
    {
        foreach (var piece in _seen)
        {
            // Counting pieces would miss those that vanish while others are thrown.
            if (piece.Remaining <= particle.World.Time.FrameDelta)
                EventHolder<ResourceEvents.OnResourceUIVisualize>.CallEvent(new(resourceData, piece.Position));
        }

        _seen.Clear();
        _seen.AddRange(particle.Particles);
    }

    public void Settle()
    {
        if (particle.Particles.Length > 0)
            ResourcesSaveHandler.AddResource(resourceData, particle.Particles.Length);

        particle.Stop(clear: true);
        _seen.Clear();
    }
}
