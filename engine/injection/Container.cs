using System.Numerics;
using Autofac;

namespace Engine;

/// <summary>
/// Offers services to components and creates objects that need them. The project's container lives for the whole
/// run; each scene has one below it, which also offers what the project's does.
/// </summary>
/// <example><code>
/// container.Bind&lt;SoundHandler&gt;().To(_soundHandler);
/// container.Bind&lt;ISaveLoadSystem&gt;().To&lt;SaveFile&gt;();
/// </code></example>
public sealed class Container(World world, Container? parent = null) : IDisposable
{
    private readonly List<Binding> _bindings = [];
    private readonly Dictionary<Type, object?> _found = [];

    // Objects that are bound or belong to a starting scene, and have not been injected yet; shared by all containers.
    private readonly Dictionary<object, Container> _waiting = parent?._waiting ?? new(ReferenceEqualityComparer.Instance);
    private ILifetimeScope? _scope;

    public bool IsStarted => _scope is not null;

    /// <summary>Offers a service; say with <c>To</c> where it comes from. Only until the container starts.</summary>
    public Binding<T> Bind<T>() where T : class
    {
        if (IsStarted)
            throw new InvalidOperationException($"This container already runs. Bind {typeof(T).Name} in {nameof(IInstaller.InstallBindings)}.");

        var binding = new Binding<T>();
        _bindings.Add(binding);
        return binding;
    }

    /// <summary>Like <see cref="Bind{T}"/>, but forgets what this container has bound to the type before.</summary>
    public Binding<T> Rebind<T>() where T : class
    {
        foreach (var binding in _bindings)
            binding.Services.Remove(typeof(T));

        return Bind<T>();
    }

    /// <summary>This container or one further up offers the service.</summary>
    public bool Has<T>() where T : class => Has(typeof(T));

    /// <summary>The service of a type.</summary>
    /// <exception cref="InvalidOperationException">No container offers it.</exception>
    public T Get<T>() where T : class => (T?)Find(typeof(T)) ?? throw new InvalidOperationException(
        $"No installer binds {typeof(T).Name}. Ask {nameof(Has)} first if it may be missing.");

    /// <summary>Ends the time of binding, then creates and injects all services that aren't lazy, in binding order.</summary>
    public void Start()
    {
        _bindings.RemoveAll(binding => binding.IsEmpty || binding.Services.Count == 0);
        _scope = parent is null ? Build(new ContainerBuilder()) : parent.Scope.BeginLifetimeScope(Register);

        foreach (var binding in _bindings)
        {
            if (binding.Instance is { } instance)
                _waiting.TryAdd(instance, this);
        }

        foreach (var binding in _bindings)
        {
            if (!binding.IsLazy)
                world.Log.Guard(binding, binding => Find(binding.Services[0]));
        }
    }

    /// <summary>Fills the marked fields of an existing object and calls its marked methods.</summary>
    public void Inject(object target)
    {
        _waiting.Remove(target);
        Injector.Of(target.GetType()).Inject(target, this);
    }

    /// <summary>Injects every component of an object and all below it, inactive ones included.</summary>
    public void InjectTree(SceneObject root)
    {
        if (root.Get<ServiceScope>() is { Services: null } scope)
        {
            scope.Services = new Container(world, this);
            scope.Services.Open([root]);
            return;
        }

        // One of them may add others.
        for (var i = 0; i < root.Components.Count; i++)
            world.Log.Guard(root.Components[i], Inject);

        foreach (var child in root.Transform.ChildList)
            InjectTree(child.Object);
    }

    /// <summary>Copies a template like <see cref="SceneTree.Copy{T}(T, Transform?)"/>, and injects the copy before it wakes.</summary>
    public T Copy<T>(T template, Transform? parent = null) where T : class
    {
        var copy = world.Objects.CopyAsleep(template);
        InjectTree(SceneTree.ObjectOf(copy));
        world.Objects.PlaceBelow(parent, SceneTree.ObjectOf(copy));
        return copy;
    }

    public T Copy<T>(T template, Vector3 position, Quaternion rotation, Transform? parent = null) where T : class
    {
        var copy = world.Objects.CopyAsleep(template);
        InjectTree(SceneTree.ObjectOf(copy));
        world.Objects.PlaceAt(position, rotation, parent, SceneTree.ObjectOf(copy));
        return copy;
    }

    /// <summary>Disposes of what this container has created; objects that it was given live on.</summary>
    public void Dispose()
    {
        _scope?.Dispose();
        _found.Clear();
    }

    /// <summary>Asks the installers among some objects for their bindings, starts, and injects all components.</summary>
    internal void Open(IReadOnlyList<SceneObject> roots)
    {
        var components = new List<Component>();
        var scopes = new List<SceneObject>();

        foreach (var root in roots)
            Collect(root, components, scopes);

        foreach (var component in components)
        {
            if (component is IInstaller installer)
                world.Log.Guard(installer, installer => installer.InstallBindings(this));

            _waiting[component] = this;
        }

        Start();

        foreach (var component in components)
        {
            // It may have been injected as a dependency already, or destroyed by an installer.
            if (_waiting.Remove(component) && !component.IsDestroyed)
                world.Log.Guard(component, Inject);
        }

        foreach (var scope in scopes)
            InjectTree(scope);
    }

    internal object? Find(Type type)
    {
        if (!_found.TryGetValue(type, out var service))
            _found[type] = service = Scope.ResolveOptional(type);

        if (service is not null && _waiting.Count > 0 && _waiting.Remove(service, out var container))
            container.Inject(service);

        return service;
    }

    internal void ReportMissing(Type asked, object asking) => world.Log.Error(
        $"{asking} asks for {asked.Name}, but no installer binds one. Add the installer to the scene, or bind it in one that is there.");

    private ILifetimeScope Scope => _scope ?? throw new InvalidOperationException(
        $"This container has not started. Services can be asked for after {nameof(IInstaller.InstallBindings)}.");

    private bool Has(Type type) => _bindings.Exists(binding => !binding.IsEmpty && binding.Services.Contains(type)) || (parent?.Has(type) ?? false);

    /// <summary>Lists components in order, but leaves out objects that have a scope of their own.</summary>
    private static void Collect(SceneObject from, List<Component> components, List<SceneObject> scopes)
    {
        if (from.Get<ServiceScope>() is { Services: null })
        {
            scopes.Add(from);
            return;
        }

        components.AddRange(from.Components);

        foreach (var child in from.Transform.ChildList)
            Collect(child.Object, components, scopes);
    }

    private ILifetimeScope Build(ContainerBuilder builder)
    {
        builder.RegisterInstance(world).ExternallyOwned();
        Register(builder);
        return builder.Build();
    }

    private void Register(ContainerBuilder builder)
    {
        builder.RegisterInstance(this).ExternallyOwned();

        foreach (var binding in _bindings)
            binding.Register(builder, Inject);
    }
}
