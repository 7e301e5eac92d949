namespace Game.Core;

/// <summary>Copies templates and gives the copies the services of the scene that this component stands in.</summary>
public sealed class InjectFabricaMethod : Component, IInstaller
{
    [Inject] private readonly Container _container = null!;

    public void InstallBindings(Container container) => container.Bind<InjectFabricaMethod>().To(this);

    /// <summary>The part of the copy that was asked for. There may be none, but the copy exists all the same.</summary>
    public T? GetObject<T>(Component template) where T : class => _container.Copy(template.Object).Get<T>();

    public List<T?> GetObjects<T>(Component template, int count) where T : class
    {
        var copies = new List<T?>(Math.Max(count, 0));

        for (var i = 0; i < count; i++)
            copies.Add(GetObject<T>(template));

        return copies;
    }

    public void ResolveLinks(object target) => _container.Inject(target);

    public void ResolveLinks(IResolvable owner)
    {
        foreach (var component in owner.Resolvables)
            _container.Inject(component);
    }
}
