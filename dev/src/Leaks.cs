using System.Reflection;
using Game.Events;

namespace Dev;

/// <summary>Finds what components have taken and not given back.</summary>
public static class Leaks
{
    private static readonly Assembly Game = typeof(EventHolders).Assembly;

    /// <summary>The game's listeners on the bus, one sorted line each: compare the lines of two moments that should be alike.</summary>
    public static string[] BusListeners() =>
    [
        .. from listener in EventHolders.Listeners
           where listener.Method.DeclaringType?.Assembly == Game
           let line = $"{listener.GetType().GenericTypeArguments[0].Name} is heard by {listener.Method.DeclaringType}.{listener.Method.Name}"
           orderby line
           select line,
    ];

    /// <summary>The handlers on all events of an object, such as a model, one sorted line each.</summary>
    public static string[] Handlers(object model) =>
    [
        .. from field in FieldsOf(model.GetType())
           from handler in HandlersIn(field.GetValue(model))
           let line = $"{field.Name} is handled by {handler.Method.DeclaringType}.{handler.Method.Name}"
           orderby line
           select line,
    ];

    private static IEnumerable<Delegate> HandlersIn(object? field) => field switch
    {
        Delegate handlers => handlers.GetInvocationList(),
        IEnumerable<Delegate?> list => list.OfType<Delegate>(),
        _ => [],
    };

    private static IEnumerable<FieldInfo> FieldsOf(Type? type) => type is null ? []
        : type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly).Concat(FieldsOf(type.BaseType));
}
