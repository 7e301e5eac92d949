namespace Engine;

/// <summary>Everything that can be seen, and the light it is seen in. The window draws it; without one it is only kept.</summary>
public sealed class Drawing
{
    private readonly List<(Model[] Parts, Model Whole)> _joined = [];

    public Drawing(World world) => world.Assets.AddSharedKind("models", [".glb"], ModelFile.Load);

    /// <summary>Change it freely, or replace it as a whole.</summary>
    public SceneLight Light { get; set; } = new();

    /// <summary>Without it, whatever lies beyond the scenery has the colour of the fog.</summary>
    public bool ShowsSky { get; set; } = true;

    /// <summary>Metres from the camera within which things throw shadows; 0 for none.</summary>
    public float ShadowReach { get; set; } = 45;

    /// <summary>How smooth and sharp the scene is, and how much work it makes.</summary>
    public Quality Quality { get; set; } = Quality.Medium;

    /// <summary>Share of the window's width and height in pixels that the scene is drawn in. Texts and buttons stay sharp.</summary>
    public float Resolution { get; set; } = 1;

    /// <summary>
    /// Samples for each pixel, which smooth all edges: 0, 2, 4 or 8, as far as the graphics card can. Without a choice the
    /// <see cref="Quality"/> decides. A lower <see cref="Resolution"/> has to do without.
    /// </summary>
    public int? AntiAliasing { get; set; }

    /// <summary>Frames a second that the window aims at.</summary>
    public int TargetFrameRate { get; set; } = 60;

    /// <summary>What renderers without a material wear.</summary>
    public Material PlainMaterial { get; } = new() { Name = "plain" };

    internal List<ModelRenderer> Models { get; } = [];

    internal List<LineRenderer> Lines { get; } = [];

    internal List<Trail> Trails { get; } = [];

    internal List<Lamp> Lamps { get; } = [];

    internal List<SoftShadow> SoftShadows { get; } = [];

    internal Model Join(IReadOnlyList<Model> models)
    {
        if (_joined.Find(known => known.Parts.SequenceEqual(models)) is { Whole: { } joined })
            return joined;

        _joined.Add(([.. models], ModelParts.Join(models)));
        return _joined[^1].Whole;
    }

    internal Material MaterialOf(ModelRenderer renderer, int part) =>
        renderer.Materials.Count == 0 ? PlainMaterial : renderer.Materials[Math.Min(part, renderer.Materials.Count - 1)];
}
