namespace Game.Core;

/// <summary>A state and the key by which its owner selects it.</summary>
public abstract class StatesBundle<T, K>(T state, K type)
{
    public T State { get; } = state;

    public K Type { get; } = type;
}

/// <inheritdoc/>
public abstract class SimplifyStatesBundle<T, K>(T state, K type) : StatesBundle<T, K>(state, type);
