using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>Small values under a key that survive a restart. They are stored when they are flushed, and that survives a crash.</summary>
public sealed class Preferences(DataFolder data, Log log)
{
    private const string File = "Preferences.json";

    /// <summary>Written together with the file, for the day when that can't be read.</summary>
    private const string Copy = "PreferencesCopy.json";

    private Dictionary<string, string>? _values;
    private bool _isChanged;
    private bool _hasFailed;

    private Dictionary<string, string> Values => _values ??= Load();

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
            var bytes = Json.Members.WriteBytes(Values);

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
        try
        {
            return Read(File);
        }
        catch (Exception exception) when (IsDamage(exception))
        {
            log.Error(exception, "The preferences are damaged. Their last copy takes their place");
        }

        var values = LoadCopy();
        log.Guard(data, values, static (data, values) => data.SetAside(File, Json.Members.WriteBytes(values)));
        return values;
    }

    private Dictionary<string, string> LoadCopy()
    {
        try
        {
            return Read(Copy);
        }
        catch (Exception exception) when (IsDamage(exception))
        {
            log.Error(exception, "The copy of the preferences is damaged, too, so they start anew");
            return [];
        }
    }

    private Dictionary<string, string> Read(string file) =>
        data.ReadText(file) is { } text && Json.Members.Read<Dictionary<string, string>>(text) is { } values
            ? values.Where(entry => entry.Value is not null).ToDictionary()
            : [];

    private static bool IsDamage(Exception exception) => exception is JsonException or IOException or UnauthorizedAccessException;
}
