namespace Game.UI;

/// <summary>A stick that moves by itself, to show a new player how to walk.</summary>
public sealed class InfinityJoystic : Switchable
{
    // A figure of eight, as parts of the way that the knob can go.
    private static readonly Vector3[] Eight =
    [
        new(0.7f, 0.45f, 0), new(1, 0, 0), new(0.7f, -0.45f, 0), Vector3.Zero,
        new(-0.7f, 0.45f, 0), new(-1, 0, 0), new(-0.7f, -0.45f, 0), Vector3.Zero,
    ];

    [Authored, FillsItself] private readonly CanvasGroup _canvasGroup = null!;
    [Authored] private readonly Transform _knob = null!;
    [Authored] private readonly float _reach = 52;
    [Authored] private readonly float _roundSeconds = 2.4f;

    private Tween _fade;
    private Tween _round;

    private static InGameConfig Settings => GameConfig.Instance.UI.InGame;

    public void Appear() => Fade(from: 0, to: 1).After(Settings.InifinityAppearingDelay);

    public void Disappear(Action? onComplete) => Fade(from: 1, to: 0).OnDone(onComplete);

    protected override void OnEnable()
    {
        _knob.LocalPosition = Vector3.Zero;
        _round = _knob.TweenLocalPath([.. Eight.Select(point => point * _reach)], _roundSeconds).Ease(Ease.Linear).Loops(-1);
    }

    protected override void OnDisable() => _round.Kill();

    private Tween Fade(float from, float to)
    {
        _fade.Kill();
        return _fade = _canvasGroup.TweenAlpha(to, Settings.InifinityAppearingDuration, from).Ease(Settings.InifinityAppearingCurve);
    }
}
