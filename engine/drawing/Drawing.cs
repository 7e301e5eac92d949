namespace Engine;

/// <summary>Everything that can be seen, and the light it is seen in. The window draws it; without one it is only kept.</summary>
public sealed class Drawing
{
    private readonly List<ModelRenderer> _models = [];

    public SceneLight Light { get; } = new();

    internal IReadOnlyList<ModelRenderer> Models => _models;

    internal void Add(ModelRenderer renderer) => _models.Add(renderer);

    internal void Remove(ModelRenderer renderer) => _models.Remove(renderer);
}
