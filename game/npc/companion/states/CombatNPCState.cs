namespace Game.NPCs;

/// <summary>A state of a companion.</summary>
public abstract class CombatNPCState<T>(T model) : BaseNPCState<T>(model) where T : NPCModel
{
    private const float SnapSeconds = 0.25f;

    /// <summary>The level after the saved one. False at the top level, and for a companion who hasn't been rescued.</summary>
    protected bool TryGetNextUpgradeData(NPCSaveHandler saveHandler, out (int Level, NPCUpgradeData Data) upgradeData)
    {
        upgradeData = default;

        if (saveHandler.GetSavedNPCBy(model.NPCData.ID) is not { } saved)
            return false;

        var level = saved.UpgradeLevel + 1;
        upgradeData = (level, model.NPCData.GetUpgradeData(level));
        return upgradeData.Data != model.UpgradeData;
    }

    /// <summary>Glides onto the guard point and then stands at ease, even if an enemy has come meanwhile.</summary>
    protected void SettleAtGuardPoint(CoroutineHandler coroutineHandler)
    {
        model.CallGuardPointSmoothEvent(SnapSeconds, Ease.InSine);

        coroutineHandler.DelayedCoroutine(SnapSeconds, () =>
        {
            // A companion who was knocked out in this moment has to stay down until his timer ends.
            if (model.CurrentState is not (NPCState.Recovery or NPCState.Upgrade))
                model.CallStateSwitchEvent(NPCState.Idle);
        });
    }
}
