namespace SaveLoadSystem;

internal static class DamagedFiles
{
    /// <summary>Makes room for a new file, but throws nothing away. Somebody may still get the old one to work.</summary>
    public static void KeepDamaged(this World world, string path)
    {
        try
        {
            if (world.Data.SetAside(path) is { } kept)
                world.Log.Warning($"The damaged file is kept as {kept}.");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            world.Log.Error(exception, $"{path} is damaged, and can't be renamed");
        }
    }
}
