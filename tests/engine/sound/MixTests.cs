/*
 * Plays sounds in a Studio, lets the world run, and judges the recording that the mixer has made
 * of them. Listen ends the world, so it comes after the last Run of a test. What it returns holds
 * left and right in turns, with 1 for the loudest sample, so index 2 * n is the left ear at sample
 * n. Tests about memory and garbage look at the sources themselves and don't listen.
 */
using System.Runtime.CompilerServices;
using Engine;

namespace Tests.Sound;

/// <summary>Listens to what the mixer gives to the speakers.</summary>
public sealed class MixTests : IDisposable
{
    /// <summary>
    /// Half of full level: one such sound stays well under the limit, and three together go over
    /// it.
    /// </summary>
    private const float Loud = 0.5f;

    private readonly Studio _studio = new();

    [Fact]
    public void A_stopped_sound_fades_instead_of_clicking()
    {
        var source = Play(Steady(Loud));
        _studio.World.Run(0.1f);
        source.Stop();
        _studio.World.Run(0.1f);

        var ears = _studio.Listen();
        // Two places further is the next sample of the same ear. A sound cut off at once would
        // show a step of 0.5 here; below 0.01, the way down takes at least 50 samples.
        var edge = ears.Zip(ears.Skip(2), (before, after) => MathF.Abs(after - before)).Max();

        Assert.Equal(Loud, ears[1000], 0.01f);
        Assert.Equal(0, ears[^1]);
        Assert.True(edge < 0.01f, $"The sound jumps by {edge}.");
    }

    [Fact]
    public void A_sound_that_is_replaced_at_once_is_never_heard()
    {
        // No step of the world lies between Play and Stop, so not even the start of a fade may be
        // recorded.
        Play(Steady(Loud)).Stop();
        _studio.World.Run(0.1f);

        Assert.Equal(0, _studio.Listen().Max());
    }

    [Fact]
    public void A_loop_with_a_fade_comes_in_and_goes_slowly()
    {
        var source = _studio.Source(loop: true);
        (source.Clip, source.Fade) = (Steady(Loud), 0.2f);
        source.Play();
        _studio.World.Run(0.3f);
        source.IsMuted = true;
        _studio.World.Run(0.3f);

        var ears = _studio.Listen();
        // With a fade of 0.2 seconds, the loop is half way up at 0.1 and full at 0.25. Muted at
        // 0.3, it is half way down at 0.4 and silent at 0.55.
        float[] heard = [.. new[] { 0, 0.1f, 0.25f, 0.4f, 0.55f }.Select(second => ears[2 * (int)(second * AudioClip.Rate)])];
        // Rounds to steps of 0.05, as the samples don't fall exactly on the middle of a fade.
        Assert.Equal([0, 0.25f, 0.5f, 0.25f, 0], heard.Select(level => MathF.Round(level * 20) / 20));
    }

    [Fact]
    public void Many_loud_sounds_bend_instead_of_clipping()
    {
        // Three times 0.5 makes 1.5. A clipped sum would be recorded as 1, which the range below
        // excludes.
        for (var i = 0; i < 3; i++)
            Play(Steady(Loud));

        _studio.World.Run(0.1f);
        Assert.InRange(_studio.Listen().Max(), 0.95f, 0.9999f);
    }

    /// <summary>
    /// -6 decibels are a factor of about 0.5, which turns 0.5 into 0.25, and -80 leaves nearly
    /// nothing. The last case lowers the other group, which a music clip must not notice.
    /// </summary>
    [Theory]
    [InlineData("musicVolume", -6, 0.25f)]
    [InlineData("musicVolume", -80, 0)]
    [InlineData("soundVolume", -80, Loud)]
    public void Each_group_has_a_volume_of_its_own(string parameter, float decibels, float heard)
    {
        _studio.World.World.Sound.SetVolume(parameter, decibels);
        Play(Steady(Loud), MixerGroup.Music);
        _studio.World.Run(0.1f);

        Assert.Equal(heard, _studio.Listen().Max(), 0.01f);
    }

    [Fact]
    public void A_loop_has_no_gap_and_stands_still_while_minimised()
    {
        var source = Play(Steady(Loud, seconds: 0.01f), loop: true);
        _studio.World.Run(0.1f);
        _studio.World.World.NotifyPause(true);
        _studio.World.Run(0.1f);
        _studio.World.World.NotifyPause(false);
        _studio.World.Run(0.1f);

        var ears = _studio.Listen();
        Assert.True(source.Loops);
        // The clip of 0.01 seconds repeats about ten times in the first third, so a gap at any
        // seam would pull the minimum down. The middle of the recording lies in the pause.
        Assert.Equal(Loud, ears[..(ears.Length / 3)].Min(), 0.01f);
        Assert.Equal(0, ears[ears.Length / 2]);
        Assert.Equal(Loud, ears[^1], 0.01f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_source_and_its_scene_can_go_once_the_sound_is_over(bool isStopped)
    {
        var left = PlayAndDestroy(isStopped);
        _studio.World.Run(0.1f);
        GC.Collect();

        Assert.False(left.TryGetTarget(out _));
    }

    [Fact]
    public void A_sound_rings_out_without_keeping_its_unloaded_scene()
    {
        var world = _studio.World;
        world.World.Scenes.Load("covers");
        world.Step();
        var source = Play(Steady(Loud));

        world.World.Scenes.Load("covers");
        world.Run(0.3f);

        Assert.False(source.IsPlaying);
        Assert.Equal(Loud, _studio.Listen()[^1], 0.01f);
    }

    [Fact]
    public void Steady_play_leaves_no_garbage()
    {
        // ToList starts all 30 loops now, before anything is measured.
        var sources = Enumerable.Range(0, 30).Select(_ => _studio.Play("t_machine.1", loop: true)).ToList();

        var bytes = Garbage.Of(() =>
        {
            sources[0].Play();
            _studio.World.Step();
        });

        Assert.Equal(0, bytes);
    }

    public void Dispose() => _studio.Dispose();

    private static AudioClip Steady(float level, float seconds = 1)
    {
        var samples = new short[(int)(seconds * AudioClip.Rate)];
        // A level of 0.5 becomes 16383. Levels beyond 1 don't fit into a short.
        Array.Fill(samples, (short)(level * short.MaxValue));
        return new AudioClip(samples);
    }

    // On its own, so that no variable of the test keeps the source.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference<AudioSource> PlayAndDestroy(bool isStopped)
    {
        var source = Play(Steady(Loud, seconds: 0.05f));
        _studio.World.Step();

        if (isStopped)
            source.Stop();

        // The clip has time left here unless it was stopped, so the mixer may still be busy with
        // it when its object goes.
        source.Object.Destroy();
        return new(source);
    }

    private AudioSource Play(AudioClip clip, MixerGroup group = MixerGroup.Sound, bool loop = false)
    {
        var source = _studio.Source(loop: loop, group: group);
        source.Clip = clip;
        source.Play();
        return source;
    }
}
