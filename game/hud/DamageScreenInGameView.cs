/*
 * Plays the damage flash whenever the model reports a hit, for as long as the view is subscribed.
 */
namespace Game.UI;

public sealed class DamageScreenInGameView : InGameView
{
    [Authored, FillsItself] private readonly DamageScreen _damageScreen = null!;

    public override void OnSubscribeEvents() => Model.OnDamageScreenIn += _damageScreen.FadeIn;

    public override void OnUnsubscribeEvents() => Model.OnDamageScreenIn -= _damageScreen.FadeIn;
}
