using Game.UI;

namespace Game.Components;

/// <summary>Keeps a button breathing, with a shine that sweeps over it, while this component is enabled.</summary>
public sealed class LineBounceButton : Component
{
    [Authored] private readonly UiRect _buttonLineRT = null!;

    /// <summary>The button; this component's own object, if left out.</summary>
    [Authored] private readonly UiRect? _buttonRT;

    /// <summary>Canvas units that the shine goes to each side of the middle.</summary>
    [Authored] private readonly float _lineMotionDiapason;

    private ButtonBounce _bounceAnimation = null!;

    protected override void OnCreate() => _bounceAnimation = new ButtonBounce(_buttonRT ?? (UiRect)Transform, _buttonLineRT);

    protected override void OnEnable() => _bounceAnimation.PlayLoop(_lineMotionDiapason);

    protected override void OnDisable() => _bounceAnimation.Stop();
}
