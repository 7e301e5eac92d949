using System.Numerics;

namespace Engine;

/// <summary>
/// Shows the particles of the <see cref="ParticleSystem"/> on its object in the canvas, each as a small picture. Their
/// sizes, speeds and gravity are canvas units then.
/// </summary>
public sealed class ParticleImage : Graphic
{
    [Authored, FillsItself]
    public ParticleSystem? System { get; set; }

    /// <summary>A round dot if there is none.</summary>
    [Authored]
    public Sprite? Sprite { get; set; }

    internal override void Paint(UiPainter painter)
    {
        if (System is not { IsRunning: true } system)
            return;

        var sprite = Sprite ?? World.Ui.Dot;
        var tint = (system.Material?.BaseColor ?? Color.White) * Color;

        foreach (ref readonly var particle in system.Particles)
        {
            var size = particle.Size * ParticleWriter.Along(system.Sizes, particle.Age, 1);
            var place = system.FollowsObject ? particle.Position : Rect.PointFromWorld(particle.Position);

            if (size > 0)
                painter.Scrap(sprite, new Vector2(place.X, place.Y), size, particle.Angle, particle.Color * tint * ParticleWriter.Along(system.Colors, particle.Age));
        }
    }
}
