namespace Game;

/// <summary>A star of the rating popup. Lit ones swell in turn, so that a shine runs along the row.</summary>
public sealed class Star : Component
{
    private const float SecondsPerTurn = 0.12f;

    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Color _fullColor;
    [Authored] private readonly Color _emptyColor;

    private Tween _shine;

    [Authored, FillsItself]
    public Button Button { get; private set; } = null!;

    /// <param name="turn">Its place in the row, from 0.</param>
    public void Show(bool isLit, int turn)
    {
        _shine.Kill();
        _icon.Color = isLit ? _fullColor : _emptyColor;
        _icon.Transform.LocalScale = Vector3.One;

        if (isLit)
            _shine = _icon.Transform.TweenScale(1.15f, 0.6f).Ease(Ease.InOutSine).After(turn * SecondsPerTurn).Loops(-1, LoopKind.Yoyo).Real();
    }
}
