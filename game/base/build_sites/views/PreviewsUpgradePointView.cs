/*
 * Owns the objects that stand on a build site and swaps them as the model's phase changes. When
 * the price is paid it creates a hidden preview for each kind on offer, shows the one being looked
 * at, and keeps the chosen one as a ghost while the timer runs. A claim waits for the ghost's clip
 * and then puts the real turret in its place. Restored sites enter the same path at the ghost or
 * at the turret. Previews and turret are destroyed together before a new ghost or turret is made.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Puts on the site what stands there: the kinds on offer, the ghost of the chosen one, and after each claim the turret.</summary>
public sealed class PreviewsUpgradePointView : UpgradePointView, IChecked
{
    [Authored] private readonly Transform _previewPoint = null!;

    /// <summary>Ghosts stand on this point; the turret stands on its parent, turned like the point.</summary>
    [Authored] private readonly Transform _turretOrientation = null!;

    [Inject] private readonly InjectFabricaMethod _injectFabrica = null!;

    private readonly List<PreviewTurretBundle> _previewBundles = [];
    /// <summary>
    /// The default value means that nothing is selected; its Data is then null and equals no kind
    /// on offer.
    /// </summary>
    private PreviewTurretBundle _currentTurretBundle;
    private ITurret? _turret;

    private int ID => Model.Data.ID;

    public override void OnSubscribeEvents()
    {
        Model.OnProgressComplete += OfferKinds;
        Model.OnBuildPreview += ShowKind;
        Model.OnBuildGet += TakeKind;
        Model.OnBuildRestore += RestoreBuildingProcess;
        Model.OnClaimRestore += RestoreBuildingProcess;
        Model.OnReplace += ClaimBuild;
        Model.OnCompleteRestore += RestoreTurret;
        Model.OnUpgrade += ShowUpgradeGhost;
        Model.OnUpgradeRestore += ShowUpgradeGhost;
        Model.OnUpgradeClaimRestore += ShowUpgradeGhost;
        Model.OnUpgradeComplete += ClaimUpgrade;
        Model.OnUpdateData += OnUpdateData;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnProgressComplete -= OfferKinds;
        Model.OnBuildPreview -= ShowKind;
        Model.OnBuildGet -= TakeKind;
        Model.OnBuildRestore -= RestoreBuildingProcess;
        Model.OnClaimRestore -= RestoreBuildingProcess;
        Model.OnReplace -= ClaimBuild;
        Model.OnCompleteRestore -= RestoreTurret;
        Model.OnUpgrade -= ShowUpgradeGhost;
        Model.OnUpgradeRestore -= ShowUpgradeGhost;
        Model.OnUpgradeClaimRestore -= ShowUpgradeGhost;
        Model.OnUpgradeComplete -= ClaimUpgrade;
        Model.OnUpdateData -= OnUpdateData;
    }

    void IChecked.Check(ContentCheck check) => check.That(
        _turretOrientation is null or { Parent: not null, LocalPosition: { X: 0, Y: 0, Z: 0 } },
        nameof(_turretOrientation), "has to lie at the origin of a parent, or the turret would stand elsewhere than its ghost.");

    private void OfferKinds()
    {
        Clear();

        foreach (var kind in Model.Data.TurretDatas)
            AddPreview(kind, _previewPoint).Turret.Deactivate();
    }

    private void ShowKind(BaseTurretData kind)
    {
        // Looking again at the kind already shown raises no event, and a kind without a preview
        // here is ignored.
        if (kind == _currentTurretBundle.Data || !TrySelect(kind))
            return;

        Model.CallPreviewTurretSetEvent();
    }

    private void TakeKind(BaseTurretData kind)
    {
        if (!TrySelect(kind))
            return;

        // Dropping the height keeps the ghost level on a tilted point: a forward of (0.6, 0.5,
        // 0.6) becomes (0.6, 0, 0.6).
        _currentTurretBundle.Turret.RotateToDirection(_turretOrientation.Forward with { Y = 0 });
        _currentTurretBundle.Turret.SetBuildingMode();
        // The record stores the kind as its position in the site's list, so the order of that list
        // matters to saved games.
        TurretSaveHandler.SetTurretIndex(ID, Model.Data.TurretDatas.IndexOf(kind));
        TurretSaveHandler.SetProgressType(ID, TurretProgressType.Build);
        Run(BeginBuilding());
    }

    private IEnumerator<Wait> BeginBuilding()
    {
        // The event starts the timer. Waiting until the end of the frame lets the other handlers
        // of the choice finish first.
        yield return Wait.EndOfFrame;
        Model.CallTurretBuildedEvent();
    }

    private void RestoreBuildingProcess() => ShowGhost().SetBuildingMode();

    private void ShowUpgradeGhost() => ShowGhost().SetUpgradeMode();

    private void ClaimBuild() => Run(Claim(TurretReplacement));

    private void ClaimUpgrade() => Run(Claim(TurretUpgradeReplacement));

    private IEnumerator<Wait> Claim(Action replacement)
    {
        var isSolid = false;
        // The handler is attached before the claim is called, so a clip that ends at once is not
        // missed. It goes away with the ghost, which the replacement destroys.
        _currentTurretBundle.Turret.OnClaimed += () => isSolid = true;
        _currentTurretBundle.Turret.Claim();

        yield return Wait.Until(() => isSolid);
        yield return Wait.Seconds(GameConfig.Instance.Character.Tile.DisappearDuration);
        replacement();
    }

    private void TurretReplacement()
    {
        PlaceTurret().DemonstateVisionZone();
        EventHolder<TaskEvents.Task.OnTurretClaimed>.CallEvent(new(Model.Data));
    }

    /// <summary>
    /// Unlike a first claim or a restored turret, an upgrade does not raise the task event.
    /// </summary>
    private void TurretUpgradeReplacement() => PlaceTurret().DemonstateVisionZone();

    private void RestoreTurret()
    {
        PlaceTurret();
        EventHolder<TaskEvents.Task.OnTurretClaimed>.CallEvent(new(Model.Data));
    }

    /// <summary>
    /// Without a standing turret the new data is dropped here, and PlaceTurret asks for it again
    /// once there is one.
    /// </summary>
    private void OnUpdateData(GeneralTurretData level) => _turret?.UpgradeData(level);

    private bool TrySelect(BaseTurretData kind)
    {
        var place = _previewBundles.FindIndex(bundle => bundle.Data == kind);

        // An unknown kind leaves the selection and the visible preview as they were.
        if (place < 0)
            return false;

        _currentTurretBundle = _previewBundles[place];
        _previewBundles.ForEach(bundle => bundle.Turret.Object.SetActive(bundle.Data == kind));
        return true;
    }

    private PreviewObjectController ShowGhost()
    {
        // For an upgrade this also removes the standing turret, so the ghost takes its place.
        Clear();
        _currentTurretBundle = AddPreview(Model.TurretData!, _turretOrientation);
        return _currentTurretBundle.Turret;
    }

    private PreviewTurretBundle AddPreview(BaseTurretData kind, Transform point)
    {
        var preview = _injectFabrica.GetObject<PreviewObjectController>(kind.PreviewTurret)!;
        preview.SetToLocal(point);
        _previewBundles.Add(new(kind, preview));
        return _previewBundles[^1];
    }

    private ITurret PlaceTurret()
    {
        // This can run as the last step of the Claim routine, so it destroys the objects without
        // stopping routines, as Clear would.
        DestroyObjects();
        _turret = _injectFabrica.GetObject<ITurret>(Model.TurretData!.GetTurret().GetMono())!;
        _turret.SetToLocal(_turretOrientation);
        // The field must be set before this call, because the update comes back through
        // OnUpdateData, which passes it to the turret in that field.
        Model.CallUpdateDataEvent();
        return _turret;
    }

    /// <summary>Also calls off a claim that is still playing.</summary>
    private void Clear()
    {
        StopRoutines();
        DestroyObjects();
    }

    private void DestroyObjects()
    {
        _previewBundles.ForEach(bundle => bundle.Turret.Object.Destroy());
        _previewBundles.Clear();
        // Reset with the list, or ShowKind could take a destroyed preview for the one being shown.
        _currentTurretBundle = default;
        _turret?.GetMono().Object.Destroy();
        _turret = null;
    }
}

/// <summary>A kind of turret and its preview on a site.</summary>
public readonly record struct PreviewTurretBundle(BaseTurretData Data, PreviewObjectController Turret);
