/*
 * Builds random nested sequences from a seed and compares different ways of playing them: at two
 * frame rates, completed at once, or there and back. Play does the work: it builds the sequence,
 * lets the caller change it, steps the world until it has ended, and returns the calls made and
 * the final values. One seed gives one sequence, so two results for a seed differ only by the way
 * of playing, and a failing sample can be repeated.
 */
using Engine;

namespace Tests.Tweens;

/// <summary>Sequences put together by chance, with others inside, in all kinds of loops.</summary>
public sealed class RandomSequenceTests : IDisposable
{
    private const int Samples = 300;

    private readonly TestWorld _world = new();

    [Fact]
    public void Any_frame_rate_gives_the_same_calls_in_the_same_order_and_the_same_end()
    {
        for (var seed = 0; seed < Samples; seed++)
        {
            var smooth = Play(seed, TestWorld.Frame);
            var jerky = Play(seed, 0.1f);

            Assert.True(smooth.Calls.SequenceEqual(jerky.Calls), $"Sample {seed}: {string.Join(' ', smooth.Calls)}\nand {string.Join(' ', jerky.Calls)}");
            Assert.Equal(smooth.Values, jerky.Values);
        }
    }

    [Fact]
    public void Completing_gives_the_end_that_playing_gives()
    {
        for (var seed = 0; seed < Samples; seed++)
        {
            var played = Play(seed, TestWorld.Frame).Values;
            // The sequence is completed before the stepping loop, which should then find it
            // already over, so the frame length of 0 does not matter.
            Assert.Equal(played, Play(seed, 0, sequence => sequence.Complete()).Values);
            Assert.Equal(played, Play(seed, 0, sequence => sequence.CompleteSilently()).Values);
        }
    }

    [Fact]
    public void There_and_back_ends_where_it_began()
    {
        // Applied after Build, so it sets the loops of the outermost sequence. Values start at 0
        // and must return there after the way back, whatever the inner loops do.
        for (var seed = 0; seed < Samples; seed++)
            Assert.All(Play(seed, 1f / 30, sequence => sequence.Loops(2, LoopKind.Yoyo)).Values, value => Assert.Equal(0, value));
    }

    public void Dispose() => _world.Dispose();

    private (List<string> Calls, List<float> Values) Play(int seed, float frame, Action<Sequence>? change = null)
    {
        // Each choice below draws from this one generator, so adding, removing or reordering a
        // draw changes the sequence for each seed.
        var random = new Random(seed);
        var values = new List<float>();
        var calls = new List<string>();
        var sequence = Build(depth: 0);
        change?.Invoke(sequence);

        while (sequence.IsAlive())
            _world.Step(frame);

        // Different frame lengths can leave different rounding errors, so values are compared to
        // three decimals.
        return (calls, [.. values.Select(value => MathF.Round(value, 3))]);

        Sequence Build(int depth)
        {
            var built = _world.World.Tweens.Sequence();

            for (var members = random.Next(1, 5); members > 0; members--)
            {
                // At depth 2 a draw of 2 falls through to a plain value, which limits the nesting
                // to three levels.
                built = random.Next(5) switch
                {
                    0 => built.Wait(Seconds()),
                    1 => built.Call(Note("call")),
                    2 when depth < 2 => built.Append(Build(depth + 1)),
                    _ => built.Append(Value()),
                };
            }

            return Loop(built).OnLoop(Note("pass"));
        }

        Tween Value()
        {
            // The index is captured because values of later tweens are added to the same list;
            // each tween reads and writes only its own place.
            var place = values.Count;
            values.Add(0);
            var tween = _world.World.Tweens.Float(() => values[place], value => values[place] = value, random.Next(-5, 6), Seconds());
            return Loop(tween).OnStart(Note("start")).OnDone(Note("done"));
        }

        T Loop<T>(T tween) where T : struct, ITween =>
            tween.After(Seconds()).Loops(random.Next(1, 4), (LoopKind)random.Next(3)).Ease((Ease)random.Next(6));

        // From 0 to 0.5 s in tenths, so waits, delays and tweens of no length are covered too.
        float Seconds() => random.Next(6) * 0.1f;

        Action Note(string what)
        {
            // The name is drawn while building, not when the call happens; otherwise playing would
            // use up random numbers and names would depend on call order.
            var name = $"{what}-{random.Next(100)}";
            return () => calls.Add(name);
        }
    }
}
