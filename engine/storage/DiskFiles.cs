using System.Text;

namespace Engine;

internal sealed class DiskFiles : IFileStore
{
    private const string Unfinished = ".new";
    private const int LargestFile = 64 << 20;

    public DiskFiles(string path)
    {
        Folder = Path.GetFullPath(path);

        try
        {
            Directory.CreateDirectory(Folder);
            Write("write-test", Encoding.UTF8.GetBytes("This file can go."));
            Delete("write-test");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new IOException($"The game can't save in {Folder}: {exception.Message} Free some space, or allow writing there.", exception);
        }
    }

    public string Folder { get; }

    public IEnumerable<string> Names => new DirectoryInfo(Folder).EnumerateFiles().Select(file => file.Name);

    public bool Exists(string name) => File.Exists(Locate(name));

    public byte[]? Read(string name)
    {
        var file = new FileInfo(Locate(name));

        if (!file.Exists)
            return null;

        if (file.Length > LargestFile)
            throw new IOException($"{name} has {file.Length >> 20} MB. It can't be one of ours, so it is not read.");

        return File.ReadAllBytes(file.FullName);
    }

    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        File.WriteAllBytes(Locate(name + Unfinished), bytes);
        Replace(Locate(name + Unfinished), Locate(name));
    }

    public void Rename(string name, string newName) => File.Move(Locate(name), Locate(newName));

    public void Delete(string name) => File.Delete(Locate(name));

    private string Locate(string name) => Path.Combine(Folder, name);

    private static void Replace(string from, string to)
    {
        for (var patience = 5; ; patience--)
        {
            try
            {
                File.Move(from, to, overwrite: true);
                return;
            }
            catch (Exception exception) when (patience > 0 && OperatingSystem.IsWindows() && exception is IOException or UnauthorizedAccessException)
            {
                // A virus scanner or a backup holds the old file for a moment.
                Thread.Sleep(5);
            }
        }
    }
}
