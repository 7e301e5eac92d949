using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>A named thing in the scene tree: a transform, an own switch, one layer, and ordered components.</summary>
public sealed class SceneObject
{
    private readonly List<Component> _components = [];
    private bool _switchedOn = true;

    /// <summary>Makes an object with a plain transform, or with the given one (a UI rectangle).</summary>
    public SceneObject(World world, string name = "", Transform? transform = null)
    {
        World = world;
        Name = name;
        Id = world.Objects.NextId();
        Transform = transform ?? new Transform();
        Transform.Attach(this);
    }

    public World World { get; }

    public string Name { get; set; }

    /// <summary>A number that no other object of this world ever has.</summary>
    public int Id { get; }

    public Transform Transform { get; }

    /// <summary>One of 32; it decides what the object's colliders meet. Children keep their own.</summary>
    public int Layer
    {
        get;
        set
        {
            if (field == value)
                return;

            field = value;
            World.Physics.OnLayerChanged(this);
        }
    }

    /// <summary>The scene that unloads this object, or nothing for one that survives scene loads.</summary>
    public Scene? Scene { get; internal set; }

    public IReadOnlyList<Component> Components => _components;

    /// <summary>The object's own switch.</summary>
    public bool IsSwitchedOn => _switchedOn;

    /// <summary>Switched on, like all its ancestors, and part of the running world.</summary>
    public bool IsActive { get; internal set; }

    public bool IsDestroyed { get; internal set; }

    /// <summary>The object's last hooks are running; nothing can wake it again, or take it away from its parent.</summary>
    internal bool IsEnding { get; set; }

    /// <summary>Where <see cref="Pools"/> keeps this copy between two uses.</summary>
    internal Stack<SceneObject>? Pool { get; set; }

    /// <summary>Waits in its pool.</summary>
    internal bool IsIdle { get; set; }

    /// <summary>How often the object has gone back to a pool.</summary>
    public int Uses { get; private set; }

    /// <summary>Names from the root down to this object, parted by slashes.</summary>
    public string Path => Transform.Parent is { } parent ? $"{parent.Object.Path}/{Name}" : Name;

    /// <summary>Switches the object. When the call returns, all hooks of its subtree that this causes have run.</summary>
    public void SetActive(bool active)
    {
        if (_switchedOn == active || IsDestroyed)
            return;

        _switchedOn = active;
        World.Lifecycle.Refresh(this);
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>Adds a component. On an active object its creation and enable hooks run inside the call.</summary>
    public T Add<T>(T component) where T : Component
    {
        if (component.Object is not null)
            throw new InvalidOperationException($"{component} already belongs to an object. Add a new component to {Path}.");

        component.Attach(this);
        _components.Add(component);
        World.Lifecycle.Begin(component);
        return component;
    }

    /// <summary>The first component of a class, base class or interface on this object, or nothing.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
        {
            if (component is T found)
                return found;
        }

        return null;
    }

    public bool TryGet<T>([NotNullWhen(true)] out T? component) where T : class => (component = Get<T>()) is not null;

    /// <summary>Appends all matching components of this object.</summary>
    public void GetAll<T>(List<T> found) where T : class
    {
        foreach (var component in _components)
        {
            if (component is T match)
                found.Add(match);
        }
    }

    /// <summary>The nearest matching component on this object or an ancestor.</summary>
    public T? GetInParents<T>(bool includeInactive = false) where T : class
    {
        for (var at = this; at is not null; at = at.Transform.Parent?.Object)
        {
            if ((includeInactive || at.IsActive) && at.Get<T>() is { } found)
                return found;
        }

        return null;
    }

    /// <summary>The first matching component on this object or below it, depth first.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if ((includeInactive || IsActive) && Get<T>() is { } own)
            return own;

        foreach (var child in Transform.ChildList)
        {
            if (child.Object.GetInChildren<T>(includeInactive) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Appends all matching components on this object and below it, depth first.</summary>
    public void GetAllInChildren<T>(List<T> found, bool includeInactive = false) where T : class
    {
        if (includeInactive || IsActive)
            GetAll(found);

        foreach (var child in Transform.ChildList)
            child.Object.GetAllInChildren(found, includeInactive);
    }

    /// <summary>A child by name or by a path of names parted by slashes.</summary>
    public SceneObject? Find(string path)
    {
        var at = this;

        foreach (var name in path.Split('/'))
        {
            at = at.Transform.Children.FirstOrDefault(child => child.Object.Name == name)?.Object;

            if (at is null)
                return null;
        }

        return at;
    }

    /// <summary>Every pool calls this when an object comes home. Whatever was tied to its present use then ends.</summary>
    public void EndUse() => Uses++;

    /// <summary>Destroys the object and its children at the end of the frame, or once scaled seconds have passed.</summary>
    public void Destroy(float afterSeconds = 0) => World.Objects.Destroy(this, afterSeconds);

    /// <summary>Destroys the object at once. Prefer <see cref="Destroy"/>, which lets the frame finish.</summary>
    public void DestroyNow() => World.Objects.DestroyNow(this);

    /// <summary>Keeps this root object alive when another scene is loaded.</summary>
    public void SurviveSceneLoads()
    {
        if (Transform.Parent is not null)
            throw new InvalidOperationException($"{Path} has a parent, whose scene it shares. Detach it first.");

        World.Objects.Join(this, World.Objects.Lasting);
    }

    public override string ToString() => Path;

    internal int IndexOf(Component component) => _components.IndexOf(component);

    internal void Remove(Component component) => _components.Remove(component);
}
