namespace Game.Core;

/// <summary>Dissolves all figures that use a material. Actions of scenes and clips may call it.</summary>
public sealed class ZombieDissolver : Component
{
    [Authored] private readonly Material _zombieMat = null!;
    [Authored] private readonly float _dissolveFromValue;
    [Authored] private readonly float _dissolveToValue = 1;
    [Authored] private readonly float _dissolveDuration = 1;
    [Authored] private readonly Ease _dissolveEase = Ease.Linear;

    private Tween _dissolveTween;

    public void Dissolve()
    {
        _dissolveTween.Kill();
        _zombieMat.DissolveValue = _dissolveFromValue;
        _dissolveTween = World.Tweens
            .Value(_zombieMat, static mat => mat.DissolveValue, static (mat, value) => mat.DissolveValue = value, _dissolveToValue, _dissolveDuration)
            .Ease(_dissolveEase);
    }

    /// <summary>The material is shared, so it must not stay dissolved.</summary>
    protected override void OnDestroy()
    {
        _dissolveTween.Kill();
        _zombieMat.DissolveValue = _dissolveFromValue;
    }
}
