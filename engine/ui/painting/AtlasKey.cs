namespace Engine;

internal enum AtlasKind : byte
{
    Box,
    Lip,
    Glyph,
    Sprite,
}

/// <summary>Names one picture in one size. What the numbers mean depends on the kind.</summary>
internal readonly record struct AtlasKey(AtlasKind Kind, int Id, int Size, int Detail = 0, object? Owner = null)
{
    public override int GetHashCode() => HashCode.Combine((int)Kind, Id, Size, Detail, Owner is null ? 0 : System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(Owner));

    public bool Equals(AtlasKey other) =>
        Kind == other.Kind && Id == other.Id && Size == other.Size && Detail == other.Detail && ReferenceEquals(Owner, other.Owner);
}
