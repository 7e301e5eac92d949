namespace Game.UI;

/// <summary>Plays the jingle of an upgrade as the wheel turns.</summary>
public sealed class SoundsWeaponProgressUpgradeView(WeaponProgressUIModel model, SoundHandler soundHandler) : WeaponProgressUIView(model)
{
    protected override void OnSubscribeEvents() => Model.OnAnimationStarted += soundHandler.PlayWorkshopUpgrade;

    protected override void OnUnsubscribeEvents() => Model.OnAnimationStarted -= soundHandler.PlayWorkshopUpgrade;
}
