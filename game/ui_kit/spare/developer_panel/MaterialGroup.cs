namespace Brimvale.PerfomanceTester;

/// <summary>Materials that the performance panel draws with another shader, and back with their own.</summary>
/// <param name="pick">The materials of a renderer that belong to the group.</param>
internal sealed class MaterialGroup(Func<ModelRenderer, IEnumerable<Material>> pick)
{
    private readonly Dictionary<Material, MaterialKind> _originals = [];

    public int Count => _originals.Count;

    /// <summary>The shader that all wear, or nothing while each has its own.</summary>
    public MaterialKind? Swapped { get; private set; }

    /// <summary>Does nothing once the group has materials.</summary>
    public void Collect(World world)
    {
        if (Count > 0)
            return;

        var renderers = new List<ModelRenderer>();
        world.Objects.FindAll(renderers, includeInactive: true);

        foreach (var material in renderers.SelectMany(pick))
            _originals.TryAdd(material, material.Kind);
    }

    public void Swap(MaterialKind? shader)
    {
        Swapped = Count > 0 ? shader : null;

        foreach (var (material, original) in _originals)
            material.Kind = shader ?? original;
    }
}
