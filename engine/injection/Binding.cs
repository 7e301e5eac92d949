using Autofac;

namespace Engine;

/// <summary>What one container answers a request for a type with.</summary>
public abstract class Binding
{
    private protected Binding(Type type) => Services.Add(type);

    internal List<Type> Services { get; } = [];

    internal bool IsLazy { get; private protected set; }

    /// <summary>Bound to an object that doesn't exist, and so to nothing.</summary>
    internal bool IsEmpty { get; private protected set; }

    internal object? Instance { get; private protected set; }

    public override string ToString() => $"Binding of {string.Join(", ", Services.Select(service => service.Name))}";

    internal abstract void Register(ContainerBuilder builder, Action<object> inject);
}

/// <summary>
/// Goes on after <see cref="Container.Bind{T}"/>. Alone it lets the container create one T when it starts.
/// </summary>
public sealed class Binding<T> : Binding where T : class
{
    private Type _made = typeof(T);

    internal Binding() : base(typeof(T)) { }

    /// <summary>Answers every request with this object. Nothing is bound if there is none.</summary>
    public Binding<T> To(T? instance)
    {
        Instance = instance;
        IsEmpty = instance is null;
        return this;
    }

    /// <summary>Creates one object of this class, with services for its constructor, marked fields and methods.</summary>
    public Binding<T> To<TMade>() where TMade : class, T
    {
        _made = typeof(TMade);
        return this;
    }

    /// <summary>Answers requests for any interface of the bound class, too.</summary>
    public Binding<T> WithInterfaces()
    {
        Services.AddRange((Instance?.GetType() ?? _made).GetInterfaces().Except(Services).ToArray());
        return this;
    }

    /// <summary>Waits for the first request instead of the container's start.</summary>
    public Binding<T> Lazy()
    {
        IsLazy = true;
        return this;
    }

    internal override void Register(ContainerBuilder builder, Action<object> inject)
    {
        var services = Services.ToArray();

        if (Instance is not null)
            builder.RegisterInstance(Instance).As(services).ExternallyOwned();
        else
            builder.RegisterType(_made).As(services).SingleInstance().OnActivating(made => inject(made.Instance));
    }
}
