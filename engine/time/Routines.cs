namespace Engine;

public enum RoutinePhase
{
    PhysicsStep,
    Frame,
    EndOfFrame,
}

/// <summary>What a routine waits for before its next step.</summary>
public readonly struct Wait
{
}

/// <summary>A handle on a running routine; harmless once the routine has ended.</summary>
public sealed class Routine
{
}

/// <summary>Runs the step-by-step routines of components.</summary>
public sealed class Routines(World world)
{
    public Routine Start(Component owner, IEnumerator<Wait> steps) => throw new NotImplementedException($"{world}{owner}{steps}");

    internal void StopAll(Component owner) { _ = owner; }

    internal void Resume(RoutinePhase phase) { _ = phase; }
}
