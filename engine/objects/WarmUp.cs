using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Does on spare processors what the game would otherwise stop for when it first needs it: reads media, looks at the classes of
/// components, and has all methods compiled. Nothing waits for it, and nothing depends on it.
/// </summary>
public static class WarmUp
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>PERF: a thread that compiles slows all others down, so it leaves the start alone.</summary>
    private static readonly TimeSpan CompilingDelay = TimeSpan.FromSeconds(3);

    public static void Begin(World world)
    {
        world.Assets.ReadAhead();
        var types = world.Options.Assemblies.Prepend(typeof(World).Assembly).Distinct()
            .SelectMany(assembly => assembly.GetTypes())
            .Where(type => !type.ContainsGenericParameters);

        Task.Run(() =>
        {
            foreach (var type in types.Where(type => type.IsSubclassOf(typeof(Component))))
                Study(type);
        });

        Task.Run(async () =>
        {
            await Task.Delay(CompilingDelay);

            foreach (var type in types.Concat(types.SelectMany(GenericBases).Distinct()))
                Compile(type);
        });
    }

    private static void Study(Type component)
    {
        HookSet.Of(component);
        Injector.Of(component);

        foreach (var member in AuthoredType.Of(component).Members)
            _ = (member.IsNeeded, member.IsOptional);
    }

    /// <summary>The generic classes from which it derives, with their lambdas and routines: these can be compiled only for known arguments.</summary>
    private static IEnumerable<Type> GenericBases(Type type)
    {
        for (var parent = type.BaseType; parent is not null; parent = parent.BaseType)
        {
            if (!parent.IsGenericType)
                continue;

            yield return parent;

            foreach (var nested in parent.GetNestedTypes(Own).Where(nested => nested.GetGenericArguments().Length == parent.GenericTypeArguments.Length))
                yield return nested.MakeGenericType(parent.GenericTypeArguments);
        }
    }

    private static void Compile(Type type)
    {
        var arguments = Array.ConvertAll(type.GenericTypeArguments, argument => argument.TypeHandle);

        foreach (var method in type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own)))
        {
            // The many methods that the compiler writes for records are hardly ever called.
            if (method is { IsAbstract: false, ContainsGenericParameters: false, Name: not ("ToString" or "PrintMembers" or "Equals" or "GetHashCode") }
                && !type.IsSubclassOf(typeof(Delegate)) && !method.Attributes.HasFlag(MethodAttributes.PinvokeImpl))
            {
                // The runtime prepares a virtual method only once it has an address.
                method.MethodHandle.GetFunctionPointer();
                RuntimeHelpers.PrepareMethod(method.MethodHandle, arguments);
            }
        }
    }
}
