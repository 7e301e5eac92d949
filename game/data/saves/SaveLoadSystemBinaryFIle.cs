/*
 * Loads, holds and writes the two save trees, and keeps a text copy of each through the
 * auto-saver. Initialize has to run first, because Data and RaidData are null until then. A save
 * sets the flag of its tree and goes through InOneWrite, which runs the change, writes the flagged
 * trees, notes a failure or its end, and then offers the same trees to the auto-saver. Loading
 * falls back on that copy when a file is damaged or can't be read.
 */
using System.Text;
using Brimvale.Features.AutoSaver;

namespace SaveLoadSystem;

/// <summary>Keeps the trees in the data folder: the main one as records, the raid's as text.</summary>
public sealed class SaveLoadSystemBinaryFIle(World world) : ISaveLoadSystem
{
    private const string _saveFilePath = "/Save.dat";
    private const string _saveRaidsFilePath = "/RaidsSave.dat";

    private readonly SaveLoadSystemAutoSaver _saveLoadSystemAutoSaver = new(world);
    private readonly RecordWriter _writer = new();
    private bool _isInChange;
    private bool _isSaveDue;
    private bool _isRaidSaveDue;
    private string? _failure;

    public bool IsSavingFailed => (_failure ?? world.Data.Obstacle) is not null;

    public SaveData Data { get; private set; } = null!;

    public RaidSaveData RaidData { get; private set; } = null!;

    public void Initialize()
    {
        try
        {
            LoadAll();
        }
        catch (UnreadableFileException exception)
        {
            // A new game, or an older copy, would take the place of a file that may be whole.
            throw new LaunchException(LaunchProblem.CannotRead, $"The game can't start. {exception.Message}", exception, exception.Path);
        }
    }

    public void Save()
    {
        // Inside a running change this only leaves the flag for the outer call; otherwise the
        // empty change makes the write happen at once.
        _isSaveDue = true;
        InOneWrite(static () => { });
    }

    public void SaveRaids()
    {
        _isRaidSaveDue = true;
        InOneWrite(static () => { });
    }

    public void InOneWrite(Action change)
    {
        // A nested call joins the outer change, whose WriteAfter writes at the end: three saves
        // within one change make one write of the tree.
        if (_isInChange)
        {
            change();
            return;
        }

        _isInChange = true;

        try
        {
            world.Data.InOneWrite(() => WriteAfter(change));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Tell(exception.Message);
            // The flags stay set, so the next write of either tree brings this one along.
            return;
        }
        finally
        {
            _isInChange = false;
        }

        Tell(world.Data.Obstacle);
        Copy();
    }

    public void Delete()
    {
        if (!world.Data.Exists(_saveFilePath))
            return;

        Data = new SaveData();
        // Comes before the deletion of the copy, because the save may itself make a copy, which
        // then goes as well.
        Save();
        _saveLoadSystemAutoSaver.Delete();
    }

    public void DeleteRaids()
    {
        if (!world.Data.Exists(_saveRaidsFilePath))
            return;

        RaidData = new RaidSaveData();
        SaveRaids();
        _saveLoadSystemAutoSaver.DeleteRaids();
    }

    public void CleanLocationData()
    {
        Data.CleanLocationData();
        Save();
    }

    public void CleanRaidData()
    {
        RaidData.CleanProgress();
        SaveRaids();
    }

    private static RaidSaveData ReadRaids(byte[] bytes) => SaveLoadSystemAutoSaver.Read<RaidSaveData>(Encoding.UTF8.GetString(bytes));

    private byte[] WriteMain(SaveData data) => _writer.WriteAll(data).ToArray();

    private void LoadAll()
    {
        Data = Load(_saveFilePath, RecordReader.ReadAll<SaveData>, WriteMain, _saveLoadSystemAutoSaver.Load);

        if (!world.Data.Exists(_saveFilePath))
        {
            // Has to come before the save, which may write a new copy over the old one. RaidData
            // is still null at that save, but its flag isn't set, so only the main tree is
            // written.
            world.Log.Guard(_saveLoadSystemAutoSaver, static copies => copies.SetAside());
            Save();
        }

        RaidData = Load(_saveRaidsFilePath, ReadRaids, Json.Members.WriteBytes, _saveLoadSystemAutoSaver.LoadRaids);

        if (!world.Data.Exists(_saveRaidsFilePath))
            SaveRaids();

        SaveLoadSystemAutoSaver.WarmUp(Data);
    }

    /// <summary>Ends a change with the trees that it wants saved.</summary>
    private void WriteAfter(Action change)
    {
        try
        {
            change();
        }
        finally
        {
            // Reached even if the change throws, so what it had asked to save up to then is still
            // written.
            if (_isSaveDue)
                world.Data.Write(_saveFilePath, _writer.WriteAll(Data));

            if (_isRaidSaveDue)
                world.Data.Write(_saveRaidsFilePath, Json.Members.WriteBytes(RaidData));
        }
    }

    /// <param name="failure">Why something is not saved, or not where it belongs.</param>
    private void Tell(string? failure)
    {
        // A full disk would fail twenty times a second.
        if (failure is not null && _failure is null)
            world.Log.Error($"Save file exception: {failure}");

        _failure = failure;
    }

    private void Copy()
    {
        // The auto-saver skips a copy that comes too soon after the last, yet the flags are
        // cleared all the same: the copy then waits for a later save of that tree.
        if (_isSaveDue)
            _saveLoadSystemAutoSaver.Save(Data);

        if (_isRaidSaveDue)
            _saveLoadSystemAutoSaver.Save(RaidData);

        (_isSaveDue, _isRaidSaveDue) = (false, false);
    }

    private T Load<T>(string path, Func<byte[], T> read, Func<T, byte[]> write, Func<T?> loadBackup) where T : class, new()
    {
        try
        {
            // A missing file gives a new tree, without a look at the copy.
            return world.Data.ReadBytes(path) is { } bytes ? read(bytes) : new T();
        }
        catch (Exception exception) when (exception is not FileTakenException)
        {
            // Whatever has happened to the file, its last copy goes on.
            world.Log.Error($"Serialization error: {exception.Message}");
            var tree = loadBackup();

            // The disk may have the whole game again at the next start.
            if (tree is null && exception is UnreadableFileException)
                throw;

            // Without a copy, this is reached only if the file's content was the trouble, not
            // access to it. The tree chosen here is also written in the damaged file's place.
            tree ??= new T();
            world.ReplaceDamaged(path, write(tree));
            return tree;
        }
    }
}
