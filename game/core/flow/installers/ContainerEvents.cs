namespace Game.Core;

/// <summary>What scenes tell the services that live longer than they do.</summary>
public static class ContainerEvents
{
    /// <summary>Hands over an object of the scene that has just begun.</summary>
    public sealed class OnBinded<T>(T value)
    {
        public readonly T bindedValue = value;
    }
}
