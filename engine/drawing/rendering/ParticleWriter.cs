/*
 * Turns each live particle of a system into triangles in a MeshBuffer. The public Write works out
 * size, colour and place from the particle's age and drops those that cannot be seen. The private
 * Write then picks the form: glows become soft discs, balls become domes facing the eye, and the
 * rest get a pose and go to ShapeWriter or WriteModel. Far particles get simpler shapes, chosen by
 * their share of the picture's height. The Along methods read the size and colour curves.
 */
using System.Numerics;

namespace Engine;

/// <summary>Gives particles their bodies.</summary>
internal static class ParticleWriter
{
    private const uint Opaque = 0xFF000000;

    public static void Write(MeshBuffer target, ParticleSystem system, in Frustum frustum, in CameraPose camera)
    {
        // Particles that follow their object are stored relative to it; the others are in world
        // space already.
        var space = system.FollowsObject ? system.Transform.Matrix : Matrix4x4.Identity;
        var tint = system.Material?.BaseColor ?? Color.White;
        // A model may be larger than one unit, so the box tested against the view grows with its
        // diagonal.
        var reach = system is { Shape: ParticleShape.Model, Model: { } model } ? model.Bounds.Size.Length() : 1;

        foreach (ref readonly var particle in system.Particles)
        {
            var size = particle.Size * Along(system.Sizes, particle.Age, 1);
            var color = particle.Color * tint * Along(system.Colors, particle.Age);
            var place = Vector3.Transform(particle.Position, space);

            // Skipping size 0 also keeps WriteModel from normalising normals that the pose has
            // shrunk to nothing.
            if (size > 0 && color.A > 0 && frustum.Sees(Bounds.Around(place, new Vector3(size * reach * 2))))
                Write(target, system, particle, place, size, color, camera);
        }
    }

    private static void Write(
        MeshBuffer target, ParticleSystem system, in Particle particle, Vector3 place, float size, Color color, in CameraPose camera)
    {
        if (system.Shape == ParticleShape.Glow)
        {
            WriteGlow(target, place, size, color, camera);
            return;
        }

        if (system.Shape == ParticleShape.Ball)
        {
            WriteBall(target, place, size, particle.Angle, color, system.Glow, camera);
            return;
        }

        // Rings count as see-through even at full alpha. WriteModel does not use this list.
        var list = color.A < 1 || system.Shape == ParticleShape.Ring ? Pass.Clear : Pass.Solid;
        var shape = ShapeOf(system, ShareOfView(place, size, camera));
        // The first arm tests the chosen shape, not the system's, and has to stay first: a distant
        // Bit has become a Speck and must face the camera instead of spinning about its own axis.
        var turn = system.Shape switch
        {
            _ when shape == Shape.Star || shape == Shape.Speck => camera.Rotation * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, particle.Angle),
            ParticleShape.Ring => Quaternion.Identity,
            ParticleShape.Streak => Maths.LookRotation(system.FollowsObject ? system.Transform.DirectionToWorld(particle.Velocity) : particle.Velocity),
            _ => Quaternion.CreateFromAxisAngle(particle.SpinAxis, particle.Angle),
        };
        var pose = Pose(place, turn, size);

        // A system of shape Model that has no model falls through to ShapeWriter and is drawn as a
        // Bit.
        if (system is { Shape: ParticleShape.Model, Model: { } model })
            WriteModel(target, model, pose, color);
        else
            ShapeWriter.Write(target, list, shape, pose, color, system.Glow);
    }

    private static void WriteBall(MeshBuffer target, Vector3 place, float size, float angle, Color color, float glow, in CameraPose camera)
    {
        var shareOfView = ShareOfView(place, size, camera);
        // Size 0.5 at distance 10 with a 60 degree view gives 0.5 / (10 * 1.047), about 0.048,
        // hence Dome. At distance 0 the share is infinite, which picks LargeDome.
        var shape = shareOfView < 0.025f ? Shape.SmallDome : shareOfView < 0.12f ? Shape.Dome : Shape.LargeDome;
        var turn = Maths.LookRotation(place - camera.Position) * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, angle);

        // Only its front is drawn, with the opacity of front and back together.
        color = color.WithAlpha(color.A * (2 - color.A));
        // The alpha was raised just before: 0.5 becomes 0.5 * 1.5 = 0.75, while 1 stays 1 and goes
        // to Solid.
        ShapeWriter.Write(target, color.A < 1 ? Pass.Clear : Pass.Solid, shape, Pose(place, turn, size), color, glow);
    }

    /// <summary>How much of the picture's height a particle takes.</summary>
    private static float ShareOfView(Vector3 place, float size, in CameraPose camera) =>
        size / (Vector3.Distance(place, camera.Position) * camera.FieldOfView * Angles.ToRadians);

    /// <summary>
    /// Multiplying by size scales M44 as well, so it is set back to 1, and the translation is put
    /// in afterwards to stay unscaled.
    /// </summary>
    private static Matrix4x4 Pose(Vector3 place, Quaternion turn, float size) =>
        (Matrix4x4.CreateFromQuaternion(turn) * size) with { Translation = place, M44 = 1 };

    /// <summary>Drawn nearer and smaller, which looks the same, but the ground cuts nothing off.</summary>
    private static void WriteGlow(MeshBuffer target, Vector3 place, float size, Color color, in CameraPose camera)
    {
        var way = camera.Position - place;
        // Size 1 at distance 4 gives 0.25: the disc moves to distance 3 and shrinks to 0.75, the
        // same ratio. The floor of 0.01 prevents division by zero, and the cap of 0.9 keeps the
        // disc in front of the eye.
        var share = Math.Min(size / Math.Max(way.Length(), 0.01f), 0.9f);
        size *= 1 - share;
        ShapeWriter.WriteSoftDisc(target, Pass.Clear, place + (way * share), camera.Right * size, camera.Up * size, color, isLight: true);
    }

    private static void WriteModel(MeshBuffer target, Model model, in Matrix4x4 pose, Color tint)
    {
        var first = target.VertexCount;
        var isPlain = tint.Rgb == Vector3.One;
        var vertices = target.TakeVertices(model.Vertices.Length);

        for (var i = 0; i < vertices.Length; i++)
        {
            // One pose serves the whole model; bones are ignored, so it appears in its resting
            // shape.
            ref readonly var vertex = ref model.Vertices[i];
            var normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, pose));
            // The tint's alpha is replaced by 1, so only its colour acts on the vertex.
            var surface = isPlain ? vertex.Color : (Color.FromBytes(vertex.Color) * tint.WithAlpha(1)).ToBytes();
            vertices[i] = new SceneVertex(Vector3.Transform(vertex.Position, pose), SceneVertex.PackNormal(normal), surface, Opaque);
        }

        target[Pass.Solid].Add(model.Indices, first);
    }

    private static Shape ShapeOf(ParticleSystem system, float shareOfView) => system.Shape switch
    {
        ParticleShape.Ring => Shape.Ring,
        ParticleShape.Streak => Shape.Streak,
        ParticleShape.Star => Shape.Star,
        ParticleShape.Bit when shareOfView < 0.009f => Shape.Speck,
        _ => Shape.Bit,
    };

    /// <summary>The value at an age between evenly spaced ones.</summary>
    public static float Along(float[] values, float age, float without)
    {
        if (values.Length < 2)
            return values.Length == 0 ? without : values[0];

        // Three values at age 0.75 give 1.5, halfway between the second and the third.
        var at = Math.Clamp(age, 0, 1) * (values.Length - 1);
        // At age 1 the position is the last index; the cap steps back one, so that left + 1 stays
        // inside the array and the blend reaches the last value in full.
        var left = Math.Min((int)at, values.Length - 2);
        return Maths.Lerp(values[left], values[left + 1], at - left);
    }

    public static Color Along(Color[] colors, float age)
    {
        // Without colours the result is white, which leaves the product in Write unchanged.
        if (colors.Length < 2)
            return colors.Length == 0 ? Color.White : colors[0];

        var at = Math.Clamp(age, 0, 1) * (colors.Length - 1);
        var left = Math.Min((int)at, colors.Length - 2);
        return Color.Blend(colors[left], colors[left + 1], at - left);
    }
}
