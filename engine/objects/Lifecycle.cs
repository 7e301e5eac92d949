namespace Engine;

/// <summary>Calls the hooks of components, from creation through every frame to destruction.</summary>
internal sealed class Lifecycle
{
    private readonly World _world;
    private readonly SpareLists<Component> _spareLists = new();
    private readonly Queue<Component> _notStarted = new();
    private readonly HookList _physicsSteps;
    private readonly HookList _frames;
    private readonly HookList _afterFrames;

    public Lifecycle(World world)
    {
        _world = world;
        _physicsSteps = new HookList(world.Log, component => component.OnPhysicsStep());
        _frames = new HookList(world.Log, component => component.OnFrame());
        _afterFrames = new HookList(world.Log, component => component.OnAfterFrame());
    }

    public void RunPhysicsSteps()
    {
        RunStarts();
        _physicsSteps.Run();
    }

    public void RunFrames()
    {
        RunStarts();
        _frames.Run();
    }

    public void RunAfterFrames()
    {
        RunStarts();
        _afterFrames.Run();
    }

    /// <summary>Brings effective activity up to date below an object and runs the hooks that follow from it.</summary>
    public void Refresh(SceneObject changed)
    {
        if (!SetActivity(changed))
            return;

        var components = _spareLists.Take();
        changed.GetAllInChildren(components, includeInactive: !changed.IsActive);

        if (changed.IsActive)
            Wake(components);
        else
            Sleep(components);

        _spareLists.GiveBack(components);
    }

    /// <summary>Wakes several objects together: all creation hooks come before the first enable hook.</summary>
    public void Refresh(IReadOnlyList<SceneObject> changed)
    {
        var components = _spareLists.Take();

        foreach (var root in changed)
        {
            if (SetActivity(root) && root.IsActive)
                root.GetAllInChildren(components);
        }

        Wake(components);
        _spareLists.GiveBack(components);
    }

    /// <summary>Runs the hook that follows from a component's own switch.</summary>
    public void Refresh(Component component)
    {
        if (component.Enabled && component.IsCreated && component.Object.IsActive)
            Enable(component);
        else if (!component.Enabled)
            Disable(component);
    }

    /// <summary>Runs the first hooks of a component that joins an active object.</summary>
    public void Begin(Component added)
    {
        if (!added.Object.IsActive)
            return;

        Create(added);
        Refresh(added);
    }

    /// <summary>Puts an object and everything below it to sleep. Nothing wakes it again.</summary>
    public void Retire(SceneObject root)
    {
        root.IsEnding = true;
        Refresh(root);
    }

    /// <summary>Runs the last hooks of a retired object and of everything below it.</summary>
    public void End(SceneObject root)
    {
        var components = _spareLists.Take();

        // A hook may bring others into the dying tree, which die with it.
        do
        {
            components.Clear();
            MarkEnding(root);
            root.GetAllInChildren(components, includeInactive: true);
            components.RemoveAll(static component => component.IsDestroyed);

            foreach (var component in components)
                End(component);
        }
        while (components.Count > 0);

        _spareLists.GiveBack(components);
        MarkDestroyed(root);
    }

    public void End(Component component)
    {
        if (component.IsDestroyed)
            return;

        Disable(component);

        if (component.IsCreated)
        {
            // Only once, even if the hook destroys a parent and so this component again.
            component.IsCreated = false;
            _world.Log.Guard(component, static component => component.OnDestroy());
        }

        _world.Routines.StopAll(component);
        component.IsDestroyed = true;
    }

    public void Notify(IReadOnlyList<Scene> scenes, Action<Component> notice)
    {
        var components = _spareLists.Take();

        foreach (var scene in scenes)
        {
            foreach (var root in scene.Roots)
                root.GetAllInChildren(components);
        }

        foreach (var component in components)
        {
            if (component.IsRunning)
                _world.Log.Guard(component, notice);
        }

        _spareLists.GiveBack(components);
    }

    /// <summary>Works out which objects of a tree are active, and says whether its root has changed.</summary>
    private static bool SetActivity(SceneObject root)
    {
        var isActive = root.Scene is not null && IsActiveBelow(root, root.Transform.Parent?.Object.IsActive ?? true);

        if (isActive == root.IsActive)
            return false;

        Spread(root, isActive);
        return true;

        static void Spread(SceneObject changed, bool isActive)
        {
            changed.IsActive = isActive;

            foreach (var child in changed.Transform.ChildList)
                Spread(child.Object, IsActiveBelow(child.Object, isActive));
        }
    }

    private static bool IsActiveBelow(SceneObject child, bool isParentActive) => isParentActive && child is { IsSwitchedOn: true, IsEnding: false };

    /// <summary>All creation hooks, then all enable hooks; activity is tested again before each.</summary>
    private void Wake(List<Component> components)
    {
        SortByPriority(components);

        foreach (var component in components)
        {
            if (component.Object.IsActive && !component.IsCreated)
                Create(component);
        }

        foreach (var component in components)
        {
            if (component.Object.IsActive && component.Enabled)
                Enable(component);
        }
    }

    private void Sleep(List<Component> components)
    {
        foreach (var component in components)
        {
            // A disable hook may have switched the object on again.
            if (component.Object.IsActive)
                continue;

            Disable(component);
            _world.Routines.StopAll(component);
        }
    }

    private static void SortByPriority(List<Component> components)
    {
        if (!components.Exists(static component => component.Hooks.Priority != 0))
            return;

        var sorted = components.OrderBy(component => component.Hooks.Priority).ToList();
        components.Clear();
        components.AddRange(sorted);
    }

    private void Create(Component component)
    {
        if (component.IsDestroyed)
            return;

        component.IsCreated = true;
        _world.Log.Guard(component, static component => component.OnCreate());
    }

    private void Enable(Component component)
    {
        if (component.IsRunning || component.IsDestroyed)
            return;

        component.IsRunning = true;

        if (!component.IsStarted && component.Hooks.Start)
            _notStarted.Enqueue(component);

        if (component.Hooks.PhysicsStep)
            _physicsSteps.Add(component);

        if (component.Hooks.Frame)
            _frames.Add(component);

        if (component.Hooks.AfterFrame)
            _afterFrames.Add(component);

        _world.Log.Guard(component, static component => component.OnEnable());
    }

    private void Disable(Component component)
    {
        if (!component.IsRunning)
            return;

        component.IsRunning = false;

        if (component.Hooks.PhysicsStep)
            _physicsSteps.Remove(component);

        if (component.Hooks.Frame)
            _frames.Remove(component);

        if (component.Hooks.AfterFrame)
            _afterFrames.Remove(component);

        _world.Log.Guard(component, static component => component.OnDisable());
    }

    private void RunStarts()
    {
        // A start hook may wake others, whose start hooks then run in the same sweep. A component disabled meanwhile
        // is called once it runs again, and stands in the queue again by then.
        while (_notStarted.TryDequeue(out var component))
        {
            if (!component.IsRunning || component.IsStarted)
                continue;

            component.IsStarted = true;
            _world.Log.Guard(component, static component => component.OnStart());
        }
    }

    private static void MarkEnding(SceneObject ending)
    {
        ending.IsEnding = true;

        foreach (var child in ending.Transform.ChildList)
            MarkEnding(child.Object);
    }

    private static void MarkDestroyed(SceneObject ended)
    {
        ended.IsDestroyed = true;

        foreach (var child in ended.Transform.ChildList)
            MarkDestroyed(child.Object);
    }
}
