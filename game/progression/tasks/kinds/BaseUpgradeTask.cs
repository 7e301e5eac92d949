namespace Game.Entity;

/// <summary>A price task whose target is a level to reach. The price is always that of the next level.</summary>
public abstract class BaseUpgradeTask : BasePriceTask
{
    protected abstract int Level { get; }

    /// <summary>What the save says about the upgrade to the next level.</summary>
    protected abstract UpgradeProgressType Progression { get; }

    protected override bool IsPaid => Progression != UpgradeProgressType.Await;

    /// <summary>No arrows while the timer runs.</summary>
    protected override bool IsAwaitedAtTarget => !IsPaid || Progression == UpgradeProgressType.Claim;

    protected override void OnTaskChecked() => AddFound(Level);

    protected void OnUpgraded()
    {
        AddProgress(1);
        ShowNeedsSoon();
    }

    /// <summary>Shows the needs in the next frame, when the sender of the present event has saved its new state.</summary>
    protected void ShowNeedsSoon() => GameStatics.World.Tweens.Call(0, ShowNeeds);
}
