namespace Game.Entity;

/// <summary>An arrow that bobs over the target of a task.</summary>
public sealed class ArrowPointer : Switchable
{
    [Authored] private readonly Transform _bobbing = null!;

    /// <summary>Metres.</summary>
    [Authored] private readonly float _bobHeight = 0.35f;

    /// <summary>Seconds of the way up, and of the way down.</summary>
    [Authored] private readonly float _bobSeconds = 0.45f;

    private Tween _bob;

    public void SetAt(Transform parent)
    {
        Transform.SetParent(parent);
        Transform.LocalPosition = Vector3.Zero;
    }

    protected override void OnEnable() => _bob = _bobbing.TweenLocalY(_bobHeight, _bobSeconds, from: 0).Ease(Ease.InOutSine).Loops(-1, LoopKind.Yoyo);

    protected override void OnDisable() => _bob.Kill();
}
