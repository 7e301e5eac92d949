/*
 * Gives the states of a level their machine, through which they change state.
 */
namespace Game.Core;

public abstract class BaseLevelState(LevelSMController levelController) : BaseState
{
    protected LevelSMController levelController { get; } = levelController;
}

public sealed class NoneLevelState(LevelSMController levelController) : BaseLevelState(levelController);
