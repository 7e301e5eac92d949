/*
 * Applies a preset to the drawing settings and keeps its level and the automatic flag in the
 * preferences. OnCreate loads them, applies the nearest preset and, in automatic mode, starts two
 * routines that share a sum and a count: RecordFPS fills them, and CheckFPS averages and clears
 * them after each window and lets ChoseSettings step down. The scene loader's events switch the
 * recording on and off. Construct must have supplied the loader before OnCreate subscribes to it.
 */
using System.Globalization;
using System.Text.Json;

namespace Brimvale.Perfomance;

/// <summary>
/// Applies one of three graphics presets. In automatic mode it measures the frame rate in windows, and drops one preset
/// after each slow window; it never raises the quality.
/// </summary>
public sealed class AdaptivePerformanceController : Component
{
    private const string SaveKey = "SaveData";

    [Authored] private readonly int targetFPS = 60;

    /// <summary>A window is slow if its average lies more than so many frames a second below the target.</summary>
    [Authored] private readonly int setDownSettingsOffset = 15;
    [Authored] private readonly PresetSettings highQualityPreset = null!;
    [Authored] private readonly PresetSettings mediumQualityPreset = null!;
    [Authored] private readonly PresetSettings lowQualityPreset = null!;

    /// <summary>Seconds of the successive windows; the last one repeats.</summary>
    [Authored] private readonly List<int> checkFPSPause = [];

    private SceneLoader sceneLoader = null!;
    private PresetSettings[] settings = [];
    private PresetSettings curGraphicPreset = null!;
    /// <summary>
    /// False until the first scene has loaded, and again during each later load, so that loading
    /// doesn't count as slow play.
    /// </summary>
    private bool isRecorded;
    private float recordFPS;
    private int recordFrame;
    /// <summary>
    /// Disabling automatic mode doesn't reset this, so enabling it again goes on with the window
    /// length it had reached.
    /// </summary>
    private int curCheckFPSIndex;

    /// <summary>Automatic mode has dropped to this level.</summary>
    public static event Action<int>? OnQualityChangeEvent;

    public SaveData SettingsData { get; private set; } = new();

    public bool IsAutoQuality => SettingsData.AutoQualitySettings;

    public int CurrentQualityLevel => curGraphicPreset.qualityLevel;

    [Inject]
    public void Construct(SceneLoader loader) => sceneLoader = loader;

    public void SetAutoQuality(bool isAuto)
    {
        if (isAuto)
            EnableAutoSettings();
        else
            DisableAutoSettings();

        SettingsData.AutoQualitySettings = isAuto;
        Save();
    }

    /// <summary>A level that no preset has changes nothing.</summary>
    public void SetQualityLevelSettings(int qualityLevel)
    {
        if (qualityLevel == CurrentQualityLevel || Array.Find(settings, preset => preset.qualityLevel == qualityLevel) is not { } chosen)
            return;

        // Automatic mode stays as it was: if it is on, its routines run on and may still step down
        // from the chosen level.
        Apply(chosen);
        Save();
    }

    /// <param name="screenResolutionPercent">Share of the window's width and height that the scene is drawn in; 1 is all.</param>
    public void SetScreenResolution(float screenResolutionPercent) => World.Drawing.Resolution = screenResolutionPercent;

    public void EnableAutoSettings()
    {
        // Without this, a second call would leave two pairs of routines working on the same sums.
        DisableAutoSettings();

        // No windows means no measuring; CheckFPS relies on this, since its index would be -1 for
        // an empty list.
        if (checkFPSPause.Count == 0)
            return;

        Run(RecordFPS());
        Run(CheckFPS());
    }

    public void DisableAutoSettings()
    {
        (recordFPS, recordFrame) = (0, 0);
        StopRoutines();
    }

    /// <summary>
    /// The event is static, so its subscribers outlive the component unless they are dropped here.
    /// </summary>
    internal static void Reset() => OnQualityChangeEvent = null;

    protected override void OnCreate()
    {
        SettingsData = Load();
        sceneLoader.OnSceneStartLoading += OnSceneStartLoading;
        sceneLoader.OnSceneLoaded += OnSceneLoaded;
        settings = [highQualityPreset, mediumQualityPreset, lowQualityPreset];
        // A saved level that no preset has still finds the nearest: with presets at 2, 1 and 0, a
        // saved 7 is 5, 6 and 7 away and gives the first. On a tie the earlier preset in the array
        // wins. The long keeps the subtraction from overflowing on an extreme saved number.
        Apply(settings.MinBy(preset => Math.Abs((long)SettingsData.QualitySettings - preset.qualityLevel))!);

        if (IsAutoQuality)
            EnableAutoSettings();
    }

    protected override void OnDestroy()
    {
        // The loader's events would otherwise go on calling this component after its end.
        sceneLoader.OnSceneStartLoading -= OnSceneStartLoading;
        sceneLoader.OnSceneLoaded -= OnSceneLoaded;
    }

    private void OnSceneStartLoading(SceneData scene, bool mayActivate) => isRecorded = false;

    private void OnSceneLoaded(SceneData scene) => isRecorded = true;

    private void Apply(PresetSettings preset)
    {
        curGraphicPreset = preset;
        preset.ApplyTo(World.Drawing);
    }

    private IEnumerator<Wait> RecordFPS()
    {
        while (true)
        {
            var seconds = World.Time.RealDelta;

            // A frame of no length would make the average infinite.
            if (!isRecorded || seconds <= 0)
            {
                yield return Wait.NextFrame;
                continue;
            }

            // The result is a mean of rates: frames of 0.02 and 0.01 seconds add 50 and 100, which
            // makes 75.
            recordFPS += 1 / seconds;
            recordFrame++;
            yield return Wait.Seconds(seconds);
        }
    }

    private IEnumerator<Wait> CheckFPS()
    {
        while (true)
        {
            var seconds = checkFPSPause[Math.Min(curCheckFPSIndex, checkFPSPause.Count - 1)];
            World.Log.Message(seconds.ToString(CultureInfo.InvariantCulture));
            yield return Wait.Seconds(seconds);

            // A window spent wholly on loading has no samples, so it gives no verdict.
            if (recordFrame > 0)
                ChoseSettings(recordFPS / recordFrame);

            (recordFPS, recordFrame) = (0, 0);
            curCheckFPSIndex++;
            // ChoseSettings doesn't save, so a drop reaches the preferences here.
            Save();
        }
    }

    private void ChoseSettings(float avgFPS)
    {
        // With the defaults, an average of 45 lies exactly 15 below the target and passes, while
        // 44.9 is slow. The rounding lets 59.6 count as 60, even with an offset of 0.
        var isSlow = MathF.Round(avgFPS) < targetFPS && targetFPS - avgFPS > setDownSettingsOffset;

        // Takes the first match in the order high, medium, low, so a drop is to the nearest lower
        // level only while the levels fall in that order. If nothing lower may be chosen, the
        // preset stays and no event is raised.
        if (isSlow && Array.Find(settings, preset => preset.isAutoChange && preset.qualityLevel < CurrentQualityLevel) is { } lower)
        {
            Apply(lower);
            OnQualityChangeEvent?.Invoke(lower.qualityLevel);
        }
    }

    private SaveData Load()
    {
        try
        {
            // A missing entry reads as an empty object and so keeps the defaults of SaveData; the
            // text "null" gives null, which the fallback catches.
            return Json.Members.Read<SaveData>(World.Preferences.GetText(SaveKey, "{}")) ?? new SaveData();
        }
        catch (JsonException exception)
        {
            World.Log.Warning($"The saved graphics settings can't be read, so the defaults are used: {exception.Message}");
            return new SaveData();
        }
    }

    private void Save()
    {
        // The level comes from the preset in use, so callers apply first and save afterwards.
        SettingsData.QualitySettings = CurrentQualityLevel;
        World.Preferences.SetText(SaveKey, Json.Members.Write(SettingsData));
        World.Preferences.Flush();
    }

    public sealed class SaveData
    {
        public bool AutoQualitySettings { get; set; } = true;

        public int QualitySettings { get; set; } = 2;
    }
}
