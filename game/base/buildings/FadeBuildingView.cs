namespace Game.Entity;

/// <summary>Fades the outer shell away while the character is inside. Each fade goes on from where the last one stood.</summary>
public sealed class FadeBuildingView : BuildingView
{
    [Authored] private readonly ModelRenderer _outsideMesh = null!;

    /// <summary>A see-through variant of the shell's material.</summary>
    [Authored] private Material _fadingMat = null!;

    private List<Material> _defaultMat = [];
    private Tween _fadingTween;

    public override void OnInitializing()
    {
        _defaultMat = _outsideMesh.Materials;

        // The asset is shared, and outlives the scene.
        _fadingMat = _fadingMat.Copy();
    }

    public override void OnSubscribeEvents()
    {
        Model.OnCharacterEnter += FadeOut;
        Model.OnCharacterExit += FadeIn;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnCharacterEnter -= FadeOut;
        Model.OnCharacterExit -= FadeIn;
    }

    private void FadeOut() => Fade(0);

    private void FadeIn() => Fade(1).OnDone(() => (_outsideMesh.Materials, _outsideMesh.CastsShadow) = (_defaultMat, true));

    private Tween Fade(float alpha)
    {
        var settings = GameConfig.Instance.Building;
        _fadingTween.Kill();

        // An unseen roof must not keep the room dark.
        (_outsideMesh.Materials, _outsideMesh.CastsShadow) = ([_fadingMat], false);

        return _fadingTween = World.Tweens
            .Color(_fadingMat, "_BaseColor", _fadingMat.BaseColor.WithAlpha(alpha), settings.OutsideFadingDuration)
            .Ease(settings.OutsideFadingCurve)
            .On(this);
    }
}
