/*
 * Starts the closing film and two independent timers on entry. The first ends the chase behind the
 * film, the second sets IsComplete, on which SceneController loads the next scene. Both count from
 * the same moment, so with 5 and 15 seconds the chase stops 10 seconds before the end.
 */
namespace Game.MiniGame;

using StateMachineSpace;

/// <summary>Plays the closing film. The chase runs on through its first shots.</summary>
public sealed class OutroCutScene_SceneState(
    Timeline director,
    EnemyManager enemyManager,
    HelicopterController helicopter,
    MotorcycleController motorcycle,
    MinigunController minigun,
    DirectionalLight directionalLight,
    FogController fogController,
    float cutsceneIntroTime,
    float outroCutsceneTime,
    AudioSource musicSource,
    AudioSource helicopterAudio) : BaseState
{
    public bool IsComplete { get; private set; }

    public bool IsStarted => director.Time > 0;

    public override void OnEnter()
    {
        musicSource.Stop();
        helicopterAudio.Stop();
        director.Transform.Root.Object.SetActive(true);
        // Only the gun stops at once. Enemies, helicopter and motorcycle keep moving for the
        // film's first shots.
        minigun.DisableAI();
        enemyManager.HideHealthBars();
        director.Play();
        CoroutineRunner.StartRoutine(EndChaseLater());
        CoroutineRunner.StartRoutine(CompleteLater());
    }

    /// <summary>
    /// Undoes the switching off in EndChaseLater.
    /// </summary>
    public override void OnExit() => directionalLight.Object.SetActive(true);

    private IEnumerator<Wait> EndChaseLater()
    {
        yield return Wait.Seconds(cutsceneIntroTime);

        // The routine outlives its scene.
        if (!director.IsAlive())
            yield break;

        enemyManager.DisableAll();
        helicopter.DisableAI();
        motorcycle.DisableAI();
        directionalLight.Object.SetActive(false);
        minigun.Object.SetActive(false);
        fogController.SetDefault();
    }

    private IEnumerator<Wait> CompleteLater()
    {
        // Needs no check for a living scene, since it touches only this object's own flag.
        yield return Wait.Seconds(outroCutsceneTime);
        IsComplete = true;
    }
}
