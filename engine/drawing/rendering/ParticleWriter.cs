using System.Numerics;

namespace Engine;

/// <summary>Gives particles their bodies.</summary>
internal static class ParticleWriter
{
    public static void Write(MeshBuffer target, ParticleSystem system, in CameraPose camera)
    {
        var space = system.FollowsObject ? system.Transform.Matrix : Matrix4x4.Identity;
        var tint = system.Material?.BaseColor ?? Color.White;

        foreach (ref readonly var particle in system.Particles)
        {
            var size = particle.Size * Along(system.Sizes, particle.Age, 1);
            var color = particle.Color * tint * Along(system.Colors, particle.Age);

            if (size > 0 && color.A > 0)
                Write(target, system, particle, Vector3.Transform(particle.Position, space), size, color, camera);
        }
    }

    private static void Write(
        MeshBuffer target, ParticleSystem system, in Particle particle, Vector3 place, float size, Color color, in CameraPose camera)
    {
        if (system.Shape == ParticleShape.Glow)
        {
            ShapeWriter.WriteSoftDisc(target, Pass.Clear, place, camera.Right * size, camera.Up * size, color, isLight: true);
            return;
        }

        var list = color.A < 1 || system.Shape == ParticleShape.Ring ? Pass.Clear : Pass.Solid;
        var turn = system.Shape switch
        {
            ParticleShape.Ring => Quaternion.Identity,
            ParticleShape.Star => camera.Rotation * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, particle.Angle),
            ParticleShape.Streak => Maths.LookRotation(particle.Velocity),
            _ => Quaternion.CreateFromAxisAngle(particle.SpinAxis, particle.Angle),
        };
        var pose = Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(place);
        ShapeWriter.Write(target, list, ShapeOf(system), pose, color, system.Glow);
    }

    private static Shape ShapeOf(ParticleSystem system) => system.Shape switch
    {
        ParticleShape.Bit => Shape.Bit,
        ParticleShape.Ring => Shape.Ring,
        ParticleShape.Streak => Shape.Streak,
        ParticleShape.Star => Shape.Star,
        _ => Shape.Ball,
    };

    /// <summary>The value at an age between evenly spaced ones.</summary>
    public static float Along(float[] values, float age, float without)
    {
        if (values.Length < 2)
            return values.Length == 0 ? without : values[0];

        var at = Math.Clamp(age, 0, 1) * (values.Length - 1);
        var left = Math.Min((int)at, values.Length - 2);
        return Maths.Lerp(values[left], values[left + 1], at - left);
    }

    public static Color Along(Color[] colors, float age)
    {
        if (colors.Length < 2)
            return colors.Length == 0 ? Color.White : colors[0];

        var at = Math.Clamp(age, 0, 1) * (colors.Length - 1);
        var left = Math.Min((int)at, colors.Length - 2);
        return Color.Blend(colors[left], colors[left + 1], at - left);
    }
}
