/*
 * Plays a jump and a scale punch side by side for the configured time, and tells the model at the
 * end of the sequence that the repair is complete.
 */
namespace Game.Entity;

/// <summary>Lets its object jump and swell at the repair. The repair is complete when it has landed.</summary>
public sealed class TweenRepairableView : RepairableView
{
    private Tween _repairSeq;

    public override void OnSubscribeEvents() => Model.OnRepairTween += Jump;

    public override void OnUnsubscribeEvents() => Model.OnRepairTween -= Jump;

    private void Jump()
    {
        var settings = GameConfig.Instance.Repairable;
        var (seconds, curve) = (settings.RepairDuration, settings.RepairCurve);
        // Ends a jump that is still running, so that the next line doesn't take a position in
        // mid-air as its landing place.
        _repairSeq.Complete();

        _repairSeq = World.Tweens.Sequence()
            .Append(Transform.TweenJump(Transform.Position, settings.RepairJumpPower, settings.RepairJumpNumber, seconds).Ease(curve))
            .Join(Transform.PunchScale(new Vector3(settings.RepairScalePower), seconds, settings.RepairScaleVibrato, settings.RepairScaleElastic).Ease(curve))
            .OnDone(Model.CallRepairCompleteEvent)
            .On(this);
    }
}
