/*
 * Runs TextAudit three ways: over the texts of a whole world, over the screen of a running level,
 * and over a small folder with planted mistakes. The first two expect no findings and put the list
 * into the failure message. The third expects one finding for each planted mistake, which shows
 * that an empty list from the audit means something.
 */
using Dev.Texts;
using Game.Data;
using Game.Events;
using Game.UI;
using Tests.Core;

namespace Tests.Content;

public sealed class AllTextsTests
{
    [Fact]
    public void Every_text_has_a_key_its_placeholders_its_glyphs_and_room_in_all_languages()
    {
        using var run = new TestWorld(DevWorld.Options with { ExtraContentFolder = null });
        var audit = new TextAudit(run.World);
        var findings = audit.Mistakes().Concat(audit.Untranslated()).ToList();
        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }

    [Fact]
    public void What_the_running_level_shows_fits_in_all_languages()
    {
        // The messages are raised and given 0.8 seconds before the settings open, so a single
        // audit meets them all in the same running level.
        using var run = GameRun.InFirstLevel();
        GameRun.Raise(new UIEvents.OnProtectMessageShow(run.World.Assets.Get<WaveSequenceData>("wave_3").GetEnemiesWaveInf()));
        GameRun.Raise(new UIEvents.OnWaveCompletedMessageShow(52));
        GameRun.Raise(new UIEvents.OnTurretUpgradeMessageShow(3, 24, 30));
        GameRun.Raise(new UIEvents.OnNoAds());
        run.Run(seconds: 0.8f);
        run.Get<GameSettingsController>().EnterSettings();

        var findings = TextAudit.OverflowsOnScreen(run.World);
        Assert.True(findings.Count == 0, string.Join('\n', findings));
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void The_audit_finds_each_kind_of_mistake()
    {
        // The real font sets are copied with one material name misspelt, so the finding about
        // German_Medium can come only from that change.
        var fonts = Path.Combine(DevWorld.Options.ContentFolder, "data/localization/font_sets.json");
        // "kills" names {2}, "☃" is a glyph the Russian font lacks, and "Keep out" is a bare text.
        // The sign of 44 by 30 has room for "Holz" but not for "Дерево ☃".
        using var folder = Localisation.TextFolder.Create()
            .With("localization/ru.json", """{ "kills": "{0} из {2}", "wood": "Дерево ☃" }""")
            .With("data/localization/font_sets.json", File.ReadAllText(fonts).Replace("\"Roboto-Medium\", \"World\"", "\"Roboto-Medium\", \"Wrold\""))
            .With("templates/sign.json", """
                { "rect": { "size": [44, 30] }, "LocalizationSelfInitializer": "wood", "Label": { "fontSize": 14 }, "children": [{ "rect": {}, "Label": { "text": "Keep out" } }] }
                """);
        using var run = new TestWorld(Localisation.TextFolder.Options(folder));
        var findings = string.Join('\n', new TextAudit(run.World).Mistakes());

        Assert.Contains("\"Keep out\" has no key", findings);
        Assert.Contains("kills: \"{0} из {2}\" (Russian) has wrong placeholders", findings);
        Assert.Contains("German_Medium World MATERIAL==NULL", findings);
        Assert.Contains("The font of Russian lacks \"☃\"", findings);
        Assert.Contains("\"Дерево ☃\" overflows", findings);
        Assert.DoesNotContain("\"Holz\" overflows", findings);
    }
}
