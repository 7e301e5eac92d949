namespace Engine;

/// <summary>
/// A component that says which services its container offers. All installers of a scene are asked before the first
/// of its components is injected, in the order of the scene.
/// </summary>
public interface IInstaller
{
    void InstallBindings(Container container);
}
