/*
 * Passes the DPS of the old and the new level to the damage comparison when the model is
 * initialized, with the inspector's delay and motion, whether or not the type of weapon changes.
 */
namespace Game.UI;

/// <summary>Compares the damage a second before and after.</summary>
public sealed class DamageWeaponProgressUIView(WeaponProgressUIModel model, WeaponProgressInspector inspector)
    : WeaponProgressUIView(model)
{
    protected override void OnSubscribeEvents() => Model.OnInitialize += OnInitialize;

    protected override void OnUnsubscribeEvents() => Model.OnInitialize -= OnInitialize;

    private void OnInitialize(WeaponData current, WeaponData next, bool isNewWeaponType) =>
        inspector.Damage.Play(current.DPS, next.DPS, inspector.DamageAnimationDelay, inspector.DamageMotion);
}
