namespace Engine;

/// <summary>
/// Marks a field or property that content files may set, and that copies of a template take over.
/// On a class, marks all its public settable members.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class AuthoredAttribute : Attribute;

/// <summary>Marks the authored member that content may write alone, as a text in place of the whole object or component.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MainValueAttribute : Attribute;

/// <summary>Content can't set the member to a number below 0; on a class or struct, none of its numbers.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class NotBelow0Attribute : Attribute;

/// <summary>Content has to write this class with its namespace, which leaves the short name to another class that has it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class NamedInFullAttribute : Attribute;

/// <summary>
/// Marks a field that the container fills, or a method that it calls with services, before the creation hook. A nullable
/// field stays empty if no container offers the service; otherwise that is a mistake.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Method)]
public sealed class InjectAttribute : Attribute;

/// <summary>Moves a component class forward (lower) or back (higher) in the order of creation and enable hooks.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class PriorityAttribute(int value) : Attribute
{
    public int Value { get; } = value;
}
