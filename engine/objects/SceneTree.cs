using System.Numerics;

namespace Engine;

/// <summary>Every object of a running world: who is active, who gets which hook, who is to be destroyed.</summary>
public sealed class SceneTree
{
    private readonly World _world;
    private readonly TreeCopier _copier;
    private readonly Stack<List<Component>> _spareLists = new();
    private readonly List<(SceneObject Object, double At)> _doomed = [];
    private readonly List<Component> _notStarted = [];
    private readonly HookList _physicsSteps;
    private readonly HookList _frames;
    private readonly HookList _afterFrames;
    private int _lastId;

    internal SceneTree(World world)
    {
        _world = world;
        _copier = new TreeCopier(world);
        _physicsSteps = new HookList(world.Log, component => component.OnPhysicsStep());
        _frames = new HookList(world.Log, component => component.OnFrame());
        _afterFrames = new HookList(world.Log, component => component.OnAfterFrame());
        Lasting = new Scene("");
        Current = Lasting;
    }

    /// <summary>The scene that new root objects join.</summary>
    public Scene Current { get; internal set; }

    /// <summary>Holds the roots that survive scene loads.</summary>
    public Scene Lasting { get; }

    internal List<Scene> Loaded { get; } = [];

    /// <summary>The first matching component in the loaded scenes, or nothing.</summary>
    public T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var scene in AllScenes())
        {
            foreach (var root in scene.Roots)
            {
                if (root.GetInChildren<T>(includeInactive) is { } found)
                    return found;
            }
        }

        return null;
    }

    /// <summary>Appends all matching components in the loaded scenes.</summary>
    public void FindAll<T>(List<T> found, bool includeInactive = false) where T : class
    {
        foreach (var scene in AllScenes())
        {
            foreach (var root in scene.Roots)
                root.GetAllInChildren(found, includeInactive);
        }
    }

    /// <summary>
    /// Brings a finished tree of objects to life: from now on it belongs to the scene, and its hooks run
    /// inside this call. Objects made with <c>new</c> sleep until they, or a parent of theirs, are placed.
    /// Below a parent it shares the parent's scene, and its sleep.
    /// </summary>
    public void Place(SceneObject root, Scene? scene = null)
    {
        if (root.Transform.Parent is { } parent)
            SetScene(root, parent.Object.Scene);
        else
            MoveToScene(root, scene ?? Current);

        Refresh(root);
    }

    /// <summary>
    /// Copies an object or component with its whole tree, places the copy, and returns the copy's counterpart of what
    /// was given. Its hooks have run when the call returns. The template's pose counts in the parent's space.
    /// </summary>
    public T Copy<T>(T template, Transform? parent = null) where T : class
    {
        var copy = CopyAsleep(template);
        PlaceBelow(parent, ObjectOf(copy));
        return copy;
    }

    /// <summary>Copies a template to a place in the world.</summary>
    public T Copy<T>(T template, Vector3 position, Quaternion rotation, Transform? parent = null) where T : class
    {
        var copy = CopyAsleep(template);
        PlaceAt(position, rotation, parent, ObjectOf(copy));
        return copy;
    }

    /// <summary>Copies a template without waking the copy, for those who change it first. Go on with <see cref="Place"/>.</summary>
    public T CopyAsleep<T>(T template) where T : class => (T)_copier.Copy(ObjectOf(template), template);

    internal void PlaceBelow(Transform? parent, SceneObject root)
    {
        root.Transform.Hang(parent);
        Place(root);
    }

    internal void PlaceAt(Vector3 position, Quaternion rotation, Transform? parent, SceneObject root)
    {
        root.Transform.Hang(parent);
        root.Transform.SetPose(position, rotation);
        Place(root);
    }

    internal int NextId() => ++_lastId;

    internal void MoveToScene(SceneObject root, Scene? scene)
    {
        scene ??= Lasting;

        if (root.Scene == scene)
            return;

        if (root.Transform.Parent is null)
        {
            root.Scene?.Remove(root);
            scene.Add(root);
        }

        SetScene(root, scene);
    }

    internal void OnParentChanged(SceneObject sceneObject)
    {
        var parent = sceneObject.Transform.Parent?.Object;

        if (parent is null)
        {
            // A freed object stays in its scene, as a root.
            if (sceneObject.Scene is { } own && !own.Roots.Contains(sceneObject))
                own.Add(sceneObject);
        }
        else
        {
            sceneObject.Scene?.Remove(sceneObject);
            SetScene(sceneObject, parent.Scene);
        }

        Refresh(sceneObject);
    }

    internal void OnAdded(Component component)
    {
        if (component.Object.IsActive)
            Wake(component.Object, component);
    }

    /// <summary>Brings effective activity up to date below an object and runs the hooks that follow from it.</summary>
    internal void Refresh(SceneObject changed)
    {
        var parent = changed.Transform.Parent?.Object;
        var active = changed.IsSwitchedOn && !changed.IsDestroyed && changed.Scene is not null && (parent?.IsActive ?? true);

        if (active == changed.IsActive)
            return;

        SetActive(changed, active);

        if (active)
            Wake(changed);
        else
            Sleep(changed);
    }

    /// <summary>Runs the hook that follows from a component's own switch.</summary>
    internal void Refresh(Component component)
    {
        if (component.Object.IsActive && component.Enabled && component.IsCreated)
            Enable(component);
        else if (!component.Enabled && component.IsRunning)
            Disable(component);
    }

    internal void RunPhysicsSteps()
    {
        RunStarts();
        _physicsSteps.Run();
    }

    internal void RunFrames()
    {
        RunStarts();
        _frames.Run();
    }

    internal void RunAfterFrames()
    {
        RunStarts();
        _afterFrames.Run();
    }

    internal void Destroy(SceneObject doomed, float afterSeconds)
    {
        if (!doomed.IsDestroyed)
            _doomed.Add((doomed, _world.Time.Now + afterSeconds));
    }

    internal void DestroyNow(SceneObject doomed)
    {
        if (doomed.IsDestroyed)
            return;

        SetActive(doomed, false);
        Sleep(doomed);
        Bury(doomed);
        doomed.Scene?.Remove(doomed);
        doomed.Transform.Detach();
    }

    /// <summary>Destroys one component, with its disable and destruction hooks, and leaves its object alone.</summary>
    internal void DestroyNow(Component doomed)
    {
        if (doomed.IsDestroyed)
            return;

        Disable(doomed);
        Bury(doomed);
        doomed.Object.Remove(doomed);
    }

    internal void DestroyDoomed()
    {
        // A destruction hook may doom others; those follow in the next frame.
        var count = _doomed.Count;
        var kept = 0;

        for (var i = 0; i < count; i++)
        {
            if (_doomed[i].At > _world.Time.Now)
                _doomed[kept++] = _doomed[i];
            else
                DestroyNow(_doomed[i].Object);
        }

        _doomed.RemoveRange(kept, count - kept);
    }

    internal void Notify(Action<Component> notice)
    {
        var all = TakeList();

        foreach (var scene in AllScenes())
        {
            foreach (var root in scene.Roots)
                root.GetAllInChildren(all);
        }

        foreach (var component in all)
        {
            if (component.IsRunning)
                _world.Log.Guard(component, notice);
        }

        GiveBack(all);
    }

    private IEnumerable<Scene> AllScenes() => Loaded.Prepend(Lasting);

    private static void SetScene(SceneObject sceneObject, Scene? scene)
    {
        sceneObject.Scene = scene;

        foreach (var child in sceneObject.Transform.Children)
            SetScene(child.Object, scene);
    }

    private static void SetActive(SceneObject sceneObject, bool active)
    {
        sceneObject.IsActive = active;

        foreach (var child in sceneObject.Transform.Children)
            SetActive(child.Object, active && child.Object.IsSwitchedOn);
    }

    /// <summary>All creation hooks, then all enable hooks; activity is tested again before each.</summary>
    private void Wake(SceneObject root, Component? only = null)
    {
        var components = TakeList();

        if (only is null)
            Collect(root, components);
        else
            components.Add(only);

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

        GiveBack(components);
    }

    private void Sleep(SceneObject root)
    {
        var components = TakeList();
        root.GetAllInChildren(components, includeInactive: true);

        foreach (var component in components)
        {
            if (component.Object.IsActive)
                continue;

            Disable(component);
            _world.Routines.StopAll(component);
        }

        GiveBack(components);
    }

    /// <summary>Parents before children, components in authored order, priorities moved forward.</summary>
    private static void Collect(SceneObject root, List<Component> components)
    {
        root.GetAllInChildren(components);

        var hasPriorities = false;

        foreach (var component in components)
            hasPriorities |= component.Hooks.Priority != 0;

        if (!hasPriorities)
            return;

        var sorted = components.OrderBy(component => component.Hooks.Priority).ToList();
        components.Clear();
        components.AddRange(sorted);
    }

    private void Create(Component component)
    {
        component.IsCreated = true;
        _world.Log.Guard(component, static component => component.OnCreate());
    }

    private void Enable(Component component)
    {
        if (component.IsRunning || component.IsDestroyed)
            return;

        component.IsRunning = true;

        if (!component.IsStarted && component.Hooks.Start)
            _notStarted.Add(component);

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

        if (!component.IsStarted && component.Hooks.Start)
            _notStarted.Remove(component);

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
        // A start hook may wake others, whose start hooks then run in the same sweep.
        while (_notStarted.Count > 0)
        {
            var component = _notStarted[0];
            _notStarted.RemoveAt(0);
            component.IsStarted = true;
            _world.Log.Guard(component, static component => component.OnStart());
        }
    }

    private void Bury(SceneObject root)
    {
        var components = TakeList();
        root.GetAllInChildren(components, includeInactive: true);

        foreach (var component in components)
            Bury(component);

        GiveBack(components);
        MarkDestroyed(root);
    }

    private static void MarkDestroyed(SceneObject sceneObject)
    {
        sceneObject.IsDestroyed = true;

        foreach (var child in sceneObject.Transform.Children)
            MarkDestroyed(child.Object);
    }

    private void Bury(Component component)
    {
        if (component.IsCreated)
            _world.Log.Guard(component, static component => component.OnDestroy());

        _world.Routines.StopAll(component);
        component.IsDestroyed = true;
    }

    internal static SceneObject ObjectOf(object part) => part switch
    {
        SceneObject sceneObject => sceneObject,
        Component component => component.Object,
        Transform transform => transform.Object,
        _ => throw new ArgumentException($"{part} is no part of a scene. Copy an object or one of its components.", nameof(part)),
    };

    private List<Component> TakeList() => _spareLists.TryPop(out var list) ? list : [];

    private void GiveBack(List<Component> list)
    {
        list.Clear();
        _spareLists.Push(list);
    }
}
