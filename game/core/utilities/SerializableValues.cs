// Plain copies of the engine's values, with the field names that stored JSON texts have.
namespace Game;

public sealed class Vector2Serializable
{
    public float x, y;

    public Vector2 ToVector3() => new(x, y);
}

public sealed class Vector3Serializable
{
    public float x, y, z;

    public Vector3 ToVector3() => new(x, y, z);
}

public sealed class QuaternionSerializable
{
    public float x, y, z, w;

    public Quaternion ToQuaternion() => new(x, y, z, w);
}

public sealed class ColorSerializable
{
    public float r, g, b, a;

    public Color ToColor() => new(r, g, b, a);
}
