/*
 * Resolves a text to the asset, template or scene object that it names, and then to the part of
 * that object which the wanted type asks for. ValueReader asks IsReference whether a type belongs
 * here and then calls Read, which chooses where to look by the type and the prefix of the text.
 * PartOf serves both as the test during the search and as the final pick, so the two agree. A
 * failure is reported and comes back as ValueReader.Unreadable, not as null.
 */
using System.Collections;

namespace Engine;

/// <summary>Finds what a name in a content file refers to: an asset, a template, or an object or component nearby.</summary>
internal sealed class ReferenceReader(World world, ContentProblems problems)
{
    /// <summary>
    /// Interfaces count because a component or an asset may implement them. Those of collections
    /// are left out, so that ValueReader can read them as lists.
    /// </summary>
    public static bool IsReference(Type type) =>
        type.IsAssignableTo(typeof(Component)) || type.IsAssignableTo(typeof(Asset)) || type.IsAssignableTo(typeof(Transform))
        || type == typeof(SceneObject) || type == typeof(LateTemplate) || (type.IsInterface && !type.IsAssignableTo(typeof(IEnumerable)));

    /// <summary>The part of an object that is of a type: itself, its transform or its first fitting component.</summary>
    public static object? PartOf(SceneObject owner, Type type)
    {
        if (type == typeof(SceneObject))
            return owner;

        if (type.IsInstanceOfType(owner.Transform))
            return owner.Transform;

        foreach (var component in owner.Components)
        {
            if (type.IsInstanceOfType(component))
                return component;
        }

        return null;
    }

    public object Read(ContentNode node, Type type, Scope scope)
    {
        if (!node.IsText)
            return Refuse(node, $"expected the name of a {type.Name}, found {node.Describe()}.");

        object? found;
        string problem;

        // The order matters: a LateTemplate takes the whole text before the prefix is looked at,
        // and the prefix comes before assets and nearby objects.
        if (type == typeof(LateTemplate))
            found = world.Templates.Name(node.Text, out problem);
        else if (node.Text.StartsWith(Templates.Prefix, StringComparison.Ordinal))
            found = FindInTemplate(node.Text[Templates.Prefix.Length..], type, out problem);
        else if (type.IsAssignableTo(typeof(Asset)))
            found = world.Assets.Find(type, node.Text, out problem);
        else if (scope.Find(node.Text, candidate => PartOf(candidate, type) is not null, out problem) is { } owner)
            found = PartOf(owner, type);
        else
            found = type.IsInterface ? world.Assets.Find(type, node.Text, out _) : null;

        // For an interface, assets are tried after the objects nearby, and their reason is
        // dropped. The report therefore tells what was wrong with the search among objects.
        return found ?? Refuse(node, problem);
    }

    private object? FindInTemplate(string name, Type type, out string problem)
    {
        if (world.Templates.Find(name, out problem) is not { } template)
            return null;

        var part = PartOf(template, type);

        if (part is null)
            problem = $"template {name} has no {type.Name}, only {string.Join(", ", template.Components.Select(component => component.GetType().Name))}.";

        return part;
    }

    private object Refuse(ContentNode node, string problem)
    {
        problems.Add(node, problem);
        return ValueReader.Unreadable;
    }
}
