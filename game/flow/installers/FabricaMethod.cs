namespace Game.Core;

/// <summary>Copies templates whose components need no services.</summary>
public sealed class FabricaMethod
{
    public T GetObject<T>(T template) where T : Component => template.World.Objects.Copy(template);

    public List<T> GetObjects<T>(T template, int count) where T : Component => [.. Enumerable.Range(0, count).Select(_ => GetObject(template))];
}
