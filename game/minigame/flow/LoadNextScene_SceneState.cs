namespace Game.MiniGame;

using StateMachineSpace;

/// <summary>Saves first, so that a game that is quit during the load goes on after the flight.</summary>
public sealed class LoadNextScene_SceneState(SceneData nextScene, SceneData saveScene, GameProgressController progress, SceneLoader sceneLoader)
    : BaseState
{
    public override void OnEnter()
    {
        progress.SetCurrentScene(saveScene);
        sceneLoader.LoadSceneAsync(nextScene, allowSceneActivation: true);
    }
}
