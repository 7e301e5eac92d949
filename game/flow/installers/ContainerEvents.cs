namespace Game.Core;

/// <summary>Events from scenes to the project's services, which outlive them.</summary>
public static class ContainerEvents
{
    /// <summary>Hands over an object of the scene that has just begun.</summary>
    public sealed class OnBinded<T>(T value)
    {
        public readonly T bindedValue = value;
    }
}
