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
    private readonly HashSet<string> _unwrittenFiles = [];
    private int _openChanges;
    private bool _isSaveDue;

    public bool IsSavingFailed => _unwrittenFiles.Count > 0;

    public SaveData Data { get; private set; } = null!;

    public RaidSaveData RaidData { get; private set; } = null!;

    public void Initialize()
    {
        Data = Load(_saveFilePath, RecordReader.ReadAll<SaveData>, WriteMain, _saveLoadSystemAutoSaver.Load);

        if (!world.Data.Exists(_saveFilePath))
        {
            world.Log.Guard(_saveLoadSystemAutoSaver, static copies => copies.SetAside());
            Save();
        }

        RaidData = Load(_saveRaidsFilePath, ReadRaids, Json.Members.WriteBytes, _saveLoadSystemAutoSaver.LoadRaids);

        if (!world.Data.Exists(_saveRaidsFilePath))
            SaveRaids();

        SaveLoadSystemAutoSaver.WarmUp(Data);
    }

    public void Save()
    {
        _isSaveDue = true;

        if (_openChanges == 0)
            WriteDueSave();
    }

    public void SaveRaids()
    {
        WriteDueSave();
        TryWrite(_saveRaidsFilePath, Json.Members.WriteBytes(RaidData));
        _saveLoadSystemAutoSaver.Save(RaidData);
    }

    public void InOneWrite(Action change)
    {
        _openChanges++;

        try
        {
            change();
        }
        finally
        {
            if (--_openChanges == 0)
                WriteDueSave();
        }
    }

    public void Delete()
    {
        if (!world.Data.Exists(_saveFilePath))
            return;

        Data = new SaveData();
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

    private void WriteDueSave()
    {
        if (!_isSaveDue)
            return;

        _isSaveDue = false;

        if (!TryWrite(_saveFilePath, _writer.WriteAll(Data)))
            return;

        _saveLoadSystemAutoSaver.Save(Data);

        // The disk works again, and the raid's tree may not be saved by itself for a long time.
        if (_unwrittenFiles.Contains(_saveRaidsFilePath))
            SaveRaids();
    }

    /// <summary>Logs only the first failure in a row: a full disk would fail twenty times a second.</summary>
    private bool TryWrite(string path, ReadOnlySpan<byte> bytes)
    {
        try
        {
            world.Data.Write(path, bytes);
            _unwrittenFiles.Remove(path);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            if (_unwrittenFiles.Add(path))
                world.Log.Error($"Save file exception: {exception.Message}");

            return false;
        }
    }

    private T Load<T>(string path, Func<byte[], T> read, Func<T, byte[]> write, Func<T?> loadBackup) where T : class, new()
    {
        try
        {
            return world.Data.ReadBytes(path) is { } bytes ? read(bytes) : new T();
        }
        catch (Exception exception)
        {
            // Whatever has happened to the file, the game must start.
            world.Log.Error($"Serialization error: {exception.Message}");
            var tree = loadBackup() ?? new T();
            world.ReplaceDamaged(path, write(tree));
            return tree;
        }
    }
}
