/*
 * Covers the publisher's translated texts and the consent window. Texts are set up directly or
 * come with a canned configuration; the window is opened through Vantrel, clicked by button path,
 * and judged by the pages opened, the consent stored and the clock.
 */
using System.Globalization;
using Engine;
using Game;
using VantrelSpace;

namespace Tests.Publisher;

public sealed class ConsentTests
{
    [Theory]
    [InlineData("zh-TW", "好 A")]
    [InlineData("de-AT", "Good A\n{2}")]
    [InlineData("uk-UA", "Good A\n{2}")]
    public void The_publishers_texts_speak_the_systems_language_or_else_English(string culture, string expected)
    {
        using var world = new TestWorld(DevWorld.Options with { Device = new Device { Language = new CultureInfo(culture) } });

        // The later entry for "k" replaces the earlier one whole, so German falls back to the new
        // English text and not to "Alt". The typed \n becomes a line break, and {2}, which has no
        // argument, stays as it is.
        VantrelLocalization.Setup([new() { code = "k", en = "Old", de = "Alt" }, null, new LocalizationData { code = "k", en = @"Good {1}\n{2}", zh = "好 {1}" }]);

        Assert.Equal(expected, VantrelLocalization.GetLocalizedText("k", "A"));
        Assert.Equal("NOT FOUND[x]", VantrelLocalization.GetLocalizedText("x"));
        Assert.Equal(culture == "uk-UA", world.Logged.Any(entry => entry.Text == "Lanugage: Ukrainian is not supported! Changing to English!"));
    }

    [Fact]
    public void The_window_opens_only_web_links_and_asks_only_until_it_was_accepted()
    {
        var service = new CannedService("""
            { "internals": {}, "localization": [
              { "code": "gdpr_term_of_use_link", "en": "https://service.example/terms" }, { "code": "gdpr_privacy_policy_link", "en": "/bin/sh" }] }
            """);
        using var run = PublisherRun.New(service, "https://service.example").Start();
        run.Run(seconds: 1);

        Vantrel.ShowGDPRPopup();
        // Asked for twice, the window must still be gone, and the clock running, after one answer.
        Vantrel.ShowGDPRPopup();
        run.Step();
        run.Click<GdprPopup>("Terms");
        // "/bin/sh" is no web address, so this click opens nothing.
        run.Click<GdprPopup>("Privacy");
        Assert.Equal(["https://service.example/terms"], service.Opened);

        run.Click<GdprPopup>("Accept/Answer");
        Assert.Equal((true, true, 1), (GdprManager.gdprConsent, run.Find<LocalAdNetwork>().HasConsent, run.World.Time.Scale));

        Vantrel.ShowGDPRPopup();
        run.Run(seconds: 0.5f);
        // Once accepted, the window shows another button, which only closes it.
        run.Click<GdprPopup>("Accepted/Answer");
        Assert.Null(run.Find<GdprPopup>());
    }

    [Fact]
    public void Links_without_an_address_are_not_offered()
    {
        using var run = PublisherRun.Started();
        Vantrel.ShowGDPRPopup();

        var buttons = new List<GdprButton>();
        run.World.Objects.FindAll(buttons);
        Assert.EndsWith("Test/Answer", Assert.Single(buttons).Object.Path);
    }
}
