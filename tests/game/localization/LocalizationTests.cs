/*
 * Checks how texts, their values and their fonts follow the chosen language. The constructor opens
 * a world on a temporary content folder with a few known texts in English, German and Japanese,
 * and languages without a text fall back to English. Tests attach labels through setters, switch
 * the language on the shared service and read the labels again. The service is reached through a
 * static instance, so Dispose also resets the game's static state after it has closed the world
 * and the folder.
 */
using System.Globalization;
using Engine;
using Game;
using Game.Core;
using Game.Entity;
using Tests.Content;
using VantrelSpace;
using static Game.VantrelLanguages;
using Path = System.IO.Path;

namespace Tests.Localisation;

public sealed class LocalizationTests : IDisposable
{
    private readonly ContentFolder _folder = TextFolder.Create();
    private TestWorld _run;

    public LocalizationTests() => _run = new TestWorld(TextFolder.Options(_folder));

    private static LocalizationService Service => Localization.Instance;

    [Theory]
    [InlineData("de-AT", null, German, "Holz")]
    [InlineData("zh-CN", null, Chinese, "Wood")]
    [InlineData("zh-TW", null, Chinese, "Wood")]
    [InlineData("el-GR", null, Greek, "Wood")]
    [InlineData("", null, English, "Wood")]
    [InlineData("zh-CN", "Japanese", Japanese, "木材")]
    [InlineData("de-DE", "japanese", German, "Holz")]
    [InlineData("de-DE", "22", German, "Holz")]
    public void The_start_language_is_the_saved_one_or_else_the_systems(string system, string? saved, VantrelLanguages language, string wood)
    {
        // The device's language is an option of the world, so the world from the constructor is
        // closed and another one opened with the wanted culture.
        _run.Dispose();
        _run = new TestWorld(TextFolder.Options(_folder) with { Device = new Device { Language = new CultureInfo(system) } });

        // Has to be saved before OnServiceCreated, which picks the language. Only the exact name
        // counts: "japanese" and "22" are passed over, and the system's German is used.
        if (saved is not null)
            _run.World.Preferences.SetText("language_key", saved);

        Service.OnServiceCreated();
        // Asking for Unknown yields the text in the current language. Chinese and Greek are chosen
        // as languages, yet "wood" has no text in them and stays English.
        Assert.Equal((language, wood), (Service.CurrentLanguage, Service.GetText("wood", "", "", Unknown).Text));
        Assert.Contains((LogLevel.Message, $"Current language => {language}"), _run.Logged);
    }

    [Fact]
    public void While_English_is_forced_a_choice_is_only_remembered()
    {
        // With this flag on, the choice of Japanese is written to the preferences while the texts
        // stay English.
        Service.IsNeedOvverideLanguage = true;
        Service.SetLanguages(Japanese);
        Service.SaveCurrentLanguage();
        Assert.Equal(("Wood", "Japanese"), (Service.GetText("wood", "", "", Unknown).Text, _run.World.Preferences.GetText("language_key")));
        // For a key that doesn't exist, the caller's own default comes back.
        Assert.Equal(new LocalizationSetData("given"), Service.GetText("nothing", "given", "", Unknown));
    }

    [Fact]
    public void A_value_is_replaced_by_its_index_and_an_index_outside_changes_nothing()
    {
        var label = NewLabel("Roboto-Medium");
        var text = new LocalizationTextFormatObjects { LocalizationObject = Text("wood") };
        text.AdditionalFormatObjects.Add(new FormatObject("old"));

        text.AdditionalFormatObjects.SetDataToIndex("new", 0);
        // The list has one entry, so index 1 is outside: the call neither throws nor appends
        // "lost".
        text.AdditionalFormatObjects.SetDataToIndex("lost", 1);
        text.Show(label);

        // "Wood" has no placeholder, and this kind of text puts its values behind it, separated by
        // a space.
        Assert.Equal("Wood new", label.Text);
    }

    [Fact]
    public void Labels_follow_the_language_with_their_values_and_keep_their_looks()
    {
        var (heading, plain) = (NewLabel("Roboto-Black", "Outline"), NewLabel("Roboto-Medium"));
        var kills = new LocalizationTextFormatToLocalizationText { LocalizationObject = Text("kills") };
        // One of the values is itself a localized text, so a change of language has to translate
        // the value as well as the pattern around it.
        kills.Show(heading, 3, Text("wood"));
        new LocalizationTextFormatObjects { LocalizationObject = Text("kills") }.Show(plain, 4, "x");

        Service.SetLanguages(Japanese);
        // The Japanese pattern "{1}体中{0}体" turns the values round: 木材 takes {1} and 3 takes {0}.
        // The Japanese font is added to the label's own, and the variant stays.
        Assert.Equal(("木材体中3体", "Roboto-Black+Japanese-Bold", "Outline"), (heading.Text, heading.Font!.Name, heading.Variant));
        // This kind of text leaves placeholders as they are and only appends its values, hence the
        // visible braces.
        Assert.Equal(("{1}体中{0}体 4 x", "Roboto-Medium+Japanese-Bold", ""), (plain.Text, plain.Font!.Name, plain.Variant));

        // Taken while Japanese is in use, to see below that leaving the language unloads its font.
        // Korean has no texts here, so the labels return to English and to their plain font.
        var japanese = Service.Settings.GetFontVariant(Japanese, "Black Outline")!;
        Service.SetLanguages(Korean);
        Assert.Equal(("3 of Wood", "Roboto-Black", "Outline", false), (heading.Text, heading.Font.Name, heading.Variant, japanese.IsLoaded));
    }

    [Fact]
    public void A_setter_lets_go_of_a_label_that_is_gone_or_shows_something_else()
    {
        var (shared, left, taken, gone) = (NewLabel(), NewLabel(), NewLabel(), NewLabel());
        Setter("odd").SetupText(NewLabel());
        Setter("wood").SetupText(shared);
        // A second setter takes over the label, so the first must not write "Holz" into it when
        // the language changes.
        Setter("odd").SetupText(shared);
        var moving = Setter("wood");
        moving.SetupText(left);
        // One setter serves one label at a time: moving on to "taken" releases "left", which keeps
        // its English text.
        moving.SetupText(taken);
        Setter("wood").SetupText(gone);
        // The label is destroyed while its setter is still attached. The change of language has to
        // pass it by, so its text stays "Wood".
        gone.Object.DestroyNow();

        Service.SetLanguages(German);
        Assert.Equal((Text("odd").Find(German)!.TextVariant, "Wood", "Holz", "Wood"), (shared.Text, left.Text, taken.Text, gone.Text));
    }

    [Fact]
    public void A_missing_value_or_a_failing_subscriber_is_logged_and_harms_no_other_text()
    {
        var label = NewLabel();
        var setter = new SimpleFormatSet { LocalizationObject = Text("wood") };
        // Registered before the label's setter. If handlers are called in order of registration,
        // the label turns German only when the service carries on after the exception.
        Service.SubscribeToLanguageChangeEvent("wood", "", "", _ => throw new InvalidOperationException());
        setter.SetObject(": 5");
        setter.SetupText(label);
        Service.SetLanguages(German);
        setter.SetupText(label);

        Assert.Equal(("Holz: 5", 2), (label.Text, _run.World.Log.ErrorCount));
    }

    [Fact]
    public void Remote_texts_replace_existing_ones_unless_their_placeholders_are_wrong()
    {
        // An empty cell keeps the old text, as with "Holz", and a null row is skipped. For "kills"
        // the English row has {2} instead of {1} and the German one a stray brace, so both are
        // refused, while the Japanese one may change the order of its words.
        Service.Settings.Setup(
        [
            new LocalizationData { code = "wood", en = "Timber", de = "", jp = "材木", fr = "Bois" },
            new LocalizationData { code = "kills", en = "{0} of {2}", de = "{0} von {1} {", jp = "{0}/{1}" },
            new LocalizationData { code = "new", en = "New", de = "Neu" },
            null,
        ]);

        string[] In(string key) => [.. new[] { English, German, Japanese, French }.Select(language => Service.GetText(key, "", "", language).Text)];
        // French had no text for "wood", so "Bois" isn't taken in and the new English text is
        // shown.
        Assert.Equal(["Timber", "Holz", "材木", "Timber"], In("wood"));
        Assert.Equal(["{0} of {1}", "{0} von {1}", "{0}/{1}", "{0} of {1}"], In("kills"));
        // A new key brings only its English text; "Neu" is ignored because there was no German
        // text to replace.
        Assert.Equal(["New", "New", "New", "New"], In("new"));
        // One warning for each of the two refused texts of "kills".
        Assert.Equal(2, _run.Logged.Count(entry => entry.Level == LogLevel.Warning));
    }

    [Fact]
    public void A_language_whose_font_is_missing_is_shown_in_English()
    {
        // Deleting the file works here because the font is loaded only when Japanese is chosen
        // below.
        File.Delete(Path.Combine(_folder.Path, "fonts/Japanese-Bold.otf"));
        var label = NewLabel();
        Setter("wood").SetupText(label);
        Service.SetLanguages(Japanese);

        Assert.Equal("Wood", label.Text);
        // Single also fails if the missing font is reported more than once.
        Assert.StartsWith("A font is missing", _run.Logged.Single(entry => entry.Level == LogLevel.Error).Text);

        // The fallback fonts are tried in turn, and the missing one comes before the Korean one.
        label.Text = "한";
        Assert.True(label.PreferredSize.X > 0);
    }

    [Fact]
    public void Two_texts_with_one_key_are_refused()
    {
        // The key already stands in yard.json. The file can still be added at this point because
        // the texts are read on the first request, which is also where the error comes out, with
        // file and line.
        _folder.With("localization/en/zoo.json", """{ "wood": "Forest" }""");
        Assert.Contains("zoo.json:1: wood: SameCodes=>wood", Assert.Throws<ContentException>(() => Text("wood")).Message);
    }

    [Fact]
    public void A_system_font_is_found_by_its_family_dressed_and_remembered()
    {
        var files = Directory.GetFiles(Path.Combine(_folder.Path, "fonts"));
        var families = _run.World.Assets.Get<SystemFontVariationsSettings>("system_fonts");
        // The override raises the outline from 1 to 3. Softness has none and keeps the source's 2.
        var wider = new ShaderPropertyOverride { PropertyName = "Outline", IntProperty = 3 };
        var extensions = new FontMaterialExtensionsSettings { FontMaterialOverridesForLanguages = { [English] = [wider] } };
        var source = new TextMaterial { Outline = 1, Softness = 2 };

        var font = DynamicTMPFontLoader.CreateAndSaveTMPFontAsset("ru", source, extensions, families, files)!;
        Assert.Equal((3, 2), (font.DefaultMaterial.Outline, font.DefaultMaterial.Softness));
        // Creating the font also stores its path under the language code, and a code that was
        // never saved finds none.
        Assert.Contains("Roboto", TMPFontAssetSerializer.DeserializeFontPath("ru"));
        Assert.Equal("", TMPFontAssetSerializer.DeserializeFontPath("de"));

        // The same files offer nothing suitable for "ko", which ends in null and a logged error
        // instead of an exception.
        Assert.Null(DynamicTMPFontLoader.CreateAndSaveTMPFontAsset("ko", source, extensions, families, files));
        Assert.Contains((LogLevel.Error, "Failed to load the system font."), _run.Logged);
    }

    /// <summary>
    /// The world goes first, as it reads from the folder that is deleted next.
    /// </summary>
    public void Dispose()
    {
        _run.Dispose();
        _folder.Dispose();
        GameStatics.Reset();
    }

    private LocalizationObject Text(string key) => _run.World.Assets.Get<LocalizationObject>(key);

    private LocalizationTextSetter Setter(string key) => new() { LocalizationObject = Text(key) };

    /// <summary>
    /// Font and variant are set before the label enters the world, so a setter finds its own looks
    /// to start from.
    /// </summary>
    private Label NewLabel(string font = "Roboto-Bold", string variant = "")
    {
        var owner = new SceneObject(_run.World, "Label", new UiRect());
        var label = owner.Add(new Label());
        (label.Font, label.Variant) = (_run.World.Assets.Get<Font>(font), variant);
        _run.World.Objects.Place(owner);
        return label;
    }
}
