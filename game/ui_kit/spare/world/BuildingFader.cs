namespace Game.Components;

/// <summary>Fades a building away while the player is inside. It changes the transparent materials themselves, so all their users fade.</summary>
public sealed class BuildingFader : BaseInteractionTrigger
{
    [Authored] private readonly ModelRenderer _mainBuilding = null!;
    [Authored] private readonly Material _defaultMaterial = null!;
    [Authored] private readonly Material _transparentMaterial = null!;
    [Authored] private readonly List<BuildingBundle> _additionalMeshes = [];

    /// <summary>Signs on canvases in the world, which fade with the building.</summary>
    [Authored] private readonly List<Graphic> _sprites = [];

    /// <summary>Alpha of the building while the player is outside.</summary>
    [Authored] private readonly float _buildingFade = 1;

    /// <summary>Alpha of the signs while the player is outside.</summary>
    [Authored] private readonly float _spriteFade = 0.8f;
    [Authored] private readonly float _fadeDuration = 0.33f;
    [Authored] private readonly Ease _fadeCurve = Ease.InOutSine;

    private Tween _fadingSeq;

    protected override void OnEnable()
    {
        OnEnter += FadeOut;
        OnExit += FadeIn;
    }

    protected override void OnDisable()
    {
        OnEnter -= FadeOut;
        OnExit -= FadeIn;
    }

    private void FadeOut() => Fade(0, 0);

    private void FadeIn() => Fade(_buildingFade, _spriteFade).OnDone(() => Wear(_defaultMaterial, static bundle => bundle.DefaultMaterial));

    private Tween Fade(float buildingAlpha, float spriteAlpha)
    {
        _fadingSeq.Kill();
        Wear(_transparentMaterial, static bundle => bundle.TransparentMaterial);
        var sequence = World.Tweens.Sequence().On(this);

        foreach (var material in _additionalMeshes.Select(bundle => bundle.TransparentMaterial).OfType<Material>().Prepend(_transparentMaterial).Distinct())
            sequence.Join(World.Tweens.Color(material, "_BaseColor", material.BaseColor.WithAlpha(buildingAlpha), _fadeDuration).Ease(_fadeCurve));

        foreach (var sprite in _sprites)
            sequence.Join(sprite.TweenAlpha(spriteAlpha, _fadeDuration).Ease(_fadeCurve));

        return _fadingSeq = sequence;
    }

    private void Wear(Material common, Func<BuildingBundle, Material?> own)
    {
        _mainBuilding.Materials = [common];

        foreach (var bundle in _additionalMeshes)
            bundle.Mesh.Materials = [bundle.IsCustomMaterials ? own(bundle) ?? common : common];
    }
}

/// <summary>A further model of a building, with the building's materials or its own.</summary>
[Authored]
public sealed class BuildingBundle
{
    public ModelRenderer Mesh { get; set; } = null!;

    public bool IsCustomMaterials { get; set; }

    public Material? DefaultMaterial { get; set; }

    public Material? TransparentMaterial { get; set; }
}
