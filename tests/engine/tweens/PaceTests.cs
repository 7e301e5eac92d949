/*
 * Tests what shapes a tween's progress over time: the Ease functions, curves through keys, and
 * text that appears letter by letter. These are plain calculations, so no world is needed.
 */
using Engine;

namespace Tests.Tweens;

public sealed class PaceTests
{
    /// <summary>
    /// Taken from the enum itself, so an ease added later is tested without a change here.
    /// </summary>
    public static TheoryData<Ease> AllEases => new(Enum.GetValues<Ease>());

    [Theory]
    [MemberData(nameof(AllEases))]
    public void Every_ease_runs_from_0_to_1_without_a_jump(Ease ease)
    {
        Assert.Equal(0, ease.At(0));
        Assert.Equal(1, ease.At(1));

        // Steep, like the springs, but never broken.
        for (var time = 0.001; time < 1; time += 0.001)
            Assert.InRange(Math.Abs(ease.At(time) - ease.At(time - 0.001)), 0, 0.05);
    }

    /// <summary>
    /// Values follow the usual formulas: InOutCubic gives 4 * 0.25³ = 0.0625, OutSine gives sin 30°
    /// = 0.5, and 1.5 / 2.75 is the low point of a bounce.
    /// </summary>
    [Theory]
    [InlineData(Ease.Linear, 0.25, 0.25)]
    [InlineData(Ease.InQuad, 0.5, 0.25)]
    [InlineData(Ease.OutQuad, 0.5, 0.75)]
    [InlineData(Ease.InOutCubic, 0.25, 0.0625)]
    [InlineData(Ease.OutBounce, 1.5 / 2.75, 0.75)]
    [InlineData(Ease.OutSine, 1.0 / 3, 0.5)]
    public void Eases_follow_their_names(Ease ease, double time, double way) => Assert.Equal(way, ease.At(time), 6);

    [Fact]
    public void Back_and_elastic_overshoot()
    {
        Assert.InRange(Highest(Ease.OutBack), 1.05, 1.15);
        Assert.InRange(Highest(Ease.OutElastic), 1.2, 1.5);

        static double Highest(Ease ease) => Enumerable.Range(0, 1000).Max(step => ease.At(step / 1000.0));
    }

    [Fact]
    public void A_curve_passes_its_keys_smoothly_and_is_level_outside()
    {
        var curve = new Curve(new CurveKey(1, 2), new CurveKey(2, 6), new CurveKey(4, 4));
        var gentle = new Curve(new CurveKey(0, 0, 0, 0), new CurveKey(1, 1, 0, 0));

        Assert.Equal([2, 2, 6, 4, 4], new[] { -5f, 1, 2, 4, 99 }.Select(curve.At));
        Assert.Equal(curve.At(1.999f), curve.At(2.001f), 0.02f);
        Assert.Equal(0.5f, gentle.At(0.5f), 3);
        Assert.Equal(0.25f, Curve.Line(0, 1).At(0.25f), 3);
        // Level ends give 3t² - 2t³, about 0.028 at 0.1, where a straight line would give 0.1.
        Assert.InRange(gentle.At(0.1f), 0.01f, 0.05f);
        Assert.Equal(0, new Curve().At(1));
    }

    [Fact]
    public void Typing_keeps_tags_and_letters_whole()
    {
        var text = new TypedText("a<b>b 👍🏽</b> <3");

        // Counts a, b, two spaces, the emoji, < and 3. The emoji with its skin tone is one letter
        // although it takes several chars, and "<3" is no tag.
        Assert.Equal(7, text.Length);
        // Tags are present even with no letter shown, so the markup stays balanced at each length.
        Assert.Equal(
            ["<b></b>", "a<b></b>", "a<b>b</b>", "a<b>b </b>", "a<b>b 👍🏽</b>"],
            Enumerable.Range(0, 5).Select(text.First));
        Assert.Equal("a<b>b 👍🏽</b> <3", text.First(99));
    }
}
