using System.Globalization;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace Engine;

/// <summary>Small values under a key that survive a restart. They are stored when they are flushed, and that survives a crash.</summary>
public sealed class Preferences(DataFolder data, Log log)
{
    private const string File = "Preferences.json";

    /// <summary>Written together with the file, for the day when that is damaged or missing.</summary>
    private const string Copy = "PreferencesCopy.json";

    /// <summary>Begins a key that has no value, and goes on with a checksum of the others. Older versions pass over it.</summary>
    private const string SealName = "checksum ";

    private Dictionary<string, string>? _values;
    private bool _isChanged;
    private bool _hasFailed;

    private Dictionary<string, string> Values => _values ??= Load();

    /// <summary>Reads them now instead of when somebody first asks for one.</summary>
    /// <exception cref="UnreadableFileException">They can't be read. Until they can, no value is told or taken.</exception>
    public void Open() => _ = Values;

    public bool Has(string key) => Values.ContainsKey(key);

    public int GetInt(string key, int otherwise = 0) =>
        int.TryParse(Values.GetValueOrDefault(key), CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public void SetInt(string key, int value) => SetText(key, value.ToString(CultureInfo.InvariantCulture));

    public float GetFloat(string key, float otherwise = 0) =>
        float.TryParse(Values.GetValueOrDefault(key), CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public void SetFloat(string key, float value) => SetText(key, value.ToString(CultureInfo.InvariantCulture));

    public string GetText(string key, string otherwise = "") => Values.GetValueOrDefault(key, otherwise);

    public void SetText(string key, string value)
    {
        if (Values.TryGetValue(key, out var old) && old == value)
            return;

        Values[key] = value;
        _isChanged = true;
    }

    public void Delete(string key) => _isChanged |= Values.Remove(key);

    /// <summary>Stores what has changed. If that fails, the next flush tries again; only the first failure in a row is logged.</summary>
    public void Flush()
    {
        if (!_isChanged)
            return;

        try
        {
            var bytes = Write(Values);

            data.InOneWrite(() =>
            {
                data.Write(File, bytes);
                data.Write(Copy, bytes);
            });

            (_isChanged, _hasFailed) = (false, false);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            if (!_hasFailed)
                log.Error(exception, "The preferences are not saved");

            _hasFailed = true;
        }
    }

    private Dictionary<string, string> Load()
    {
        var (values, damage) = Read(File);

        if (values is not null && damage is null)
            return values;

        var (copy, copyDamage) = Read(Copy);

        if (damage is not null)
            log.Error(damage, "The preferences can't be read");
        else if (copy is not null)
            log.Warning("The preferences are missing, so their last copy takes their place.");

        if (copyDamage is not null)
            log.Error(copyDamage, "The copy of the preferences can't be read");

        var isCopyWhole = copy is not null && copyDamage is null;

        // What begins without them would be written over them.
        if (!isCopyWhole && (damage as UnreadableFileException ?? copyDamage as UnreadableFileException) is { } unreadable)
            throw unreadable;

        // One wrong value is better than none at all.
        var rescued = (isCopyWhole ? copy : values ?? copy) ?? [];
        _isChanged = rescued.Count > 0;

        if (damage is not null)
            log.Guard(data, rescued, static (data, rescued) => data.SetAside(File, Write(rescued)));

        return rescued;
    }

    /// <summary>What can be read of a file, and what is wrong with it; neither if there is none.</summary>
    /// <exception cref="FileTakenException"/>
    private (Dictionary<string, string>? Values, Exception? Damage) Read(string file)
    {
        try
        {
            if (data.ReadText(file) is not { } text)
                return default;

            var entries = Json.Members.Read<Dictionary<string, string?>>(text) ?? [];
            var values = entries.Where(entry => entry.Value is not null).ToDictionary(entry => entry.Key, entry => entry.Value!);
            var seal = entries.Keys.FirstOrDefault(key => key.StartsWith(SealName, StringComparison.Ordinal) && entries[key] is null);
            return (values, seal is null || seal == Seal(values) ? null : new JsonException("The checksum is another one."));
        }
        catch (Exception exception) when (exception is JsonException or IOException and not FileTakenException)
        {
            return (null, exception);
        }
    }

    private static byte[] Write(Dictionary<string, string> values) =>
        Json.Members.WriteBytes(new Dictionary<string, string?>(values!) { [Seal(values)] = null });

    private static string Seal(Dictionary<string, string> values)
    {
        var text = string.Join('\0', values.OrderBy(entry => entry.Key, StringComparer.Ordinal).Select(entry => $"{entry.Key}\0{entry.Value}"));
        return $"{SealName}{Checksum.Of(MemoryMarshal.AsBytes(text.AsSpan())):x8}";
    }
}
