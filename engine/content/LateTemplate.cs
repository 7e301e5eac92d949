namespace Engine;

/// <summary>
/// The name of a template that is loaded for its first copy, and not along with the object that refers to it.
/// <see cref="Templates.CopyLater"/> makes the copies. Content files write "templates/name".
/// </summary>
[Authored]
public sealed record LateTemplate
{
    public string Name { get; init; } = "";
}
