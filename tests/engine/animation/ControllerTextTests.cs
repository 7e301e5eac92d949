/*
 * Loads a controller with one deliberate slip in it, or in the calls beside its clips, and checks
 * that the ContentException names the file and the cause. The Stage only writes and opens the
 * content; the error comes when the controller is fetched as an asset.
 */
using Engine;

namespace Tests.Animation;

public sealed class ControllerTextTests
{
    /// <summary>
    /// Correct as it stands, so that the one replaced piece is the sole cause of an error. A piece
    /// that doesn't occur here would change nothing, and the test would fail for want of an
    /// exception.
    /// </summary>
    private const string Sound = """
        {
          "clips": ["moves"], "flags": ["Motion"],
          "layers": { "body": { "states": {
            "Still": { "clip": "still", "next": [{ "to": "Walk", "when": "Motion" }] },
            "Walk": { "clip": "swing" },
          } } },
        }
        """;

    [Theory]
    [InlineData("\"clip\": \"swing\"", "\"clip\": \"swim\"", "there is no clip \"swim\" in moves")]
    [InlineData("\"to\": \"Walk\"", "\"to\": \"Wlak\"", "this layer has no state \"Wlak\"")]
    [InlineData("\"when\": \"Motion\"", "\"when\": \"Moving\"", "there is no parameter \"Moving\"")]
    [InlineData("\"when\": \"Motion\"", "\"when\": \"Motion is 1\"", "is no condition")]
    [InlineData(", \"when\": \"Motion\"", "", "say \"when\" to go")]
    [InlineData("\"clip\": \"still\"", "\"clop\": \"still\"", "nobody knows \"clop\" here")]
    public void A_slip_is_named_with_its_line(string right, string wrong, string message)
    {
        using var stage = new Stage(Sound.Replace(right, wrong));

        var error = Assert.Throws<ContentException>(() => stage.World.World.Assets.Get<AnimatorController>("figure"));

        Assert.Contains("figure.json:", error.Message);
        Assert.Contains(message, error.Message);
    }

    /// <summary>
    /// The clip "swing" lasts one second, so a call at 2 lies beyond its end.
    /// </summary>
    [Theory]
    [InlineData("""{ "swing": { "calls": ["2 Step"] } }""", "this call would never come")]
    [InlineData("""{ "swing": { "calls": ["Step"] } }""", "is no call")]
    [InlineData("""{ "swang": {} }""", "has no clip of this name")]
    public void So_is_a_call_that_nobody_would_hear(string calls, string message)
    {
        using var stage = new Stage(Sound, calls);

        var error = Assert.Throws<ContentException>(() => stage.World.World.Assets.Get<AnimatorController>("figure"));

        // The place is in the file of calls, although it was the controller that was asked for.
        Assert.Contains("moves.calls.json:1", error.Message);
        Assert.Contains(message, error.Message);
    }
}
