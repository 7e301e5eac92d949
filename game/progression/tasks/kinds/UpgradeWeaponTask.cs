using Game.Events;

namespace Game.Entity;

/// <summary>Bring the gun to the level that is the task's target.</summary>
public sealed class UpgradeWeaponTask : BaseUpgradeTask
{
    protected override int Level => CharacterSaveHandler.WeaponLevel;

    protected override UpgradeProgressType Progression => CharacterSaveHandler.WeaponProgression;

    protected override IReadOnlyList<ResourceCapacity> GetPrice() =>
        GameConfig.Instance.Weapon.LevelWeaponContainer.TryGetWeaponBy(Level + 1, out var next) ? Perks.ModifyGunPriceByPerks(next.Resources) : [];

    protected override void Listen(Listeners listeners) => base.Listen(listeners
        .On<UpgradeWeaponEvents.OnEarlyUpgradeApplyClick>(_ => OnApplied())
        .On<UpgradeWeaponEvents.OnBlendComplete>(_ => ShowNeedsSoon())
        .On<TaskEvents.Task.OnWeaponUpgraded>(_ => OnUpgraded()));
}
