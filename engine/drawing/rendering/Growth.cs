namespace Engine;

/// <summary>How the arrays of meshes grow.</summary>
internal static class Growth
{
    /// <summary>An array that is told its size at once gets little to spare; one that grows bit by bit doubles.</summary>
    public static void Reserve<T>(ref T[] items, int count)
    {
        if (count > items.Length)
            Array.Resize(ref items, Math.Max(count + (count / 8), items.Length * 2));
    }
}
