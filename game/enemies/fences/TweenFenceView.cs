/*
 * Sinks the fence after a delay when it is destroyed, then reports it through the model so that
 * the controller deactivates it. Restoring stops this and resets the height.
 */
namespace Game.Entity;

/// <summary>Lets what is left of the fence sink into the ground.</summary>
public sealed class TweenFenceView : FenceView
{
    [Authored] private readonly float _disappearYOffset = -1.5f;
    [Authored] private readonly float _disappearDelay = 1;
    [Authored] private readonly float _disappearDuration = 1;
    [Authored] private readonly Ease _disappearCurve = Ease.InQuad;

    /// <summary>
    /// World height at initialisation, not an offset; X and Z are left alone on return.
    /// </summary>
    private float _defaultYOffset;
    private Tween _disappearance;

    public override void OnInitializing() => _defaultYOffset = Transform.Position.Y;

    public override void OnSubscribeEvents()
    {
        Model.OnFullDestruct += Sink;
        Model.OnRestored += ComeBack;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnFullDestruct -= Sink;
        Model.OnRestored -= ComeBack;
    }

    private void Sink()
    {
        _disappearance.Kill();
        _disappearance = Transform.TweenY(_disappearYOffset, _disappearDuration)
            .After(_disappearDelay).Ease(_disappearCurve).OnDone(Model.CallDisappearedEvent);
    }

    private void ComeBack()
    {
        // Killed before the height is reset, or the tween would go on moving the fence.
        _disappearance.Kill();
        Transform.Position = Transform.Position with { Y = _defaultYOffset };
    }
}
