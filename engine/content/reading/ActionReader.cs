/*
 * Looks for the method that an action's word means on the named object first, then on its
 * transform, then on its components, and takes the first that fits. Read finds the actor and
 * converts the value, while MethodOf decides whether a type can do it. Refuse reports a mistake
 * and returns the marker ValueReader.Unreadable.
 */
using System.Reflection;

namespace Engine;

/// <summary>Finds the object and the method that a <see cref="WiredAction"/> names.</summary>
internal sealed class ActionReader(Content content)
{
    public object Read(ContentNode node, Scope scope)
    {
        if (node["on"] is not { IsText: true } on || node["do"] is not { IsText: true } wanted)
            return Refuse(node, """expected an action such as { "on": "Gate", "do": "SetActive", "with": false }.""");

        if (scope.Find(on.Text, static _ => true, out var problem) is not { } owner)
            return Refuse(on, problem);

        var with = node["with"];

        foreach (var actor in owner.Components.Cast<object>().Prepend(owner.Transform).Prepend(owner))
        {
            if (MethodOf(actor.GetType(), wanted.Text, with is not null) is not { } method)
                continue;

            var parameter = method.GetParameters().FirstOrDefault();
            // Without "with", the first parameter's default is stored, since WiredAction.Run
            // passes With there. Otherwise the parameter can't be null, as MethodOf then accepts
            // only methods that have one.
            var value = with is null ? parameter?.DefaultValue : content.Values.Read(with, parameter!.ParameterType, scope);
            return value == ValueReader.Unreadable ? value : new WiredAction(actor, method, value);
        }

        return Refuse(wanted, $"nothing on {owner} can do \"{wanted.Text}\" {(with is null ? "without a value" : "with one value")}.");
    }

    private static MethodInfo? MethodOf(Type actor, string wanted, bool hasValue)
    {
        var parts = wanted.Split('.');

        // The part before the dot must be the actor's exact class; the name of a base class
        // doesn't match.
        if (parts.Length > 1 && parts[0] != actor.Name)
            return null;

        // A property's setter needs its value, so "set_" matches only if "with" is written.
        return actor.GetMethods(BindingFlags.Instance | BindingFlags.Public)
            .Where(method => method.Name == parts[^1] || method.Name == $"set_{parts[^1]}")
            .FirstOrDefault(method => !method.IsGenericMethod && method.GetParameters() is var parameters
                && (!hasValue || parameters.Length > 0) && parameters.Skip(hasValue ? 1 : 0).All(parameter => parameter.HasDefaultValue));
    }

    private object Refuse(ContentNode node, string problem)
    {
        content.Problems.Add(node, problem);
        return ValueReader.Unreadable;
    }
}
