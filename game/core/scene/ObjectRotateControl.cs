namespace Game.UI;

/// <summary>Turns by some angles, once or without end.</summary>
public sealed class ObjectRotateControl : Component
{
    [Authored] private readonly bool _isLoop;
    [Authored] private readonly Ease _rotateEaseType = Ease.Linear;
    [Authored] private readonly Vector3 _rotateValue;

    /// <summary>Seconds of one turn.</summary>
    [Authored] private readonly float _rotateSpeed = 1;

    protected override void OnCreate() => Transform.TweenLocalAngles(_rotateValue, _rotateSpeed, Turning.AddLocal)
        .Ease(_rotateEaseType)
        .Loops(_isLoop ? -1 : 1, LoopKind.Incremental);
}
