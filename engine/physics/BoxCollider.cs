/*
 * Measures a box from its full edge lengths, and has it measured again after a change of size.
 */
using System.Numerics;

namespace Engine;

public sealed class BoxCollider : Collider
{
    [Authored]
    public Vector3 Size
    {
        get;
        set
        {
            field = value;
            MarkChanged();
        }
    } = Vector3.One;

    /// <summary>
    /// Size 2 at scale 3 gives a half size of 3.
    /// </summary>
    private protected override WorldShape Measure(Vector3 center, Quaternion rotation, Vector3 scale) =>
        WorldShape.Box(center, rotation, Size * scale / 2);
}
