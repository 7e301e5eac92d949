namespace Dev.Benches;

/// <summary>Marks a static method without parameters that returns a figure.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class FigureAttribute(string name, string unit) : Attribute
{
    /// <summary>The figure's name, in small letters and hyphens.</summary>
    public string Name { get; } = name;

    public string Unit { get; } = unit;

    /// <summary>The figure takes minutes, and is measured only when it is asked for by name.</summary>
    public bool IsLong { get; init; }
}
