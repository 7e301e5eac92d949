namespace Game.Core;

/// <summary>Lets a fire light up what is round it: the more of its particles burn, the brighter the lamp.</summary>
public sealed class ParticleLamp : Component
{
    [Authored, FillsItself] private readonly Lamp _lamp = null!;
    [Authored] private readonly ParticleSystem _flames = null!;

    [Authored] private readonly float _intensityPerParticle = 0.1f;

    protected override void OnFrame() => _lamp.Intensity = _flames.Particles.Length * _intensityPerParticle;
}
