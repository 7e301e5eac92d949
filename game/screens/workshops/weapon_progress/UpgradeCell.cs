/*
 * Draws one weapon level and animates it as the wheel turns. Initialize has to come first, as it
 * sets the weapon that the level and type queries read; then a mode decides which parts show, and
 * SetSlot places the cell. When the wheel turns, MotionAnimation moves the cell, while the old
 * level's cell regains its number and the new one's loses its texts and lock. Cells are reused, so
 * Initialize and the modes also undo what those animations left behind.
 */
namespace Game.UI;

/// <summary>One level of the gun on the wheel, in the colour of its rarity. Its durations are seconds.</summary>
public sealed class UpgradeCell : Switchable
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Label _levelCounter = null!;
    [Authored] private readonly LocalizationTextFormatObjects _localizationLevelText = null!;
    [Authored] private readonly Image _background = null!;
    [Authored] private readonly Image _glow = null!;
    [Authored] private readonly Image _overlayFade = null!;
    [Authored, FillsItself] private readonly UpgradeCellLock _lock = null!;

    // These mark a level that brings a new type of weapon.
    [Authored] private readonly Label _name = null!;
    [Authored] private readonly Label _newHeadline = null!;
    [Authored] private readonly ParticleSystem _glowRays = null!;
    [Authored] private readonly SceneObject _linesParent = null!;
    [Authored] private readonly List<Image> _lines = [];

    [Authored] private readonly float _motionDuration;
    [Authored] private readonly Ease _motionCurve;
    [Authored] private readonly float _appearDuration;
    [Authored] private readonly Ease _appearCurve;

    /// <summary>
    /// Null until Initialize, so UpgradeLevel, Weapon and IsWeapon throw before it.
    /// </summary>
    private WeaponData _weaponData = null!;

    public int UpgradeLevel => _weaponData.Level;

    public IWeapon Weapon => _weaponData.Weapon;

    private UiRect Rect => (UiRect)Transform;

    public void Initialize(WeaponData weapon)
    {
        var rarity = weapon.RarityColor;
        _weaponData = weapon;
        _icon.Sprite = weapon.Icon;
        _localizationLevelText.Show(_levelCounter, weapon.Level);
        weapon.LocalizationNameText?.SetupText(_name);
        // Sets the whole colour, alpha included, as CurrentWeaponAnimation may have left the name
        // and headline at alpha 0.
        _background.Color = _newHeadline.Color = _name.Color = rarity;
        _glowRays.StartColor = rarity.WithAlpha(_glowRays.StartColor.A);

        // Only the tint changes here, and each image keeps its own transparency. Append yields a
        // new sequence and doesn't add to _lines.
        foreach (var image in _lines.Append(_glow).Append(_overlayFade))
            image.Color = rarity.WithAlpha(image.Alpha);
    }

    /// <summary>The cell's weapon is of the same type.</summary>
    public bool IsWeapon(IWeapon weapon) => weapon.GetType() == _weaponData.WeaponType;

    public void SetPreviousMode() => SetMode(hasLevel: true);

    public void SetCurrentMode() => SetMode(hasGlow: true);

    public void SetNextMode() => SetMode(hasLevel: true, isLocked: true);

    public void SetNextNewMode() => SetMode(hasLevel: true, hasGlow: true, isLocked: true, isNewType: true);

    public void SetOverlayFade(bool isDimmed) => _overlayFade.Object.SetActive(isDimmed);

    public void SetSlot(CeilPositionPreset slot)
    {
        Rect.AnchoredPosition = new Vector2(slot.XPositionValue, 0);
        Rect.LocalScale = new Vector3(slot.ScaleFactorValue);
    }

    public void MotionAnimation(CeilPositionPreset slot)
    {
        Rect.TweenAnchoredX(slot.XPositionValue, _motionDuration).Ease(_motionCurve);
        Rect.TweenScale(slot.ScaleFactorValue, _motionDuration).Ease(_motionCurve);
    }

    /// <summary>The cell leaves the middle, and gets its level number back.</summary>
    public void PreviousWeaponAnimation()
    {
        // The current mode hid the number, so it has to be active again before its fade can be
        // seen.
        _levelCounter.Object.SetActive(true);
        _levelCounter.TweenAlpha(1, _appearDuration, from: 0).Ease(_appearCurve);
    }

    /// <summary>The cell comes to the middle: its texts fade, and then its lock springs open.</summary>
    public void CurrentWeaponAnimation()
    {
        // On a level of a known type the name and headline are already hidden, so only the number
        // is seen to fade. Each text is switched off once its own fade is done.
        foreach (var text in (Label[])[_levelCounter, _name, _newHeadline])
            text.TweenAlpha(0, _appearDuration, from: 1).Ease(_appearCurve).OnDone(() => text.Object.SetActive(false));

        // The lock waits as long as the texts take to fade, so it opens after them.
        _lock.Open(_appearDuration);
    }

    /// <summary>
    /// What a mode doesn't ask for is switched off, so a cell can go from any mode to another
    /// without traces of the last.
    /// </summary>
    private void SetMode(bool hasLevel = false, bool hasGlow = false, bool isLocked = false, bool isNewType = false)
    {
        // Restores the alpha too, which CurrentWeaponAnimation fades to 0.
        _levelCounter.Color = Color.White;
        _levelCounter.Object.SetActive(hasLevel);
        _glow.Object.SetActive(hasGlow);
        // Also puts the shackle back and makes the lock opaque again after an earlier opening.
        _lock.Set(isLocked);

        foreach (var mark in (SceneObject[])[_name.Object, _newHeadline.Object, _glowRays.Object, _linesParent])
            mark.SetActive(isNewType);
    }
}
