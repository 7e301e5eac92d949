using System.Numerics;

namespace Engine;

/// <summary>
/// Lends copies of templates and takes them back, so that short-lived things aren't made anew each time. A copy keeps
/// the state of its components between two uses, and its creation hooks run only once. A pool never runs out.
/// </summary>
public sealed class Pools
{
    private readonly World _world;
    private readonly Dictionary<SceneObject, Stack<SceneObject>> _idle = [];
    private readonly List<(SceneObject Copy, PresentUse Use, double At)> _expected = [];

    internal Pools(World world) => _world = world;

    /// <summary>A living copy below a parent, posed like the template.</summary>
    public T Take<T>(T template, Transform? parent = null) where T : class
    {
        var root = Fetch(template);
        root.Transform.SetParent(parent);
        root.Transform.CopyPose(SceneTree.ObjectOf(template).Transform);
        return Wake(root, template);
    }

    /// <summary>A living copy at a place in the world.</summary>
    public T Take<T>(T template, Vector3 position, Quaternion rotation, Transform? parent = null) where T : class
    {
        var root = Fetch(template);
        root.Transform.SetParent(parent);
        root.Transform.SetPose(position, rotation);
        return Wake(root, template);
    }

    /// <summary>
    /// Takes a copy back, at once or once scaled seconds have passed. It leaves its parent and sleeps. Giving back twice
    /// does no harm; an object that never came from here is destroyed.
    /// </summary>
    public void GiveBack(object copy, float afterSeconds = 0)
    {
        var root = SceneTree.ObjectOf(copy);

        if (afterSeconds > 0)
            _expected.Add((root, new PresentUse(root), _world.Time.Now + afterSeconds));
        else if (root.Pool is null)
            root.Destroy();
        else if (!root.IsIdle && !root.IsDestroyed)
            Store(root, root.Pool);
    }

    /// <summary>Takes back those whose time has come.</summary>
    internal void Collect()
    {
        for (var i = _expected.Count - 1; i >= 0; i--)
        {
            var (copy, use, at) = _expected[i];

            if (at > _world.Time.Now && !use.IsOver)
                continue;

            _expected.RemoveAt(i);

            if (!use.IsOver)
                GiveBack(copy);
        }
    }

    /// <summary>Lets go of the templates and idle copies that died with a scene, and would keep the rest of it in memory.</summary>
    internal void ForgetDestroyed()
    {
        foreach (var (template, idle) in _idle)
        {
            if (template.IsDestroyed)
                _idle.Remove(template);

            var living = idle.Where(copy => !copy.IsDestroyed).Reverse().ToList();
            idle.Clear();
            living.ForEach(idle.Push);
        }
    }

    /// <summary>A sleeping copy, used or new.</summary>
    private SceneObject Fetch(object template)
    {
        var original = SceneTree.ObjectOf(template);

        if (!_idle.TryGetValue(original, out var idle))
            _idle.Add(original, idle = []);

        // Idle copies die with their scene.
        while (idle.TryPop(out var used))
        {
            if (!used.IsDestroyed)
                return used;
        }

        var made = _world.Objects.CopyAsleep(original);
        made.SetActive(false);
        made.Pool = idle;
        return made;
    }

    private T Wake<T>(SceneObject root, T template) where T : class
    {
        root.IsIdle = false;
        _world.Objects.Place(root);
        root.SetActive(true);

        return template is Component component
            ? (T)(object)root.Components[component.Object.IndexOf(component)]
            : template is Transform ? (T)(object)root.Transform : (T)(object)root;
    }

    private static void Store(SceneObject root, Stack<SceneObject> idle)
    {
        root.IsIdle = true;
        root.SetActive(false);
        root.Transform.SetParent(null);
        root.EndUse();
        idle.Push(root);
    }
}
