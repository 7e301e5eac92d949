namespace Game.Entity.Repairable;

/// <summary>What stands in place of a broken thing once it is repaired.</summary>
public interface IRepairable
{
    /// <summary>The player has just paid the last of its price.</summary>
    void DelayedRepair();

    /// <summary>The thing was repaired in an earlier game.</summary>
    void ImmediatelyRepair();
}
