namespace Game.UI;

/// <summary>The plain result of a gun upgrade. The first level shows <see cref="WeaponProgressUIController"/> instead.</summary>
public sealed class WeaponResultController : BaseResultController<WeaponUpgrades>
{
    protected override bool TryInit()
    {
        var levels = GameConfig.Instance.Weapon.LevelWeaponContainer;
        var level = CharacterSaveHandler.WeaponLevel;

        if (!levels.TryGetWeaponBy(level - 1, out var previous) || !levels.TryGetWeaponBy(level, out var next))
            return false;

        model.Init(previous, next);
        return true;
    }
}
