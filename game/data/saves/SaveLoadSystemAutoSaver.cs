using System.Text.Json;

namespace Brimvale.Features.AutoSaver;

/// <summary>Copies each tree as text once in a while, for the day when a save file can't be read.</summary>
public sealed class SaveLoadSystemAutoSaver(World world)
{
    /// <summary>Seconds of game time between two copies of the same tree.</summary>
    public const float SAVE_COOLDOWN = 60;

    private const string _jsonSaveFilePath = "/AutoSave.json";
    private const string _jsonSaveFilePathRaids = "/AutoSaveRaids.json";

    private double _lastSaveTime;
    private double _lastRaidsSaveTime;

    static SaveLoadSystemAutoSaver() => Json.Members.Prepare<SaveData>();

    /// <summary>A copy has been written.</summary>
    public static event Action? OnSaveRequested;

    /// <summary>Turns a tree into text for nothing. The first time is slow, and would otherwise stall a frame in the second minute of play.</summary>
    public static void WarmUp(SaveData data) => Json.Members.WriteBytes(data);

    public void Save(SaveData data) => Save(data, _jsonSaveFilePath, ref _lastSaveTime);

    public void Save(RaidSaveData data) => Save(data, _jsonSaveFilePathRaids, ref _lastRaidsSaveTime);

    /// <summary>The copy, or nothing if there is none or it is damaged.</summary>
    /// <exception cref="UnreadableFileException"/>
    public SaveData? Load() => Load<SaveData>(_jsonSaveFilePath);

    /// <inheritdoc cref="Load()"/>
    public RaidSaveData? LoadRaids() => Load<RaidSaveData>(_jsonSaveFilePathRaids);

    public void Delete() => Delete(_jsonSaveFilePath);

    public void DeleteRaids() => Delete(_jsonSaveFilePathRaids);

    /// <summary>Keeps the copy of a main tree whose own file is gone, so that the new game doesn't overwrite it.</summary>
    public void SetAside()
    {
        if (world.Data.SetAside(_jsonSaveFilePath, "kept") is { } kept)
            world.Log.Warning($"The saved game is missing, so a new one begins. The last copy of the old one is kept as {kept}.");
    }

    internal static void Reset() => OnSaveRequested = null;

    internal static T Read<T>(string text) => RecordReader.Complete(Json.Members.Read<T>(text) ?? throw new JsonException("The file holds nothing."));

    private void Save<T>(T data, string path, ref double lastTime)
    {
        if (world.Time.Now < lastTime + SAVE_COOLDOWN)
            return;

        lastTime = world.Time.Now;

        try
        {
            world.Data.Write(path, Json.Members.WriteBytes(data));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            world.Log.Error($"Save file exception: {exception.Message}");
            return;
        }

        OnSaveRequested?.Invoke();
    }

    private T? Load<T>(string path) where T : class
    {
        try
        {
            return world.Data.ReadText(path) is { } text ? Read<T>(text) : null;
        }
        catch (Exception exception) when (exception is not UnreadableFileException)
        {
            world.Log.Error($"Load file exception: {exception.Message}");
            world.ReplaceDamaged(path);
            return null;
        }
    }

    private void Delete(string path)
    {
        try
        {
            world.Data.Delete(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            world.Log.Error($"Delete file exception: {exception.Message}");
        }
    }
}
