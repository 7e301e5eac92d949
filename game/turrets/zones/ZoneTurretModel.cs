namespace Game.Entity;

/// <summary>The model of a zone kind, with that kind's type of level data.</summary>
public abstract class ZoneTurretModel<TData> : BaseZoneTurretModel where TData : GeneralTurretData
{
    [Authored]
    public TData Data { get; private set; } = null!;

    public sealed override GeneralTurretData GetGeneralData() => Data;

    public sealed override void SetDatas(GeneralTurretData? bundle) => Data = bundle as TData ?? Data;
}
