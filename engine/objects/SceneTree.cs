using System.Numerics;

namespace Engine;

/// <summary>Every object of a running world: finds them, brings them to life, copies and destroys them.</summary>
public sealed class SceneTree
{
    private readonly World _world;
    private readonly Lifecycle _lifecycle;
    private readonly TreeCopier _copier;
    private readonly List<Scene> _scenes;
    private readonly List<(SceneObject Object, double At)> _doomed = [];
    private int _lastId;

    internal SceneTree(World world)
    {
        _world = world;
        _lifecycle = world.Lifecycle;
        _copier = new TreeCopier(world);
        Lasting = new Scene("", world.Services);
        Current = Lasting;
        _scenes = [Lasting];
    }

    /// <summary>The scene that new root objects join.</summary>
    public Scene Current { get; private set; }

    /// <summary>Holds the roots that survive scene loads.</summary>
    public Scene Lasting { get; }

    /// <summary>All loaded scenes, after <see cref="Lasting"/>.</summary>
    public IReadOnlyList<Scene> Scenes => _scenes;

    /// <summary>The first matching component in the loaded scenes, or nothing.</summary>
    public T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var scene in _scenes)
        {
            if (scene.Find<T>(includeInactive) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Appends all matching components in the loaded scenes.</summary>
    public void FindAll<T>(List<T> found, bool includeInactive = false) where T : class
    {
        foreach (var scene in _scenes)
            scene.FindAll(found, includeInactive);
    }

    /// <summary>
    /// Brings a finished tree of objects to life: from now on it belongs to the scene, and its hooks run
    /// inside this call. Objects made with <c>new</c> sleep until they, or a parent of theirs, are placed.
    /// Below a parent it shares the parent's scene, and its sleep.
    /// </summary>
    public void Place(SceneObject root, Scene? scene = null)
    {
        Join(root, scene);
        _lifecycle.Refresh(root);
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

    /// <summary>Copies a template without waking the copy, so that it can be changed first. Go on with <see cref="Place"/>.</summary>
    public T CopyAsleep<T>(T template) where T : class => (T)_copier.Copy(ObjectOf(template), template);

    /// <summary>The object that a component or transform belongs to, or the object itself.</summary>
    internal static SceneObject ObjectOf(object part) => part switch
    {
        SceneObject sceneObject => sceneObject,
        Component component => component.Object,
        Transform transform => transform.Object,
        _ => throw new ArgumentException($"{part} is no part of a scene. Copy an object or one of its components.", nameof(part)),
    };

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

    /// <summary>Wakes all objects of a new scene together.</summary>
    internal void Open(Scene scene, IReadOnlyList<SceneObject> roots)
    {
        foreach (var root in roots)
            Join(root, scene);

        _lifecycle.Refresh(roots);
    }

    internal void Add(Scene scene, bool isCurrent)
    {
        _scenes.Add(scene);

        if (isCurrent)
            Current = scene;
    }

    /// <summary>Puts all objects of a scene to sleep, then destroys them, and those that their last hooks make, too.</summary>
    internal void Close(Scene scene)
    {
        for (var sweep = 0; scene.Roots.Count > 0 && sweep < 100; sweep++)
        {
            var roots = scene.Roots.ToArray();

            foreach (var root in roots)
                _lifecycle.Retire(root);

            foreach (var root in roots)
                Bury(root);
        }

        _scenes.Remove(scene);

        if (Current == scene)
            Current = _scenes.LastOrDefault(Lasting);
    }

    internal int NextId() => ++_lastId;

    /// <summary>Lets a root object belong to another scene.</summary>
    internal void Join(SceneObject root, Scene? scene)
    {
        if (root.Transform.Parent is { } parent)
        {
            SetScene(root, parent.Object.Scene);
            return;
        }

        scene ??= Current;

        if (root.Scene == scene)
            return;

        root.Scene?.Remove(root);
        scene.Add(root);
        SetScene(root, scene);
    }

    internal void OnParentChanged(SceneObject moved, Transform? before)
    {
        // A freed object stays in its scene, as a root.
        if (before is null)
            moved.Scene?.Remove(moved);
        else if (moved.Transform.Parent is null)
            moved.Scene?.Add(moved);

        if (moved.Transform.Parent is { } parent)
            SetScene(moved, parent.Object.Scene);

        _lifecycle.Refresh(moved);
    }

    internal void Destroy(SceneObject doomed, float afterSeconds)
    {
        if (!doomed.IsDestroyed)
            _doomed.Add((doomed, _world.Time.Now + afterSeconds));
    }

    internal void DestroyNow(SceneObject doomed)
    {
        if (doomed.IsEnding || doomed.IsDestroyed)
            return;

        _lifecycle.Retire(doomed);
        Bury(doomed);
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

    private void Bury(SceneObject retired)
    {
        _lifecycle.End(retired);

        if (retired.Transform.Parent is null)
            retired.Scene?.Remove(retired);

        retired.Transform.Detach();
    }

    private static void SetScene(SceneObject sceneObject, Scene? scene)
    {
        if (sceneObject.Scene == scene)
            return;

        sceneObject.Scene = scene;

        foreach (var child in sceneObject.Transform.ChildList)
            SetScene(child.Object, scene);
    }
}
