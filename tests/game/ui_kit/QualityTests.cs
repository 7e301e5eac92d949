/*
 * Covers the automatic quality presets, the reading of their saved settings, and a layout that
 * leaves room for a banner. The quality tests start the game through InEmptyScene, which first
 * puts the wanted save text into the data folder; they then compare the controller with the
 * renderer and the stored preferences.
 */
using Brimvale.Helpers;
using Brimvale.Perfomance;
using Engine;
using Tests.Core;

namespace Tests.UiKit;

public sealed class QualityTests
{
    /// <summary>
    /// The limit lies between the two rates: 45.1 frames per second keep preset 2, while 44.9 lead
    /// to 1 after 11 s and to 0 after 73 s in all.
    /// </summary>
    [Theory]
    [InlineData(45.1f, 2, 2)]
    [InlineData(44.9f, 1, 0)]
    public void Each_slow_window_drops_one_preset(float framesPerSecond, int afterFirst, int afterThird)
    {
        using var run = InEmptyScene(saved: null);
        var quality = run.Get<AdaptivePerformanceController>();
        quality.SetAutoQuality(true);

        void Play(int seconds)
        {
            run.World.Step(0);

            // Steps of 1 / framesPerSecond add up to the wanted seconds, give or take a frame: 11
            // s at 44.9 makes 494 steps.
            for (var frame = 0; frame < seconds * framesPerSecond; frame++)
                run.World.Step(1 / framesPerSecond);
        }

        Play(11);
        Assert.Equal(afterFirst, quality.CurrentQualityLevel);
        Play(62);
        Assert.Equal((Quality)afterThird, run.World.Drawing.Quality);
        Assert.Equal($$"""{"AutoQualitySettings":true,"QualitySettings":{{afterThird}}}""", run.World.Preferences.GetText("SaveData"));
    }

    [Theory]
    [InlineData("""{"AutoQualitySettings":false,"QualitySettings":7}""", 2, false)]
    [InlineData("""{"QualitySettings":-3}""", 0, true)]
    [InlineData("{broken", 2, true)]
    public void The_start_takes_the_preset_nearest_to_the_saved_one(string saved, int level, bool isAuto)
    {
        using var run = InEmptyScene(saved);
        var quality = run.Get<AdaptivePerformanceController>();
        // A preset of 3 is out of range and has to be ignored, not clamped: the second row stays
        // at 0. The saved text must also remain as it was, even when it can't be read.
        quality.SetQualityLevelSettings(3);
        Assert.Equal((level, isAuto, saved), (quality.CurrentQualityLevel, quality.IsAutoQuality, run.World.Preferences.GetText("SaveData")));
    }

    [Theory]
    [InlineData(440, 216)]
    [InlineData(0, 0)]
    public void A_layout_keeps_clear_of_the_banner_without_an_earlier_refresh(float pixelsPerInch, float banner)
    {
        using var kit = new KitWorld("""{ "rect": {}, "SafeAreaLayout": {} }""", world =>
        {
            // The screen is set up before the layout is created, so the layout has to work out the
            // banner itself. 216 of 2340 pixels give an anchor of about 0.092.
            world.Screen.Resize(1080, 2340);
            world.Screen.PixelsPerInch = pixelsPerInch;
        });

        Assert.Equal(banner / 2340, ((UiRect)kit.Root.Transform).AnchorMin.Y, 1e-5f);
        Assert.Equal(System.Numerics.Vector2.One, SafeArea.AnchorMax);
    }

    private static GameRun InEmptyScene(string? saved)
    {
        var files = new DataFolder();

        // A first world writes and flushes the preferences and is disposed before the real run
        // opens the same files. With null no save is written.
        using (var before = new TestWorld(DevWorld.Options with { Data = files }))
        {
            if (saved is not null)
                before.World.Preferences.SetText("SaveData", saved);

            before.World.Preferences.Flush();
        }

        var run = new GameRun(files, "animations");
        run.Until(() => run.Scene == "animations");
        return run;
    }
}
