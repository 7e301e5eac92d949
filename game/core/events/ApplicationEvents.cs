namespace Game.Events;

public static class ApplicationEvents
{
    /// <summary>Despite its name: the game was resumed after a pause. Running countdowns take the time away off.</summary>
    public sealed record OnApplicationPause;
}
