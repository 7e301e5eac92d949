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
}
