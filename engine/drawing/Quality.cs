namespace Engine;

/// <summary>Settings that go together, for players to choose from.</summary>
public enum Quality
{
    /// <summary>Jagged edges, and figures turn coarse at half their usual distance.</summary>
    Low,

    /// <summary>Smooth edges if a graphics card does the work.</summary>
    Medium,

    /// <summary>Always smooth edges, finer shadows that a graphics card also softens, and figures stay fine twice as far.</summary>
    High,
}
