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
        if (name == ".")
        {
            problem = "";
            return Asker;
        }

        var called = Names.Called(name).Where(candidate => Boundary is null || Boundary.Transform.Holds(candidate.Transform)).ToList();
        var nearest = called.Where(candidate => fits(candidate)).GroupBy(candidate => Distance(Asker, candidate)).MinBy(group => group.Key)?.ToList();
        problem = "";

        if (nearest is [var only])
            return only;

        if (nearest is not null)
            problem = $"there are {nearest.Count} objects called \"{name}\": {string.Join(", ", nearest.Take(3))}. Write more of the path.";
        else if (called.Count > 0)
            problem = $"{called[0]} has only {string.Join(", ", called[0].Components.Select(component => component.GetType().Name).DefaultIfEmpty("a transform"))}";
        else
            problem = $"there is no object \"{name}\" here.{Spelling.Suggest(name, Names.All)}";

        return null;
    }

    /// <summary>How many steps up from the asker a tree begins that holds the candidate.</summary>
    private static int Distance(SceneObject? asker, SceneObject candidate)
    {
        var steps = 0;

        for (var at = asker?.Transform; at is not null; at = at.Parent, steps++)
        {
            if (at.Holds(candidate.Transform))
                return steps;
        }

        return int.MaxValue;
    }
}
