/*
 * Finds by reflection, once per component class, which hooks it overrides and its priority, so
 * that Lifecycle can put a component only into the step lists it needs and sort the waking order.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Which hooks a component class overrides, so that empty ones cost nothing each frame.</summary>
internal sealed class HookSet
{
    private static readonly ConcurrentDictionary<Type, HookSet> Known = [];

    private HookSet(Type type)
    {
        Frame = Overrides(type, nameof(Component.OnFrame));
        AfterFrame = Overrides(type, nameof(Component.OnAfterFrame));
        PhysicsStep = Overrides(type, nameof(Component.OnPhysicsStep));
        Trigger = Overrides(type, nameof(Component.OnTriggerEnter)) || Overrides(type, nameof(Component.OnTriggerExit));
        Start = Overrides(type, nameof(Component.OnStart));
        // A subclass without its own attribute inherits the priority of its base class.
        Priority = type.GetCustomAttribute<PriorityAttribute>()?.Value ?? 0;
    }

    public bool Frame { get; }

    public bool AfterFrame { get; }

    public bool PhysicsStep { get; }

    public bool Trigger { get; }

    public bool Start { get; }

    public int Priority { get; }

    public static HookSet Of(Type type) => Known.GetOrAdd(type, static type => new HookSet(type));

    /// <summary>
    /// DeclaringType is the most derived class that overrides the hook, so an override inherited
    /// from an intermediate base class counts too.
    /// </summary>
    private static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.DeclaringType != typeof(Component);
}
