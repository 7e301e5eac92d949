/*
 * Fills the wheel's cells with the levels near the current one when the model is initialized,
 * places them in their slots and gives each its look. After a delay it moves each cell to the slot
 * one index lower, and raises the model's animation event, which starts the jingle. Slots are
 * found by index among the inspector's presets, so the motion also needs one for index -1.
 */
namespace Game.UI;

/// <summary>Sets the levels round the new one out on the wheel, and turns it one slot to the left.</summary>
public sealed class CeilsHandlerWeaponProgressUIView(WeaponProgressUIModel model, WeaponProgressInspector inspector, Tweens tweens)
    : WeaponProgressUIView(model)
{
    private const int LevelsBelow = 2;
    private const int LevelsAbove = 3;

    protected override void OnSubscribeEvents() => Model.OnInitialize += OnInitialize;

    protected override void OnUnsubscribeEvents() => Model.OnInitialize -= OnInitialize;

    private void OnInitialize(WeaponData current, WeaponData next, bool isNewWeaponType)
    {
        var levels = GameConfig.Instance.Weapon.LevelWeaponContainer;
        var cells = InitializeCeilWithDatas(levels.GetWeapons(current.Level - LevelsBelow, current.Level + LevelsAbove));

        // Slots stay empty on the side where the levels end.
        var isNearTop = levels.GetLastWeaponUpgrade().Level - next.Level <= 1;
        // With 6 cells and 4 levels to show, the cells take slots 2 to 5, or slots 0 to 3 near the
        // top. There are never more cells in the list than on the wheel, so this is not negative.
        var firstSlot = isNearTop ? 0 : inspector.UpgradeCells.Count - cells.Count;

        for (var i = 0; i < cells.Count; i++)
            cells[i].SetSlot(Slot(firstSlot + i));

        InitializeCeilsModes(cells, current, next);
        tweens.Call(inspector.WheelAnimationDelay, () => PlayCeilsMotionAnimation(cells, firstSlot - 1, current, next)).Real().On(inspector.AlphaGroup);
    }

    private List<UpgradeCell> InitializeCeilWithDatas(List<WeaponData> weapons)
    {
        // Hides the whole wheel first, so that cells left without a level don't show an old one.
        foreach (var cell in inspector.UpgradeCells)
            cell.Deactivate();

        // Zip stops at the shorter list, and Take below returns the same leading cells, so
        // cells[i] shows weapons[i].
        foreach (var (cell, weapon) in inspector.UpgradeCells.Zip(weapons))
        {
            cell.Activate();
            cell.Initialize(weapon);
        }

        return [.. inspector.UpgradeCells.Take(weapons.Count)];
    }

    private static void InitializeCeilsModes(List<UpgradeCell> cells, WeaponData current, WeaponData next)
    {
        // The neighbour whose type tells whether a later level brings a new one, which needs cells
        // in rising order of level. If levels 5 (current), 6 and 7 are pistol, rifle, rifle, then
        // 6 is marked as new and 7 as plain next.
        UpgradeCell? before = null;

        foreach (var cell in cells)
        {
            if (cell.UpgradeLevel < current.Level)
                cell.SetPreviousMode();
            else if (cell.UpgradeLevel == current.Level)
                cell.SetCurrentMode();
            else if (before is not null && !cell.IsWeapon(before.Weapon))
                cell.SetNextNewMode();
            else
                cell.SetNextMode();

            cell.SetOverlayFade(cell.UpgradeLevel != current.Level && cell.UpgradeLevel != next.Level);
            before = cell;
        }
    }

    private void PlayCeilsMotionAnimation(List<UpgradeCell> cells, int firstSlot, WeaponData current, WeaponData next)
    {
        Model.CallAnimationStartedEvent();

        for (var i = 0; i < cells.Count; i++)
        {
            cells[i].MotionAnimation(Slot(firstSlot + i));

            if (cells[i].UpgradeLevel == current.Level)
                cells[i].PreviousWeaponAnimation();
            else if (cells[i].UpgradeLevel == next.Level)
                cells[i].CurrentWeaponAnimation();
        }
    }

    /// <summary>
    /// Without a matching preset, Find returns the struct's default, whose scale of 0 would make
    /// the cell vanish.
    /// </summary>
    private CeilPositionPreset Slot(int index) => inspector.PositionPresets.Find(preset => preset.Index == index);
}
