namespace Engine;

/// <summary>What <see cref="StillScenery"/> remembers of a renderer.</summary>
internal sealed class StillState
{
    /// <summary>The cell whose mesh the model is part of, or nothing while it moves.</summary>
    public StillCell? Home { get; set; }

    /// <summary>Where it stood when it joined.</summary>
    public Bounds Bounds { get; set; }

    /// <summary>Whether it threw a shadow when it joined.</summary>
    public bool Darkens { get; set; }

    public bool HasStirred { get; set; }

    public int? LastStamp { get; set; }

    public int CalmFramesLeft { get; set; }
}
