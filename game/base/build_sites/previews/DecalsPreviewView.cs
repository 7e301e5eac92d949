namespace Game.Entity;

/// <summary>Fades in the marks on the ground that belong to the solid turret. They need a see-through material.</summary>
public sealed class DecalsPreviewView : PreviewObjectView
{
    private const string ColorProperty = "_BaseColor";

    [Authored] private readonly List<ModelRenderer> _decals = [];

    /// <summary>Seconds.</summary>
    [Authored] private readonly float _fadeInDuration = 0.4f;
    [Authored] private readonly Ease _fadeInCurve = Ease.OutQuad;

    public override void OnInitializing() => _decals.ForEach(decal => decal.OwnMaterial.BaseColor = decal.OwnMaterial.BaseColor.WithAlpha(0));

    public override void OnSubscribeEvents() => Model.OnClaim += FadeIn;

    public override void OnUnsubscribeEvents() => Model.OnClaim -= FadeIn;

    private void FadeIn()
    {
        foreach (var material in _decals.Select(decal => decal.OwnMaterial))
            World.Tweens.Color(material, ColorProperty, material.BaseColor.WithAlpha(1), _fadeInDuration).Ease(_fadeInCurve);
    }
}
