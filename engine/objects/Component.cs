using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// One talent of a <see cref="SceneObject"/>. The engine calls the hooks below; override those you need.
/// <list type="number">
/// <item><see cref="OnCreate"/> once, when the object is first active (services are injected before).</item>
/// <item><see cref="OnEnable"/> and <see cref="OnDisable"/> each time the component begins or stops being active and enabled.</item>
/// <item><see cref="OnStart"/> once, before the first of the three step hooks.</item>
/// <item><see cref="OnPhysicsStep"/>, <see cref="OnFrame"/>, <see cref="OnAfterFrame"/> while active and enabled.</item>
/// <item><see cref="OnDestroy"/> once, after a disable if it was enabled; never without a creation.</item>
/// </list>
/// An exception in a hook is logged; the other hooks go on.
/// </summary>
public abstract class Component
{
    private bool _enabled = true;

    /// <summary>The object that this component belongs to.</summary>
    public SceneObject Object { get; private set; } = null!;

    public Transform Transform => Object.Transform;

    /// <summary>The running world: clocks, physics, tweens, sound and all other services.</summary>
    public World World => Object.World;

    /// <summary>The component's own switch; it counts only while its object is active.</summary>
    [Authored]
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;

            _enabled = value;
            Object?.World.Lifecycle.Refresh(this);
        }
    }

    /// <summary>Created, enabled and on an active object: the step hooks run.</summary>
    public bool IsRunning { get; internal set; }

    internal bool IsDestroyed { get; set; }

    internal bool IsCreated { get; set; }

    internal bool IsStarted { get; set; }

    internal HookSet Hooks { get; private set; } = null!;

    internal Routine? NewestRoutine { get; set; }

    internal void Attach(SceneObject owner)
    {
        Object = owner;
        Hooks = HookSet.Of(GetType());
    }

    /// <summary>Starts a routine that belongs to this component and runs it up to its first wait.</summary>
    public Routine Run(IEnumerator<Wait> steps) => World.Routines.Start(this, steps);

    /// <summary>Ends a routine of this component. Null, an ended routine and another component's routine are left alone.</summary>
    public void Stop(Routine? routine)
    {
        if (routine?.Owner == this)
            routine.Stop();
    }

    /// <summary>Ends all routines of this component.</summary>
    public void StopRoutines() => World.Routines.StopAll(this);

    public T? Get<T>() where T : class => Object.Get<T>();

    public bool TryGet<T>([NotNullWhen(true)] out T? component) where T : class => (component = Object.Get<T>()) is not null;

    /// <summary>Destroys this component at once and leaves its object alone.</summary>
    public void DestroyNow()
    {
        World.Lifecycle.End(this);
        Object.Remove(this);
    }

    public override string ToString() => Object is null ? GetType().Name : $"{Object.Path}/{GetType().Name}";

    protected internal virtual void OnCreate() { }

    protected internal virtual void OnEnable() { }

    protected internal virtual void OnStart() { }

    protected internal virtual void OnPhysicsStep() { }

    protected internal virtual void OnFrame() { }

    protected internal virtual void OnAfterFrame() { }

    protected internal virtual void OnDisable() { }

    protected internal virtual void OnDestroy() { }

    /// <summary>
    /// A collider on this component's own object touched another one, and one of the two is a trigger. The component
    /// hears of it even while it is disabled itself.
    /// </summary>
    protected internal virtual void OnTriggerEnter(Collider other) { }

    /// <summary>The touch is over. Switching off either side ends it silently.</summary>
    protected internal virtual void OnTriggerExit(Collider other) { }

    /// <summary>The window was minimised; the loop stops after this notice.</summary>
    protected internal virtual void OnPause() { }

    protected internal virtual void OnResume() { }

    protected internal virtual void OnFocus(bool hasFocus) { }

    protected internal virtual void OnQuit() { }
}
