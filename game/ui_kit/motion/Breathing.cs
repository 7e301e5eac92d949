namespace Game.UI;

/// <summary>Swells and shrinks for as long as it is shown, to ask for a press.</summary>
public sealed class Breathing : Component
{
    [Authored] private readonly float _scale = 1.05f;

    /// <summary>Seconds of one breath, in and out.</summary>
    [Authored] private readonly float _period = 0.9f;

    private Tween _breath;

    protected override void OnEnable() => _breath = Transform.TweenScale(_scale, _period / 2, from: 1).Ease(Ease.InOutSine).Loops(-1, LoopKind.Yoyo).Real();

    protected override void OnDisable() => _breath.Kill();
}
