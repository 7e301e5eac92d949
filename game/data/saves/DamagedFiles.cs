namespace SaveLoadSystem;

internal static class DamagedFiles
{
    /// <summary>
    /// Puts a new file in the place of a damaged one, which is kept under another name in case it can be rescued by hand.
    /// </summary>
    public static void ReplaceDamaged(this World world, string path, byte[]? successor = null)
    {
        try
        {
            var kept = successor is null ? world.Data.SetAside(path) : world.Data.SetAside(path, successor);
            world.Log.Warning($"The damaged file is kept as {kept}.");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            world.Log.Error(exception, $"{path} is damaged, and can't be replaced");
        }
    }
}
