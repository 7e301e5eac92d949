namespace Engine;

/// <summary>
/// A component with defaults that constants can't express: it makes its collider a trigger, or chooses a layer.
/// Called when content adds the component, after all components of its tree exist and before authored values are set.
/// </summary>
public interface IHasDefaults
{
    void SetDefaults();
}

/// <summary>
/// Lets an authored reference fill itself if content leaves it out: with the first fitting component of the same object
/// or, failing that, of the objects below. A list takes them all, in the order of the tree.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class FillsItselfAttribute : Attribute;
