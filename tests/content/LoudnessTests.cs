/*
 * Builds two soundscapes from looping clips and repeated shots, steps them through a studio for
 * twenty seconds and checks the loudness of what was heard. Repeat only notes down who plays what
 * and how often; Measure does the playing, so it has to come last in a test.
 */
using Engine;
using Tests.Sound;

namespace Tests.Content;

/// <summary>Plays two scenes of twenty seconds through the game's mixer and measures them by EBU R 128.</summary>
public sealed class LoudnessTests : IDisposable
{
    private readonly Studio _studio = new();
    /// <summary>
    /// A fixed seed gives the same clips and gaps on each run, so the narrow ranges of loudness
    /// hold steady.
    /// </summary>
    private readonly Random _random = new(1);
    private readonly List<(AudioSource[] Sources, string[] Clips, double Period)> _players = [];

    [Fact]
    public void A_calm_day_in_the_yard_is_quiet()
    {
        _studio.Play("day", loop: true, MixerGroup.Music);
        _studio.Play("birds", loop: true);
        Repeat(0.36, "step_sand.1", "step_sand.2", "step_sand.3", "step_sand.4");
        Repeat(0.8, "hit_wood.1", "hit_wood.2", "hit_wood.3");
        Repeat(0.8, "get_wood");

        Assert.InRange(Measure(), -26, -22);
    }

    [Fact]
    public void The_worst_wave_is_loud_and_does_not_clip()
    {
        _studio.Play("defence", loop: true, MixerGroup.Music);
        _studio.Play("t_laser", loop: true);
        _studio.Play("t_freeze", loop: true);
        _studio.Play("t_flame", loop: true);
        // A period is the mean gap in seconds, so 1 / 12 means about twelve shots a second.
        Repeat(1 / 12d, "gun_machine.1", "gun_machine.2", "gun_machine.3", "gun_machine.4");
        Repeat(1 / 20d, "t_machine.1", "t_machine.2", "t_repeater.1", "t_repeater.2");
        Repeat(1 / 5d, "t_bolt.1", "t_rocket.1", "t_mortar.1");
        Repeat(1 / 18d, "z_hurt.1", "z_hurt.2", "z_attack.1", "z_notice.1", "z_death.1", "z_attack_huge.1");
        Repeat(0.7, "blast_small.1", "blast_small.2", "blast_large.1");

        Assert.InRange(Measure(), -17, -13);
    }

    public void Dispose() => _studio.Dispose();

    /// <summary>One of the clips again and again, each time from the next of several sources.</summary>
    private void Repeat(double period, params string[] clips) =>
        _players.Add(([.. Enumerable.Range(0, 16).Select(_ => _studio.Source())], clips, period));

    private double Measure()
    {
        // All zero, so each player sounds in the first frame.
        var next = new double[_players.Count];
        var turn = 0;

        for (var now = 0d; now < 20; now += TestWorld.Frame)
        {
            for (var i = 0; i < next.Length; i++)
            {
                if (now < next[i])
                    continue;

                var (sources, clips, period) = _players[i];
                var source = sources[turn++ % sources.Length];
                source.Clip = _studio.Clip(clips[_random.Next(clips.Length)]);
                source.Play();
                // The gap varies between 0.8 and 1.2 periods: steps with a period of 0.36 follow
                // each other after 0.288 to 0.432 seconds. It counts from this frame, and a player
                // starts at most one clip per frame.
                next[i] = now + period * (0.8 + 0.4 * _random.NextDouble());
            }

            _studio.World.Step();
        }

        return LoudnessMeter.Lufs(_studio.Listen());
    }
}
