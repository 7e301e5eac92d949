namespace Engine;

/// <summary>Settings that go together, for players to choose from.</summary>
public enum Quality
{
    /// <summary>Jagged edges, and only still things throw shadows.</summary>
    Low,

    Medium,

    /// <summary>With softer shadows.</summary>
    High,
}
