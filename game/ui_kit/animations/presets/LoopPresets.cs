namespace Game.UI;

internal static class LoopPresets
{
    /// <summary>The paused loop of a cycle. The delay is waited once.</summary>
    public static Tween Repeat(this ILoopPreset preset, World world, Tween cycle, float delay, Action? onEnd) => world.Tweens.Sequence()
        .Append(cycle)
        .Wait(preset.delayBetweenLoop.Pick(world.Random))
        .Loops(preset.loopCount < 0 ? int.MaxValue : preset.loopCount, preset.loopType)
        .After(delay)
        .OnDone(onEnd)
        .Pause();
}
