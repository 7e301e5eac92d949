namespace Game.Entity;

/// <summary>A price task whose target is a level to reach. The price is always that of the next level.</summary>
public abstract class BaseUpgradeTask : BasePriceTask
{
    /// <summary>The player has pressed the upgrade button, which empties the wallet before the save says that an upgrade runs.</summary>
    private bool _isApplied;

    protected abstract int Level { get; }

    /// <summary>What the save says about the upgrade to the next level.</summary>
    protected abstract UpgradeProgressType Progression { get; }

    protected override bool IsPaid => _isApplied || Progression != UpgradeProgressType.Await;

    /// <summary>No arrows while the timer runs.</summary>
    protected override bool IsAwaitedAtTarget => !IsPaid || Progression == UpgradeProgressType.Claim;

    public override void Start()
    {
        _isApplied = false;
        base.Start();
    }

    protected override void OnTaskChecked() => AddFound(Level);

    protected void OnApplied()
    {
        _isApplied = true;
        ShowNeeds();
    }

    protected void OnUpgraded()
    {
        _isApplied = false;
        AddProgress(1);
        ShowNeedsSoon();
    }

    /// <summary>Shows the needs in the next frame, when the sender of the present event has saved its new state.</summary>
    protected void ShowNeedsSoon() => GameStatics.World.Tweens.Call(0, ShowNeeds);
}
