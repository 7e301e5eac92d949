using System.Reflection;

namespace Engine;

/// <summary>The classes that content files may name.</summary>
internal sealed class ContentClasses(IEnumerable<Assembly> assemblies)
{
    private readonly ILookup<string, Type> _byName = assemblies
        .Prepend(typeof(World).Assembly)
        .Distinct()
        .SelectMany(assembly => assembly.GetTypes())
        .Where(type => type is { IsAbstract: false, IsInterface: false, ContainsGenericParameters: false })
        .ToLookup(type => type.Name);

    private readonly Dictionary<(string Name, Type Wanted), Type> _found = [];

    public IEnumerable<string> NamesOf(Type wanted) =>
        _byName.Where(named => named.Any(type => type.IsAssignableTo(wanted))).Select(named => named.Key);

    /// <summary>One object of each class that is a T.</summary>
    public IEnumerable<T> CreateAll<T>() => _byName.SelectMany(named => named)
        .Where(type => type.IsAssignableTo(typeof(T)))
        .Select(type => (T)AuthoredType.Of(type).Create());

    /// <summary>
    /// The class with this name that can stand where another is wanted. Of two with the same name, content chooses
    /// by writing a part of the namespace before it.
    /// </summary>
    public Type? Find(string name, Type wanted, out string problem)
    {
        problem = "";

        if (_found.TryGetValue((name, wanted), out var known))
            return known;

        var shortName = name[(name.LastIndexOf('.') + 1)..];
        var fitting = _byName[shortName].Where(type => type.IsAssignableTo(wanted) && $".{type.FullName!.Replace('+', '.')}".EndsWith($".{name}")).ToList();
        fitting.RemoveAll(type => name == shortName && type.IsDefined(typeof(NamedInFullAttribute)));

        if (fitting.Count == 1)
            return _found[(name, wanted)] = fitting[0];

        if (fitting.Count > 1)
            problem = $"several classes are called {name}. Write one of {string.Join(", ", fitting.Select(type => type.FullName))}.";
        else if (_byName.Contains(shortName) && shortName == name)
            problem = $"{name} is no {wanted.Name}.";
        else
            problem = $"there is no {wanted.Name} class \"{name}\".{Suggest(name, NamesOf(wanted))}";

        return null;
    }

    /// <summary>The class that was probably meant, or else all of its kind: those that end in the same word.</summary>
    private static string Suggest(string name, IEnumerable<string> known)
    {
        if (Spelling.Suggest(name, known) is { Length: > 0 } guess)
            return guess;

        var lastWord = name[Math.Max(name.AsSpan().LastIndexOfAnyInRange('A', 'Z'), 0)..];
        var kin = known.Where(other => other.EndsWith(lastWord, StringComparison.Ordinal)).Order().ToList();
        return kin.Count is 0 or > 40 ? "" : $" Known ones are {string.Join(", ", kin)}.";
    }
}
