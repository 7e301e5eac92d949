/*
 * Answers the model's bounce event with one delayed scale tween.
 */
namespace Game.UI;

/// <summary>Lets its rectangle pop up when the panel appears.</summary>
public sealed class PBScalerLootablePanelView : LootablePanelView
{
    private Tween _scaling;

    public override void OnSubscribeEvents() => Model.OnPBBounce += Bounce;

    public override void OnUnsubscribeEvents() => Model.OnPBBounce -= Bounce;

    private void Bounce()
    {
        _scaling.Complete();
        // Set at once, because the tween waits for its delay; otherwise the panel would show its
        // former size until then.
        Transform.LocalScale = new Vector3(Settings.AppearFromScale);
        _scaling = Transform.TweenScale(Settings.AppearToScale, Settings.AppearDuration).Ease(Settings.AppearCurve).After(Settings.AppearDelay);
    }
}
