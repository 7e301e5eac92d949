namespace Game.Entity;

/// <summary>A moving part of a gate. Angles are in degrees.</summary>
public abstract class BaseGate : Component
{
    public abstract void Open();

    /// <summary>Shows it as <see cref="Open"/> leaves it.</summary>
    public abstract void ImmediatelyOpen();
}
