namespace Game.Entity;

/// <summary>Grows out of nothing when its object is switched on, for things that appear with a task in plain view.</summary>
public sealed class PopsUp : Component
{
    [Authored] private readonly float _seconds = 0.35f;

    private Tween _growth;

    protected override void OnEnable() =>
        _growth = Transform.TweenScale(Transform.LocalScale, _seconds, from: Vector3.Zero).Ease(Ease.OutBack);

    protected override void OnDisable() => _growth.Complete();
}
