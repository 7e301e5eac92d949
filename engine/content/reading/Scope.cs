namespace Engine;

/// <summary>
/// Where a value of a content file looks for the objects that it names: nearest first, from the asking object outwards,
/// but never beyond the template that the value comes from.
/// </summary>
internal sealed record Scope(SceneObject? Asker, SceneObject? Boundary, NameIndex Names)
{
    /// <summary>For values outside of any scene or template.</summary>
    public static readonly Scope Nowhere = new(null, null, new NameIndex());

    /// <summary>The nearest object with this name, or path of names, that fits.</summary>
    public SceneObject? Find(string name, Predicate<SceneObject> fits, out string problem)
    {
        problem = "";

        if (name == ".")
            return Asker;

        var path = name.Split('/');
        var called = new List<SceneObject>();

        for (var at = Asker?.Transform; at is not null; at = at.Object == Boundary ? null : at.Parent)
        {
            called.Clear();
            NameIndex.Search(at, path, called);

            if (called.Exists(fits))
                return Only(name, called.FindAll(fits), out problem);
        }

        if (Boundary is null)
        {
            called = [.. Names.Called(path)];

            if (called.Exists(fits))
                return Only(name, called.FindAll(fits), out problem);
        }

        problem = called.Count == 0
            ? $"there is no object \"{name}\" here.{Spelling.Suggest(name, Names.Below(Boundary))}"
            : $"{called[0]} has only {string.Join(", ", called[0].Components.Select(component => component.GetType().Name).DefaultIfEmpty("a transform"))}.";

        return null;
    }

    private static SceneObject? Only(string name, List<SceneObject> nearest, out string problem)
    {
        problem = nearest.Count == 1 ? "" : $"there are {nearest.Count} objects called \"{name}\": {string.Join(", ", nearest.Take(3))}. Write more of the path.";
        return nearest.Count == 1 ? nearest[0] : null;
    }
}
