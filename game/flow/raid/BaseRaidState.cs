/*
 * Gives the raid states their controller; NoneRaidState adds no reactions of its own.
 */
namespace Game.Core;

public abstract class BaseRaidState(RaidSMController levelController) : BaseState
{
    protected RaidSMController levelController { get; } = levelController;
}

public sealed class NoneRaidState(RaidSMController levelController) : BaseRaidState(levelController);
