namespace Engine;

/// <summary>
/// Something an author made. Each is loaded once and shared, so two references to it are equal
/// when they are the same; what one holder changes, all see.
/// </summary>
public abstract class Asset
{
    /// <summary>The file's name without folder and ending. Content files refer to assets by it.</summary>
    public string Name { get; protected internal set; } = "";

    public override string ToString() => $"{GetType().Name} {Name}";
}
