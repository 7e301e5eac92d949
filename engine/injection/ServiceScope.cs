namespace Engine;

/// <summary>
/// Gives its object, with everything below, a container of its own. Installers there bind into it, and what they don't
/// bind comes from the scene.
/// </summary>
public sealed class ServiceScope : Component
{
    internal Container? Services { get; set; }

    protected internal override void OnDestroy() => Services?.Dispose();
}
