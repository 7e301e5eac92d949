namespace Game.MiniGame;

/// <summary>Turns an actor into a prop: takes the game's components from its object and all below, and leaves the engine's.</summary>
public sealed class PrefabScriptRemover : Component
{
    public void Remove()
    {
        var components = new List<Component>();
        Object.GetAllInChildren(components, includeInactive: true);

        foreach (var component in components.Where(component => component != this && component.GetType().Assembly != typeof(Component).Assembly))
            component.DestroyNow();
    }
}
