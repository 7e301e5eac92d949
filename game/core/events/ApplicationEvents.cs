namespace Game.Events;

public static class ApplicationEvents
{
    /// <summary>Despite its name: the game was resumed after a pause. Countdowns have gone on meanwhile, and need no word of it.</summary>
    public sealed record OnApplicationPause;
}
