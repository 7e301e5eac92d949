/*
 * Checks that clip calls, written beside a clip as a time and a method name, reach the listening
 * component on the figure. Each test builds a Stage from the Worker controller and the Calls text,
 * adds a figure and steps the world by hand, so that the length of a frame is under its control.
 * The listener writes down what it hears, and the asserts read that list. The last test plays
 * nothing and looks only at the content check.
 */
using Engine;

namespace Tests.Animation;

public sealed class ClipCallTests
{
    /// <summary>
    /// Both looping clips step at 0.5, so a blend of the two has to give one Step a pass and not
    /// two. In "strike" the End comes at 0.5, which is the very end of that clip.
    /// </summary>
    private const string Calls = """
        {
          "still": { "loops": true, "calls": ["0.5 Step"] },
          "swing": { "loops": true, "calls": ["0 Begin", "0.5 Step"] },
          "strike": { "calls": ["0.2 Strike", "0.5 End"] },
        }
        """;

    private const string Worker = """
        {
          "clips": ["moves"],
          "numbers": { "Mix": 0 },
          "triggers": ["Strike"],
          "layers": {
            "body": {
              "states": {
                "Walk": { "blend": { "by": "Mix", "clips": { "still": 0, "swing": 1 } } },
                "Strike": { "clip": "strike", "next": [{ "to": "Walk", "at": 1, "fade": 0 }] },
              },
              "any": [{ "to": "Strike", "when": "Strike", "fade": 0.1, "again": true }],
            },
          },
        }
        """;

    [Theory]
    [InlineData(1 / 240f, 1)]
    [InlineData(1 / 60f, 1)]
    [InlineData(1 / 10f, 1)]
    [InlineData(1 / 10f, 25)]
    public void Each_call_comes_once_a_pass(float frame, float speed)
    {
        using var stage = new Stage(Worker, Calls);
        var listener = new Listener();
        var animator = stage.AddFigure(listener);
        animator.Speed = speed;

        // The blend moves from one clip to the other, which step at the same moment.
        for (var time = 0f; time < 9.99f; time += frame)
        {
            animator.Set("Mix", time / 10);
            stage.World.Step(frame);
        }

        // Ten seconds of one-second loops give 10 passes, or 250 at speed 25, where one frame of
        // 0.1 covers two and a half passes. The tolerance forgives one call at either edge.
        Assert.Equal(10 * speed, listener.Heard.Count(call => call == "Step"), 1.01f);

        animator.Speed = 1;
        listener.Heard.Clear();
        animator.Trigger("Strike");
        stage.World.Run(0.6f);
        Assert.Equal(["Strike", "End"], listener.Heard.Where(call => call is "Strike" or "End"));
    }

    [Fact]
    public void A_new_beginning_silences_the_rest_and_a_broken_method_stops_nobody()
    {
        using var stage = new Stage(Worker, Calls);
        var listener = new Listener();
        var animator = stage.AddFigure(listener);
        animator.Play("Strike");
        listener.OnStrike = animator.Rebind;
        animator.Speed = 6;
        // At speed 6 this frame covers 0.6 of clip time, past both Strike at 0.2 and End at 0.5.
        // Rebind runs inside Strike, so End must not follow.
        stage.World.Step(0.1f);
        Assert.Equal(["Strike"], listener.Heard);

        listener.OnStrike = () => throw new InvalidOperationException("blunt axe");
        // The list still holds the Strike from before, which is why only its last entry is
        // compared.
        animator.Play("Strike");
        stage.World.Step(0.1f);
        Assert.Equal("End", listener.Heard[^1]);
        Assert.Contains(stage.World.Logged, entry => entry.Text.Contains("Figure, called Strike by its clip") && entry.Text.Contains("blunt axe"));
    }

    [Fact]
    public void Missing_methods_are_found_before_anybody_plays()
    {
        // The question mark makes Step optional, so its absence goes unreported, while Begin and
        // Strike stay required and DeafListener has neither.
        using var stage = new Stage(Worker, Calls.Replace("0.5 Step", "0.5 Step?"), """{ "Animator": { "controller": "figure" }, "DeafListener": {} }""");

        var report = Assert.Throws<ContentException>(stage.World.World.Content.Check).Message;

        Assert.Contains("figure.json:1: Animator.controller", report);
        Assert.Contains("call Begin", report);
        Assert.Contains("call Strike", report);
        Assert.DoesNotContain("call Step", report);
    }

    public class DeafListener : Component
    {
        public void End() => Heard.Add("End");

        public List<string> Heard { get; } = [];
    }

    private sealed class Listener : DeafListener
    {
        public Action? OnStrike { get; set; }

        public void Begin() => Heard.Add("Begin");

        public void Step() => Heard.Add("Step");

        public void Strike()
        {
            Heard.Add("Strike");
            OnStrike?.Invoke();
        }
    }
}
