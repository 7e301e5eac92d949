namespace Game.UI;

/// <summary>The picture of a breakable object, with the resources that are in it.</summary>
public sealed class BreakableObjectVisualizer : Switchable
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly List<Image> _resourcesVisualizers = [];
    [Authored] private readonly UiRect _resourcesBackground = null!;
    [Authored] private readonly float _resourcesStepWidth;

    private Tween _scaleTween;

    public void SetIcon(Sprite icon) => _icon.Sprite = icon;

    public void SetZeroScale() => Transform.LocalScale = Vector3.Zero;

    public void ScaleAnimation()
    {
        var settings = GameConfig.Instance.UITweens.ToolUpgrade;
        _scaleTween.Kill();
        _scaleTween = Transform.TweenScale(1, settings.BreakableScaleDuration, from: 0).Ease(settings.BreakableScaleCurve);
    }

    public void SetResources(List<ResourceData> resources)
    {
        for (var i = 0; i < _resourcesVisualizers.Count; i++)
        {
            _resourcesVisualizers[i].Object.SetActive(i < resources.Count);
            _resourcesVisualizers[i].Sprite = resources.ElementAtOrDefault(i)?.Icon;
        }

        _resourcesBackground.Width = _resourcesStepWidth * (resources.Count > 1 ? 2 : 1);
    }
}
