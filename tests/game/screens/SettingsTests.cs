/*
 * Works the settings window with the finger and compares its labels with the saved values and the
 * state of the engine. Open presses the button in the HUD; Click, Part and Text then find parts of
 * the window by the end of their path. The tests work on _run, which one of them replaces with a
 * second game on the same files to see what was saved. xUnit makes a new instance for each test,
 * so each one starts with its own run.
 */
using System.Numerics;
using Brimvale.Perfomance;
using Engine;
using Game;
using Game.Core;
using Game.UI;
using Tests.Core;

namespace Tests.Screens;

public sealed class SettingsTests : IDisposable
{
    /// <summary>
    /// Not readonly, because the restart puts a new game here. Dispose ends whichever game is the
    /// current one.
    /// </summary>
    private GameRun _run = GameRun.InFirstLevel();

    [Fact]
    public void The_window_holds_the_game_and_its_choices_outlast_a_restart()
    {
        Open();
        Assert.Equal(0, _run.World.Time.Scale);
        Click("Vibration/Switch");
        Click("Graphics/Stepper/Back");
        Click("Language/Stepper/Back");
        // One step back from English is German. The apply button already speaks the chosen
        // language, while the title waits until it is applied.
        Assert.Equal(("SETTINGS", "ANWENDEN"), (Text("Head/Title"), Text("Apply/Text")));

        Click("Language/Apply");
        Assert.Equal(("EINSTELLUNGEN", "Mittel", false), (Text("Head/Title"), Text("Graphics/Stepper/Value"), Part("Language/Apply").IsActive));
        Click("Head/Close");
        _run.Run(seconds: 0.5f);
        Assert.Equal((1, false), (_run.World.Time.Scale, Part("Screen").IsActive));

        // The files are taken from the old run, which must end before the next one starts on them.
        var files = _run.Files;
        _run.Dispose();
        _run = GameRun.InFirstLevel(files);
        // A quality chosen by hand also switches the automatic choice off, and that too must be
        // saved.
        Assert.Equal(
            (false, Quality.Medium, false, VantrelLanguages.German),
            (Taptic.TapticOn, _run.World.Drawing.Quality, _run.Get<AdaptivePerformanceController>().IsAutoQuality, Localization.Instance.CurrentLanguage));
    }

    [Fact]
    public void A_channels_switch_and_slider_move_each_other()
    {
        Open();
        var (slider, toggle) = (Part("Music/Slider").Get<Slider>()!, Part("Music/Switch").Get<Toggle>()!);
        slider.Value = 0;
        Assert.Equal((false, 0, -80), (toggle.IsOn, SettingsSaveHandler.MusicVolume, _run.World.Sound.VolumeOf("musicVolume")));

        Click("Music/Switch");
        // The slider was at zero when the music was switched on, so it gets 0.1 instead of a
        // silent channel.
        Assert.Equal((0.1f, 0.1f), (slider.Value, SettingsSaveHandler.MusicVolume));
        Click("Music/Switch");
        // Switching off moves the slider to 0 but leaves the saved volume at 0.1; only the flag
        // says that the music is off.
        Assert.Equal((0, 0.1f, false), (slider.Value, SettingsSaveHandler.MusicVolume, SettingsSaveHandler.IsMusic));

        // The finger lands in the middle of the slider. Half the volume is 20 * log10(0.5), about
        // -6 decibels.
        Click("Music/Slider");
        Assert.True(toggle.IsOn);
        Assert.Equal(-6, _run.World.Sound.VolumeOf("musicVolume"), 0.1f);
        Assert.Equal(0, _run.World.Sound.VolumeOf("soundVolume"));
    }

    [Fact]
    public void Languages_go_round_and_one_that_was_not_applied_is_forgotten()
    {
        Open();

        for (var i = 0; i < 3; i++)
            Click("Language/Stepper/Back");

        Assert.Equal("简体中文", Text("Language/Stepper/Value"));
        Click("Head/Close");
        _run.Run(seconds: 0.5f);
        Open();
        Assert.Equal(("English", "Language", false), (Text("Language/Stepper/Value"), Text("Language/Name"), Part("Language/Apply").IsActive));
    }

    [Fact]
    public void The_remote_configuration_decides_on_languages_and_community_whose_bonus_is_paid_once()
    {
        // Not the address of a web page, so that no browser opens.
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { IsLocalizationEnabled = false, DiscordLink = "file:///bin/sh", GemsShowAfterLevel = -1 };
        var gems = CharacterSaveHandler.GemsCount;
        Open();
        Assert.Equal((false, "GET +20"), (Part("Language").IsActive, Text("Bonus/Gems")));

        // The second press pays nothing more, but it still tries the link, so there are two
        // errors.
        Click("Community");
        Click("Community");
        Assert.Equal((gems + 20, true, false), (CharacterSaveHandler.GemsCount, GeneralSaveHandler.IsDiscordClicked, Part("Bonus").IsActive));
        Assert.Equal(2, _run.Errors.Count(error => error.StartsWith("Can't open")));
    }

    public void Dispose() => _run.Dispose();

    private void Open()
    {
        // The first second lets the scene, or a window that was just closed, come to rest before
        // the press.
        _run.Run(seconds: 1);
        Click(_run.Find<GameSettingsButton>().Object);
        _run.Run(seconds: 0.5f);
    }

    /// <summary>
    /// The slash before the path makes the first name match in full, and exactly one part may fit.
    /// Hidden parts are found too, so a test can ask whether they are active.
    /// </summary>
    private SceneObject Part(string path) => Below(_run.Get<GameSettingsController>().Transform).Single(part => part.Path.EndsWith($"/{path}"));

    private static IEnumerable<SceneObject> Below(Transform root) => root.Children.SelectMany(Below).Prepend(root.Object);

    private string Text(string path) => Part(path).Get<Label>()!.Text;

    private void Click(string path) => Click(Part(path));

    private void Click(SceneObject target)
    {
        // The layout has to be up to date before the centre is read. The matrix takes that point
        // from the part's own space to the finger's, and the steps let the game see the press and
        // the release separately.
        _run.World.Ui.Rebuild();
        var rect = (UiRect)target.Transform;
        _run.Finger.Press(Vector3.Transform(new Vector3(rect.Area.Centre, 0), rect.Matrix).AsVector2());
        _run.Step();
        _run.Finger.Release();
        _run.Step();
    }
}
