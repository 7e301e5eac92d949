namespace Engine;

/// <summary>Everything that can be seen, and the light it is seen in. The window draws it; without one it is only kept.</summary>
public sealed class Drawing
{
    /// <summary>Change it freely, or replace it as a whole.</summary>
    public SceneLight Light { get; set; } = new();

    internal List<ModelRenderer> Models { get; } = [];

    internal List<LineRenderer> Lines { get; } = [];

    internal List<Trail> Trails { get; } = [];

    internal void Add(ModelRenderer renderer) => Models.Add(renderer);

    internal void Add(LineRenderer line) => Lines.Add(line);

    internal void Add(Trail trail) => Trails.Add(trail);

    internal void Remove(ModelRenderer renderer) => Models.Remove(renderer);

    internal void Remove(LineRenderer line) => Lines.Remove(line);

    internal void Remove(Trail trail) => Trails.Remove(trail);
}
