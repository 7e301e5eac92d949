namespace Game.Events;

public static class ApplicationEvents
{
    public sealed record OnApplicationPause;
}
