using System.Diagnostics;
using Dev.Journeys;

namespace Dev.Benches;

/// <summary>What one frame has cost, its drawing included.</summary>
/// <param name="Garbage">In bytes.</param>
/// <param name="ChangesScene">It ends a scene, or is among the first of one, which the loading screen covers.</param>
internal readonly record struct FrameCost(double Milliseconds, long Garbage, bool ChangesScene);

/// <summary>Shows a journey's session in a window and notes the cost of each frame. The player's thinking between two frames is not counted.</summary>
internal sealed class FrameLog : IDisposable
{
    private const int CoveredFrames = 5;

    private readonly World _world;
    private readonly StillWindow _window;
    private int _framesInScene;

    public FrameLog(Session session)
    {
        _world = session.World;
        _window = UsualStart.Open(_world);
        _world.Draw = Draw;
        _world.Scenes.Loaded += _ => _framesInScene = 0;
        session.StepWorld = Step;
    }

    /// <summary>Frames into which each of the session's is cut: 2 makes sixty a second.</summary>
    public int Cuts { get; set; } = 1;

    public bool IsDrawn { get; set; } = true;

    public List<FrameCost> Frames { get; } = new(1 << 15);

    public void Dispose() => _window.Dispose();

    private void Draw(World world)
    {
        if (IsDrawn)
            _window.Draw();
    }

    private void Step(float seconds)
    {
        for (var i = 0; i < Cuts; i++)
        {
            var (start, garbage) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            _world.Step(seconds / Cuts);
            garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
            Frames.Add(new FrameCost(Stopwatch.GetElapsedTime(start).TotalMilliseconds, garbage, _framesInScene++ <= CoveredFrames));
        }
    }
}
