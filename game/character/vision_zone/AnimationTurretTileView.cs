/*
 * Animates a turret's range mark in two ways: as separate steps for appearing, turning and
 * disappearing, or as one demonstration that plays them in a row. Grow, Turn and Shrink build the
 * tweens for both. The steps kill a running demonstration first, because it drives the same scale
 * and sector.
 */
namespace Game.Entity;

/// <summary>Lets the mark of a turret's range grow and shrink while a sector sweeps around it.</summary>
public sealed class AnimationTurretTileView : VisionZoneView
{
    [Authored] private readonly Transform _sector = null!;

    private Tween _demonstration;
    private Tween _rotateAround;
    private Tween _appearance;
    private Vector3 _tileDefaultScale;

    private static TurretAnimationConfig Settings => GameConfig.Instance.Turret.TurretAnimation;

    public override void OnInitializing()
    {
        // Kept as the target of Grow, since appearing and demonstrating both set the live scale to
        // zero.
        _tileDefaultScale = Transform.LocalScale;
        ShowSector(false);
    }

    public override void OnSubscribeEvents()
    {
        Model.OnRotateAroundStart += OnRotateAroundStart;
        Model.OnRotateAroundComplete += OnRotateAroundComplete;
        Model.OnAppear += OnAppear;
        Model.OnDisappear += OnDisappear;
        Model.OnDemonstrate += OnDemonstrate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnRotateAroundStart -= OnRotateAroundStart;
        Model.OnRotateAroundComplete -= OnRotateAroundComplete;
        Model.OnAppear -= OnAppear;
        Model.OnDisappear -= OnDisappear;
        Model.OnDemonstrate -= OnDemonstrate;
    }

    private void OnRotateAroundStart()
    {
        _demonstration.Kill();
        _rotateAround.Kill();
        ShowSector(true);
        // Each loop adds another full turn, without end, until the rotation is completed.
        _rotateAround = Turn().Loops(-1, LoopKind.Incremental);
    }

    private void OnRotateAroundComplete()
    {
        _rotateAround.Kill();
        ShowSector(false);
    }

    private void OnAppear()
    {
        _demonstration.Kill();
        _appearance.Kill();
        Transform.LocalScale = Vector3.Zero;
        _appearance = Grow();
    }

    private void OnDisappear(Action? onComplete)
    {
        _demonstration.Kill();
        _appearance.Kill();
        _appearance = Shrink().OnDone(onComplete);
    }

    /// <summary>
    /// Starts from zero size with the sector visible. The parts run one after another: durations of
    /// 0.5, 2 and 0.5 seconds would take 3 seconds in all.
    /// </summary>
    private void OnDemonstrate(Action? onComplete)
    {
        _demonstration.Kill();
        Transform.LocalScale = Vector3.Zero;
        ShowSector(true);

        _demonstration = World.Tweens.Sequence()
            .Append(Grow())
            .Append(Turn())
            .Append(Shrink())
            .OnDone(() => ShowSector(false))
            .OnDone(onComplete);
    }

    private Tween Grow() => Transform.TweenScale(_tileDefaultScale, Settings.AppearZoneDuration).Ease(Settings.AppearZoneCurve);

    /// <summary>
    /// One full turn of 360 degrees around the vertical axis. Only the sector turns, not the mark
    /// itself.
    /// </summary>
    private Tween Turn() => _sector
        .TweenAngles(new Vector3(0, 360, 0), Settings.SectorRotationDuration, Turning.AddWorld)
        .Ease(Settings.SectorRotationCurve);

    private Tween Shrink() => Transform.TweenScale(0, Settings.DisappearZoneDuration).Ease(Settings.DisappearZoneCurve);

    private void ShowSector(bool isShown) => _sector.Object.SetActive(isShown);
}
