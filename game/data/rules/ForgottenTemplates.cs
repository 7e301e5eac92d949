/*
 * Looks for template properties that are null although a fitting template exists. LeftOut walks
 * the properties of an asset by reflection and yields the path and type of each empty one, and
 * Check reports those for which some template has a component of that type.
 */
using System.Reflection;

namespace Game.Data;

/// <summary>
/// Assets may leave out the templates that they copy, but only as long as there are none: a turret whose template exists
/// and isn't named would never be built.
/// </summary>
internal sealed class ForgottenTemplates : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        foreach (var asset in content.Assets<Asset>().Where(asset => asset.GetType().Assembly == GetType().Assembly))
        {
            foreach (var (field, type) in LeftOut(asset, ""))
            {
                if (content.Templates.FirstOrDefault(template => template.Components.Any(type.IsInstanceOfType)) is { } template)
                    check.Report(asset, field, $"is left out, but there are templates for it. Write one, such as \"templates/{template.Name}\".");
            }
        }
    }

    /// <summary>
    /// The path grows with each nested struct: a property B inside the struct A is yielded as
    /// "A.B".
    /// </summary>
    private static IEnumerable<(string Field, Type Type)> LeftOut(object owner, string path)
    {
        foreach (var property in owner.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public))
        {
            var (field, type) = ($"{path}{property.Name}", property.PropertyType);

            // Without a setter there is nothing that content could fill in, so computed properties
            // are passed over before their getters run.
            if (property.SetMethod is null)
                continue;

            if (type.IsAssignableTo(typeof(Component)) || type == typeof(IWeapon))
            {
                if (property.GetValue(owner) is null)
                    yield return (field, type);
            }
            else if (type is { IsValueType: true, IsPrimitive: false, IsEnum: false } && type.Assembly == typeof(ForgottenTemplates).Assembly)
            {
                // A struct is boxed here, so the value isn't null. Nullable structs don't get this
                // far, since their type belongs to the core library's assembly.
                foreach (var inner in LeftOut(property.GetValue(owner)!, $"{field}."))
                    yield return inner;
            }
        }
    }
}
