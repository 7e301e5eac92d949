namespace Game.Data;

/// <summary>A turret kind whose own block of values the remote configuration can override, too.</summary>
public abstract class TunableTurretData<TRecord> : GeneralTurretData where TRecord : BaseSerializableTurret
{
    public abstract override TRecord GetSerializableFormat();

    /// <summary>Takes over the shared blocks, and the kind's own one if the record is of this kind.</summary>
    public sealed override void SetSerializableFormat(BaseSerializableTurret record)
    {
        base.SetSerializableFormat(record);

        if (record is TRecord own)
            SetOwnBlock(own);
    }

    protected abstract void SetOwnBlock(TRecord own);
}

/// <summary>The shared blocks of a turret as the remote configuration sends them.</summary>
public record BaseSerializableTurret(
    AttackTurretBlock Attack,
    ReloadTurretBlock Reload,
    OverlapTurretBlock Overlap,
    RotationTurretBlock Rotation);
