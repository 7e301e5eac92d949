using System.Diagnostics.CodeAnalysis;

namespace Engine;

public static class Liveness
{
    /// <summary>
    /// False for nothing and for an object or component that has been destroyed. Ask this of every reference
    /// that outlives a frame: a destroyed thing still answers, but it no longer counts.
    /// </summary>
    public static bool IsAlive([NotNullWhen(true)] this object? reference) => reference switch
    {
        null => false,
        Component component => !component.IsDestroyed,
        SceneObject sceneObject => !sceneObject.IsDestroyed,
        Transform transform => !transform.Object.IsDestroyed,
        _ => true,
    };
}
