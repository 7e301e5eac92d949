/*
 * Tests the loading and checking of content, first on the default content folder and then on small
 * folders written for one case each. Tests of mistakes catch the ContentException and compare its
 * message with the expected file, line and text. The nested components are there for the JSON to
 * name, and the nested rules take part in Check without being registered here.
 */
using System.Text.RegularExpressions;
using Engine;

namespace Tests.Content;

public sealed partial class AllContentTests
{
    [Fact]
    public void All_content_can_be_loaded()
    {
        using var world = new TestWorld();

        world.World.Content.Check();
    }

    [Fact]
    public void The_shorter_check_at_the_start_finds_mistakes_in_bases_and_in_templates_that_nothing_uses()
    {
        // Yard uses base, while nothing uses unused. Both give a word where Id is an int, so each
        // template must show up in the report.
        using var content = new ContentFolder()
            .With("scenes/Yard.json", """[{ "template": "base" }]""")
            .With("templates/base.json", """{ "Numbered": { "id": "one" } }""")
            .With("templates/unused.json", """{ "Numbered": { "id": "two" } }""");
        using var world = content.Open();

        var report = Assert.Throws<ContentException>(world.World.Content.Prepare).Message;

        Assert.Contains("templates/base.json:1", report);
        Assert.Contains("templates/unused.json:1", report);
    }

    [Fact]
    public void The_examples_for_authors_can_be_loaded()
    {
        using var content = new ContentFolder();
        var folder = new WorldOptions().ContentFolder;
        content.With("layers.json", File.ReadAllText(Path.Combine(folder, "layers.json")));

        // The first line of an example names the file that it is written to, so the README's own
        // text is what gets loaded.
        foreach (Match example in Example().Matches(File.ReadAllText(Path.Combine(folder, "README.md"))))
            content.With(example.Groups["file"].Value, example.Groups["text"].Value);

        using var world = content.Open();
        world.World.Content.Check();
        world.World.Scenes.Start();
        world.Step();

        // Depends on the order in the README's example: the second root must be the one with the
        // Glow.
        var alarm = world.World.Objects.Current.Roots[1];
        Assert.Equal(Color.Parse("#FF4030"), alarm.Find("Glow")!.Get<LineRenderer>()!.Color);
    }

    [Fact]
    public void Rules_see_everything_and_name_the_line()
    {
        using var content = new ContentFolder()
            .With("scenes/Yard.json", """
                [
                  { "Numbered": { "id": 1 } },
                  { "children": [{ "Numbered": { "id": 1 } }] },
                ]
                """);
        using var world = content.Open();

        var report = Assert.Throws<ContentException>(world.World.Content.Check);

        Assert.Equal("scenes/Yard.json:3: Numbered.id: Yard has this id twice.", report.Message);
    }

    [Fact]
    public void A_rule_that_stumbles_over_a_missing_value_leaves_the_report_of_it()
    {
        using var content = new ContentFolder().With("scenes/Yard.json", """[{ "Follower": { "leader": "Nobody" } }]""");
        using var world = content.Open();

        var report = Assert.Throws<ContentException>(world.World.Content.Check);

        // Compares only the beginning, since the message may go on after the missing leader.
        Assert.StartsWith("scenes/Yard.json:1: Follower.leader: there is no object \"Nobody\" here.", report.Message);
    }

    /// <summary>
    /// Blocks whose first line is not a comment are passed over, and the text of an example cannot
    /// contain a backtick.
    /// </summary>
    [GeneratedRegex("```json\n// (?<file>.*)\n(?<text>[^`]*)```")]
    private static partial Regex Example();

    public sealed class Numbered : Component
    {
        /// <summary>
        /// An id that is never set stays 0, which LeadersHaveIds reports as missing.
        /// </summary>
        [Authored]
        public int Id { get; private set; }
    }

    public sealed class Follower : Component
    {
        [Authored]
        public Numbered Leader { get; private set; } = null!;
    }

    public sealed class LeadersHaveIds : IContentRule
    {
        public void Check(AllContent content, ContentCheck check)
        {
            // Leader.Id throws if the leader was not found and is null; the test with Nobody
            // relies on the report of that surviving.
            foreach (var follower in content.Everywhere<Follower>().Where(follower => follower.Leader.Id == 0))
                check.Report(follower, nameof(Follower.Leader), "has no id.");
        }
    }

    public sealed class NoIdTwice : IContentRule
    {
        public void Check(AllContent content, ContentCheck check)
        {
            foreach (var scene in content.Scenes.Keys)
            {
                // Reports each object after the first in a group, so three equal ids give two
                // reports. Scenes are grouped separately and may share ids.
                foreach (var twice in content.In<Numbered>(scene).GroupBy(numbered => numbered.Id).SelectMany(same => same.Skip(1)))
                    check.Report(twice, nameof(Numbered.Id), $"{scene} has this id twice.");
            }
        }
    }
}
