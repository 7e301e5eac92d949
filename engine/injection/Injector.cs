/*
 * Fills the marked fields and properties of an object from a container, then calls its marked
 * methods with services as arguments. The members of a type are looked up once: Of keeps an
 * Injector for each type, which holds no container and so serves them all. Fields come first and
 * methods last, so a marked method can already use what was injected.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.ExceptionServices;

namespace Engine;

/// <summary>Knows the members of a class that are marked with <see cref="InjectAttribute"/>, base classes first.</summary>
internal sealed class Injector
{
    /// <summary>
    /// DeclaredOnly, because each class of the chain is asked by itself: a derived type's lookup
    /// leaves out private fields of its bases.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, Injector> Known = [];

    private readonly List<FieldInfo> _fields = [];
    private readonly HashSet<FieldInfo> _optional = [];
    private readonly List<PropertyInfo> _properties = [];
    private readonly List<Method> _methods = [];

    private Injector(Type type)
    {
        // Goes from the derived class upwards; inserting at 0 puts the members of each base in
        // front of those found before.
        for (var at = type; at is not null && at != typeof(Component) && at != typeof(object); at = at.BaseType)
        {
            _fields.InsertRange(0, Marked(at.GetFields(Own)));
            _properties.InsertRange(0, Marked(at.GetProperties(Own)));
            // An override is met before the method it overrides. That one is then left out, since
            // invoking it would run the override again.
            _methods.InsertRange(0, Marked(at.GetMethods(Own))
                .Where(method => !_methods.Exists(known => known.Overrides(method)))
                .Select(method => new Method(method)));
        }

        var nullability = new NullabilityInfoContext();
        // A field declared nullable may lack a service without a report; properties and parameters
        // may not.
        _optional.UnionWith(_fields.Where(field => nullability.Create(field).WriteState == NullabilityState.Nullable));
    }

    public static Injector Of(Type type) => Known.GetOrAdd(type, static type => new Injector(type));

    public void Inject(object target, Container container)
    {
        foreach (var field in _fields)
        {
            if ((_optional.Contains(field) ? container.Find(field.FieldType) : Find(field.FieldType, target, container)) is { } service)
                field.SetValue(target, service);
        }

        foreach (var property in _properties)
        {
            if (Find(property.PropertyType, target, container) is { } service)
                property.SetValue(target, service);
        }

        foreach (var method in _methods)
            method.Call(target, container);
    }

    private static object? Find(Type asked, object asking, Container container)
    {
        var service = container.Find(asked);

        if (service is null)
            container.ReportMissing(asked, asking);

        return service;
    }

    private static IEnumerable<T> Marked<T>(T[] members) where T : MemberInfo =>
        members.Where(member => member.IsDefined(typeof(InjectAttribute), inherit: false));

    private sealed class Method(MethodInfo method)
    {
        private readonly MethodInvoker _invoker = MethodInvoker.Create(method);
        private readonly Type[] _asked = [.. method.GetParameters().Select(parameter => parameter.ParameterType)];

        public bool Overrides(MethodInfo other) => method.GetBaseDefinition() == other.GetBaseDefinition();

        public void Call(object target, Container container)
        {
            var services = new object?[_asked.Length];

            // A missing service is reported, but the method is still called, with null in its
            // place.
            for (var i = 0; i < services.Length; i++)
                services[i] = Find(_asked[i], target, container);

            try
            {
                _invoker.Invoke(target, services.AsSpan());
            }
            catch (TargetInvocationException exception)
            {
                // The invoker wraps what the method throws; this passes on the inner exception
                // with its stack trace.
                ExceptionDispatchInfo.Throw(exception.InnerException!);
            }
        }
    }
}
