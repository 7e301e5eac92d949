namespace Game.UI;

/// <summary>Shows how many levels of the present type of weapon are reached, between its icon and that of the next type.</summary>
public sealed class WeaponProgressBar : Component
{
    /// <summary>Shows the saved level each time it is enabled.</summary>
    [Authored] private readonly bool _isSelfInitializing;

    [Authored] private readonly Image _currentWeaponIcon = null!;
    [Authored] private readonly Image _nextWeaponIcon = null!;

    /// <summary>At least as many as the longest type has levels.</summary>
    [Authored] private readonly List<Image> _sectors = [];

    [Authored] private readonly Color _filled;
    [Authored] private readonly Color _empty;
    [Authored] private readonly float _coloringDuration;
    [Authored] private readonly Ease _coloringCurve;
    [Authored] private readonly float _weaponIconScale;
    [Authored] private readonly float _weaponIconDuration;
    [Authored] private readonly Ease _weaponIconCurve;

    private static LevelWeaponContainer Levels => GameConfig.Instance.Weapon.LevelWeaponContainer;

    public void Initialize(WeaponData current, WeaponData next)
    {
        SetWeaponIcons(current, next);

        foreach (var (sector, level) in _sectors.Zip(ShowSectorsOf(current)))
            sector.Color = level.Level > current.Level ? _empty : _filled;
    }

    public void PlayProgressAnimation(WeaponData current, WeaponData next, bool isNewWeaponType)
    {
        var reached = Levels.GetAllCurrentTypeWeapons(current.Level).IndexOf(next);
        _sectors.ElementAtOrDefault(reached)?.TweenColor(_filled, _coloringDuration, from: _empty).Ease(_coloringCurve);

        if (isNewWeaponType)
            PlayNewWeaponAnimation(next);
    }

    protected override void OnEnable()
    {
        if (_isSelfInitializing)
            SelfInitialize();
    }

    private void SelfInitialize()
    {
        if (Levels.TryGetWeaponBy(CharacterSaveHandler.WeaponLevel, out var current))
            Initialize(current, Levels.TryGetWeaponBy(current.Level + 1, out var next) ? next : current);
        else
            World.Log.Error("Weapon progress bar self-initializing failed!");
    }

    private void PlayNewWeaponAnimation(WeaponData next)
    {
        SetWeaponIcons(next, next);
        ShowSectorsOf(next);

        foreach (var icon in (Image[])[_currentWeaponIcon, _nextWeaponIcon])
            icon.Rect.TweenScale(_weaponIconScale, _weaponIconDuration).Ease(_weaponIconCurve).Loops(2, LoopKind.Yoyo);

        foreach (var sector in _sectors.Skip(1))
            sector.TweenColor(_empty, _coloringDuration).Ease(_coloringCurve);
    }

    /// <param name="last">Stands in for the next type if there is none.</param>
    private void SetWeaponIcons(WeaponData current, WeaponData last)
    {
        _currentWeaponIcon.Sprite = current.WeaponTypeIcon;
        _nextWeaponIcon.Sprite = (Levels.GetNextNewTypeWeapon(current.Level) ?? last).WeaponTypeIcon;
    }

    /// <summary>Shows one sector for each level of a weapon's type, and returns those levels.</summary>
    private List<WeaponData> ShowSectorsOf(WeaponData weapon)
    {
        var levels = Levels.GetAllCurrentTypeWeapons(weapon.Level);

        for (var i = 0; i < _sectors.Count; i++)
            _sectors[i].Object.SetActive(i < levels.Count);

        return levels;
    }
}
