namespace Game.Entity;

// A site that is loaded in a phase after paying.
public sealed partial class UpgradePointModel
{
    /// <summary>Comes before each of the five events below.</summary>
    public event Action? OnPaidRestore;
    public event Action? OnBuildRestore;
    public event Action? OnClaimRestore;
    public event Action? OnCompleteRestore;
    public event Action? OnUpgradeRestore;
    public event Action? OnUpgradeClaimRestore;

    public void CallBuildRestoreEvent(TurretSaveUnit record) => Restore(record, OnBuildRestore);

    public void CallClaimRestoreEvent(TurretSaveUnit record) => Restore(record, OnClaimRestore);

    public void CallCompleteRestoreEvent(TurretSaveUnit record) => Restore(record, OnCompleteRestore);

    public void CallUpgradeRestoreEvent(TurretSaveUnit record) => Restore(record, OnUpgradeRestore);

    public void CallUpgradeClaimRestoreEvent(TurretSaveUnit record) => Restore(record, OnUpgradeClaimRestore);

    private void Restore(TurretSaveUnit record, Action? phaseRestored)
    {
        PayProgressions = [];
        // The site may offer fewer kinds than when the game was saved.
        TurretData = Data.TurretDatas[Math.Min(record.TurretIndex, Data.TurretDatas.Count - 1)];
        IsBuilded = record.ProgressType is not (TurretProgressType.Build or TurretProgressType.Claim);
        OnPaidRestore?.Invoke();
        phaseRestored?.Invoke();
    }
}
