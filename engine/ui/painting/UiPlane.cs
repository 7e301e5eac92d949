using System.Numerics;

namespace Engine;

/// <summary>Where the flat space of an element lies on the screen: its origin and what one step in x and in y becomes.</summary>
internal readonly record struct UiPlane(Vector2 Origin, Vector2 X, Vector2 Y, float Depth = 0)
{
    public static UiPlane Of(in Matrix4x4 matrix) =>
        new(new Vector2(matrix.M41, matrix.M42), new Vector2(matrix.M11, matrix.M12), new Vector2(matrix.M21, matrix.M22));

    /// <summary>Neither turned nor mirrored, so that edges can be laid on whole pixels.</summary>
    public bool IsUpright => X.Y == 0 && Y.X == 0 && X.X > 0 && Y.Y > 0;

    /// <summary>Roughly how many pixels one unit takes.</summary>
    public float Scale => MathF.Sqrt(MathF.Abs((X.X * Y.Y) - (X.Y * Y.X)));

    public Vector2 Place(Vector2 local) => Origin + (X * local.X) + (Y * local.Y);

    public UiPlane Scaled(float factor) => new(Origin * factor, X * factor, Y * factor, Depth);

    /// <summary>The point of the element's space that is seen at a place on the screen.</summary>
    public Vector2? Find(Vector2 place)
    {
        var determinant = (X.X * Y.Y) - (X.Y * Y.X);

        if (MathF.Abs(determinant) < 1e-9f)
            return null;

        var away = place - Origin;
        return new Vector2((away.X * Y.Y) - (away.Y * Y.X), (away.Y * X.X) - (away.X * X.Y)) / determinant;
    }
}
