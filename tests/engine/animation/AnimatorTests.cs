/*
 * Tests the animator on a small figure with two bones, the second being its arm. Most tests build
 * a Stage from the Fighter controller, set flags or triggers, step the world and then read the
 * state or the angle of the arm. The angles follow from the clips: strike turns the arm by 180
 * degrees a second up to 90, and swing holds it at 90. Parameters take effect only in a step, so
 * each check comes after one.
 */
using System.Numerics;
using Engine;

namespace Tests.Animation;

public sealed class AnimatorTests
{
    /// <summary>
    /// The order of the layers gives their index: body is 0 and arm is 1. Only the way from Still
    /// to Walk has a long fade; Strike and Fall cut in at once, so that angles can be worked out
    /// exactly.
    /// </summary>
    private const string Fighter = """
        {
          "clips": ["moves"],
          "numbers": { "Pace": 1, "Mix": 0 },
          "flags": ["Motion"],
          "triggers": ["Strike", "Fall"],
          "layers": {
            "body": {
              "states": {
                "Still": { "clip": "still", "next": [{ "to": "Walk", "when": "Motion", "fade": 0.5 }] },
                "Walk": { "clip": "swing", "pacedBy": "Pace", "next": [{ "to": "Still", "when": "!Motion" }] },
                "Strike": { "clip": "strike", "next": [{ "to": "Still", "at": 1, "fade": 0 }] },
                "Fall": { "clip": "strike" },
              },
              "any": [{ "to": "Strike", "when": "Strike", "fade": 0 }, { "to": "Fall", "when": "Fall", "fade": 0 }],
            },
            "arm": { "bones": ["arm"], "states": { "Swing": { "clip": "swing" } } },
          },
        }
        """;

    [Fact]
    public void States_follow_flags_and_triggers()
    {
        using var stage = new Stage(Fighter);
        var animator = stage.AddFigure();
        Assert.Equal("Still", animator.StateOf());

        animator.Set("Motion", true);
        // An unknown name is ignored without a word; the log must be empty at the end.
        animator.Set("No such thing", 5);
        animator.Trigger("Strike");
        // Takes the trigger back before a step could use it, so the figure walks instead of
        // striking.
        animator.Cancel("Strike");
        stage.World.Step();
        // The state already counts as Walk, although the fade to it has only begun.
        Assert.Equal("Walk", animator.StateOf());

        animator.Trigger("Strike");
        stage.World.Step();
        Assert.Equal("Strike", animator.StateOf());
        // The change of state uses up the trigger, or the figure would strike again and again.
        Assert.Equal(0, animator.Get("Strike"));

        // Strike ends within this half second and leads to Still, and from there straight on to
        // Walk, as Motion is still set.
        stage.World.Run(0.5f);
        Assert.Equal("Walk", animator.StateOf());
        Assert.Empty(stage.World.Logged);
    }

    [Fact]
    public void A_new_beginning_forgets_all_but_what_is_set_after_it()
    {
        using var stage = new Stage(Fighter);
        var animator = stage.AddFigure();
        animator.Set("Motion", true);
        animator.SetWeight(1, 1);
        stage.World.Step();
        animator.Trigger("Strike");

        // Drops the waiting Strike as well as the flag, the weight and the state; Pace is back at
        // the value from the controller.
        animator.Rebind();
        Assert.Equal("Still", animator.StateOf());
        Assert.Equal((0, 0, 1), (animator.Get("Motion"), animator.GetWeight(1), animator.Get("Pace")));

        animator.Trigger("Fall");
        stage.World.Step();
        Assert.Equal("Fall", animator.StateOf());
    }

    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 11f)]
    public void A_fade_mixes_poses_and_ends_in_the_same_place_at_any_frame_rate(float frame)
    {
        using var stage = new Stage(Fighter);
        var animator = stage.AddFigure();
        animator.Trigger("Strike");

        Run(stage, 0.4f, frame);
        // 0.4 seconds at 180 degrees a second make 72.
        Assert.Equal(72, ArmAngle(animator), 0.1f);
        Run(stage, 0.2f, frame);
        // After 0.6 seconds the strike is over, and its way back to Still has no fade.
        Assert.Equal(0, ArmAngle(animator), 0.1f);

        // The way to walking takes half a second.
        animator.Set("Motion", true);
        Run(stage, 0.25f, frame);
        // Half of the fade has passed, so the arm is halfway between 0 in Still and 90 in Walk.
        Assert.Equal(45, ArmAngle(animator), 0.1f);
    }

    [Fact]
    public void A_layer_moves_only_its_bones_and_as_far_as_its_weight_says()
    {
        using var stage = new Stage(Fighter.Replace("\"Still\": { \"clip\": \"still\"", "\"Still\": { \"clip\": \"lift\""));
        var animator = stage.AddFigure();
        stage.World.Step();
        // The arm layer has no weight until it is given one, so its swing does not show yet.
        Assert.Equal(0, ArmAngle(animator), 0.1f);

        animator.SetWeight(1, 1);
        stage.World.Step();
        Assert.Equal(90, ArmAngle(animator), 0.1f);

        animator.SetWeight(1, 0.5f);
        stage.World.Step();
        Assert.Equal(45, ArmAngle(animator), 0.1f);
        // The arm's place depends on the bone it hangs on, which belongs to the body layer alone,
        // so half a weight on the arm does not shift it.
        Assert.Equal(new Vector3(-1, 1, 0), animator.Get<ModelRenderer>()!.Bones[1].Translation, Near);
    }

    [Fact]
    public void A_clip_of_a_single_pose_holds_it()
    {
        const string Statue = """{ "clips": ["moves"], "layers": { "body": { "states": { "Pose": { "clip": "pose" } } } } }""";
        // Looping is the hard case here, as a single pose has no stretch of time to go round in.
        using var stage = new Stage(Statue, calls: """{ "pose": { "loops": true } }""");
        var animator = stage.AddFigure();
        stage.World.Run(0.1f);

        Assert.Equal(90, ArmAngle(animator), 0.1f);
    }

    [Fact]
    public void Things_in_the_hand_follow_it()
    {
        using var stage = new Stage(Fighter);
        var animator = stage.AddFigure();
        animator.Transform.Position = new Vector3(5, 0, 0);
        var tool = new SceneObject(stage.World.World, "Tool");
        tool.Add(new BoneSocket { Bone = "arm" });
        tool.Transform.SetParent(animator.Transform);
        stage.World.World.Objects.Place(tool);

        // Begins at the end of the strike, where the arm points 90 degrees up; so the tool's right
        // side must point along Y, and its place includes the 5 by which the figure was moved.
        animator.Play("Fall", 1);
        stage.World.Step();

        Assert.Equal(new Vector3(5, 2, 0), tool.Transform.Position, Near);
        Assert.Equal(Vector3.UnitY, tool.Transform.Right, Near);
    }

    [Fact]
    public void Only_those_on_real_time_move_while_the_game_stands()
    {
        using var stage = new Stage(Fighter);
        var standing = stage.AddFigure();
        var moving = stage.AddFigure();
        moving.UsesRealTime = true;
        stage.World.World.Time.Scale = 0;
        standing.Play("Strike");
        moving.Play("Strike");

        stage.World.Run(0.25f);

        Assert.Equal(0, ArmAngle(standing), 0.1f);
        // A quarter of a second of real time turns the arm by 45 degrees, although the game's time
        // stands still.
        Assert.Equal(45, ArmAngle(moving), 0.1f);
    }

    [Fact]
    public void Switched_off_and_on_again_a_figure_begins_anew()
    {
        using var stage = new Stage(Fighter);
        var animator = stage.AddFigure();
        animator.Set("Pace", 3);
        // Fall has no way out, so the figure can be back in Still only because it began anew.
        // Numbers such as Pace survive this, unlike the flag in a Rebind.
        animator.Trigger("Fall");
        stage.World.Step();

        animator.Object.SetActive(false);
        animator.Object.SetActive(true);
        stage.World.Step();

        Assert.Equal("Still", animator.StateOf());
        Assert.Equal(3, animator.Get("Pace"));
    }

    [Fact]
    public void Who_appears_late_in_a_frame_is_posed_before_anybody_sees_him()
    {
        using var stage = new Stage("""{ "clips": ["moves"], "layers": { "body": { "states": { "Swing": { "clip": "swing" } } } } }""");
        var animator = stage.AddFigure();
        animator.Object.SetActive(false);
        // The figure is switched on in the middle of the step, and that same step must already
        // pose it; unposed, the arm would be at 0.
        stage.World.World.Tweens.Call(0, () => animator.Object.SetActive(true));

        stage.World.Step();

        Assert.Equal(90, ArmAngle(animator), 1f);
    }

    /// <summary>
    /// Fit for comparing only: without a hash function it cannot serve a set or a dictionary.
    /// </summary>
    private static readonly IEqualityComparer<Vector3> Near = EqualityComparer<Vector3>.Create((one, other) => (one - other).Length() < 0.01f);

    private static void Run(Stage stage, float seconds, float frame)
    {
        // The last step is cut short so that the sum is exact: 0.4 seconds at 1 / 11 are four
        // whole frames and one of about 0.036. The small limit keeps rounding from adding another
        // step.
        for (; seconds > 1e-5f; seconds -= frame)
            stage.World.Step(Math.Min(frame, seconds));
    }

    private static float ArmAngle(Animator animator)
    {
        var bones = animator.Get<ModelRenderer>()!.Bones;
        // Takes out the turn of the first bone, so that only the arm's own turn about Z remains,
        // between -180 and 180 degrees.
        Matrix4x4.Invert(bones[0], out var inverse);
        var own = bones[1] * inverse;
        return MathF.Atan2(own.M12, own.M11) * Angles.ToDegrees;
    }
}
