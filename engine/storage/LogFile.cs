using System.Text;

namespace Engine;

/// <summary>The log of this run and of the one before, as texts in the data folder that a player can send.</summary>
public sealed class LogFile
{
    private const string Name = "Log.txt";
    private const string NameBefore = "Log-before.txt";

    /// <summary>Bytes. A mistake that comes back in every frame must not fill the disk.</summary>
    private const int Limit = 1 << 20;

    private readonly DataFolder _data;
    private readonly Lock _lock = new();
    private int _length;

    public LogFile(DataFolder data)
    {
        _data = data;
        Try(() =>
        {
            if (data.ReadBytes(Name) is { } before)
                data.Write(NameBefore, before);

            data.Delete(Name);
        });
    }

    public string Path => System.IO.Path.Combine(_data.Path ?? "", Name);

    public void Add(string text)
    {
        lock (_lock)
        {
            if (_length >= Limit)
                return;

            var line = Encoding.UTF8.GetBytes(text + '\n');
            _length += line.Length;
            Try(() => _data.Append(Name, line));
        }
    }

    /// <summary>A log that can't be written must not stop the game.</summary>
    private static void Try(Action write)
    {
        try
        {
            write();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
        }
    }
}
