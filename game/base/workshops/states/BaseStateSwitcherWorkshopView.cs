/*
 * Maps each WorkshopType to its state. An upgrade goes from Await through Upgrade and Progress to
 * Claim, or to BlendComplete and BlendProgress if the character is away, and then to Result. The
 * restored states join this path from a save. TKind separates the tool's events and progress from
 * the weapon's.
 */
namespace Game.Entity;

/// <summary>The state machine of a workshop.</summary>
public abstract class BaseStateSwitcherWorkshopView<TKind>()
    : StationStateSwitcher<BaseWorkshopModel, WorkshopType>(WorkshopType.Await, WorkshopType.RestoredProgress, WorkshopType.RestoredClaim)
    where TKind : IUpgrades
{
    /// <summary>
    /// The states share this switcher, and a new WorkshopType needs its entry here before a state
    /// can switch to it.
    /// </summary>
    protected override Dictionary<WorkshopType, StationState<BaseWorkshopModel, WorkshopType>> StatesInitializing() => new()
    {
        [WorkshopType.None] = new NoneWorkshopState<TKind>(this),
        [WorkshopType.Await] = new AwaitWorkshopState<TKind>(this),
        [WorkshopType.Upgrade] = new UpgradeWorkshopState<TKind>(this),
        [WorkshopType.Progress] = new ProgressWorkshopState<TKind>(this),
        [WorkshopType.BlendProgress] = new BlendProgressState<TKind>(this),
        [WorkshopType.BlendComplete] = new BlendCompleteWorkshopState<TKind>(this),
        [WorkshopType.Claim] = new ClaimWorkshopState<TKind>(this),
        [WorkshopType.Result] = new ResultWorkshopState<TKind>(this),
        [WorkshopType.RestoredProgress] = new RestoredProgressWorkshopState<TKind>(this),
        [WorkshopType.RestoredClaim] = new RestoredClaimWorhshopState<TKind>(this),
    };
}

public sealed class StateSwitcherToolWorkshopView : BaseStateSwitcherWorkshopView<ToolUpgrades>;

public sealed class StateSwitcherWeaponWorkshopView : BaseStateSwitcherWorkshopView<WeaponUpgrades>;
