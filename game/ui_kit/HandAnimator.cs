namespace Game.UI;

/// <summary>Moves the hand: down onto the target and up again.</summary>
public sealed class HandAnimator : Component
{
    [Authored] private readonly UiRect _hand = null!;
    [Authored] private readonly float _pressedScale = 0.82f;
    [Authored] private readonly float _pressSeconds = 0.35f;
    [Authored] private readonly float _restSeconds = 0.5f;

    private Tween _press;

    /// <summary>Presses again and again until the hand is switched off.</summary>
    public void Press()
    {
        _press.Kill();
        _hand.LocalScale = Vector3.One;

        _press = World.Tweens.Sequence()
            .Append(_hand.TweenScale(_pressedScale, _pressSeconds).Ease(Ease.InOutSine).Loops(2, LoopKind.Yoyo))
            .Wait(_restSeconds)
            .Loops(-1)
            .Real();
    }

    protected override void OnDisable() => _press.Kill();
}
