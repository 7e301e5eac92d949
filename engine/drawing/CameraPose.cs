using System.Numerics;

namespace Engine;

/// <summary>Where a camera stands, how it is turned, and how many degrees it sees from top to bottom.</summary>
public readonly record struct CameraPose(Vector3 Position, Quaternion Rotation, float FieldOfView)
{
    /// <summary>Nearer than this nothing is drawn. A metre keeps the depth steps small enough for flat things on the ground.</summary>
    public const float Near = 1;

    public const float Far = 200;

    /// <summary>Looks down at the origin, as the game's camera looks at the player.</summary>
    public static CameraPose Standard => LookingAt(Vector3.Zero, pitch: 55, distance: 18.8f);

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public static CameraPose LookingAt(Vector3 target, float pitch, float distance, float yaw = 0, float fieldOfView = 45)
    {
        var rotation = Angles.ToRotation(new Vector3(pitch, yaw, 0));
        return new CameraPose(target - (Vector3.Transform(Vector3.UnitZ, rotation) * distance), rotation, fieldOfView);
    }

    public static CameraPose Blend(CameraPose from, CameraPose to, float factor) => new(
        Vector3.Lerp(from.Position, to.Position, factor),
        Maths.Blend(from.Rotation, to.Rotation, factor),
        Maths.Lerp(from.FieldOfView, to.FieldOfView, factor));

    public Matrix4x4 View => Matrix4x4.CreateLookToLeftHanded(Position, Forward, Up);

    /// <summary>Half the height of the view, one metre ahead. An upright screen would see too little to the sides, so there the field of view goes across.</summary>
    public float HalfHeight(float aspect) => MathF.Tan(FieldOfView / 2 * Angles.ToRadians) / Math.Min(aspect, 1);

    /// <summary>From the world to the clip space of OpenGL. Like the world it is left-handed, so nothing has to be mirrored.</summary>
    public Matrix4x4 ViewProjection(float aspect)
    {
        var scale = 1 / HalfHeight(aspect);
        var projection = new Matrix4x4(
            scale / aspect, 0, 0, 0,
            0, scale, 0, 0,
            0, 0, (Far + Near) / (Far - Near), 1,
            0, 0, -2 * Far * Near / (Far - Near), 0);
        return View * projection;
    }
}
