namespace Game.Entity;

/// <summary>A badge in the world: the turret's level, and round it one sector for each level that it can reach.</summary>
public sealed class TurretLevelVisualizer : Component
{
    [Authored, FillsItself] private readonly WorldSpaceOverlayUI _spaceOverlay = null!;
    [Authored, FillsItself] private readonly CanvasGroup _fader = null!;

    /// <summary>Seconds.</summary>
    [Authored] private readonly float _fadingDuration = 0.3f;
    [Authored] private readonly Ease _fadingCurve = Ease.OutQuad;
    [Authored, FillsItself] private readonly Label _levelCounter = null!;
    [Authored] private readonly LocalizationTextFormatObjects _localizationLevelText = null!;
    [Authored, FillsItself] private readonly List<TurretLevelSector> _sectors = [];

    /// <summary>The colours of levels that are reached, and of those ahead.</summary>
    [Authored] private readonly Color _active;
    [Authored] private readonly Color _deactive;

    private Tween _appearance;

    public void Activate()
    {
        Object.SetActive(true);
        _appearance.Kill();
        _fader.Alpha = 0;
        _appearance = _fader.TweenAlpha(1, _fadingDuration).Ease(_fadingCurve);
    }

    public void Deactivate() => Object.SetActive(false);

    /// <param name="levelIndex">0 for the turret as built, which shows as level 1.</param>
    public void SetLevel(int levelIndex)
    {
        _localizationLevelText.SetupText(_levelCounter, levelIndex + 1);

        foreach (var (index, sector) in _sectors.Index())
            sector.SetColor(index <= levelIndex ? _active : _deactive);

        _spaceOverlay.ResetMaterials();
    }

    protected override void OnDisable() => _appearance.Kill();
}
