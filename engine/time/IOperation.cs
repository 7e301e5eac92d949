namespace Engine;

/// <summary>Something that takes a while. A routine waits for it with <see cref="Wait.For(IOperation)"/>.</summary>
public interface IOperation
{
    bool IsDone { get; }
}
