/*
 * Makes one authored transform the child of another at the moment the cutscene executes this
 * action.
 */
namespace Game.MiniGame;

public sealed class ChangeParent_CSAction : CutsceneAction
{
    [Authored] private readonly Transform _objectToChange = null!;
    [Authored] private readonly Transform _setToParent = null!;

    public override void Execute() => _objectToChange.SetToParent(_setToParent);
}
