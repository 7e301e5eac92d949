/*
 * Declares the bus messages for the course of a level, from intro to restart or revival.
 */
namespace Game.Events;

public static class LevelEvents
{
    public sealed record OnIntroFadeOut;
    public sealed record OnLevelStart;
    public sealed record OnLevelLeave;
    public sealed record OnLoseEnter;
    public sealed record OnRestart(bool IsReviev);
    public sealed record OnRestartComplete;
    public sealed record OnReviveComplete;
}
