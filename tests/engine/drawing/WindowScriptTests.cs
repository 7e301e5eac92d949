using Engine;

namespace Tests.Drawing;

public sealed class WindowScriptTests
{
    /// <summary>Frames are as long after each pause of a person who types the lines.</summary>
    [Fact]
    public void The_game_sees_every_click_end_before_the_next_begins_however_long_its_frames_are()
    {
        var script = WindowScript.Follow("test", ["click 10 20", "click 300 20"]);
        var seen = new List<(bool IsPressed, float X)>();

        while (!script.WantsQuit)
        {
            script.Advance(Clock.LongestFrame);
            seen.Add((script.IsPressed, script.Pointer.X));
        }

        Assert.Equal([(true, 10), (false, 10), (true, 300), (false, 300)], seen.Distinct());
    }
}
