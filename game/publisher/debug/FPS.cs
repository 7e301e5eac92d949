/*
 * Counts frames against the wall clock and writes their rounded mean once a sample has lasted half
 * a second. Enabling starts a fresh sample, so time spent hidden doesn't count.
 */
namespace Game.UI;

/// <summary>Shows the frames per second, averaged over half a second of the wall clock.</summary>
public sealed class FPS : Component
{
    private const double SampleSeconds = 0.5;

    [Authored, FillsItself] private readonly Label _figure = null!;

    private long _sampleStart;
    private int _frames;

    protected override void OnEnable() => BeginSample();

    protected override void OnFrame()
    {
        _frames++;
        var seconds = World.Wall.GetElapsedTime(_sampleStart).TotalSeconds;

        if (seconds < SampleSeconds)
            return;

        // Divides by the time that really passed, not by 0.5: 31 frames in 0.52 s give 59.6, shown
        // as 60.
        _figure.Text = ((int)Math.Round(_frames / seconds)).ToText();
        BeginSample();
    }

    private void BeginSample() => (_sampleStart, _frames) = (World.Wall.GetTimestamp(), 0);
}
