namespace Game.Core;

/// <summary>Has components that were made at run time and still need their services.</summary>
public interface IResolvable
{
    IReadOnlyList<Component> Resolvables { get; }
}
