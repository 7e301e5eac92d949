namespace Game.MiniGame;

using StateMachineSpace;

/// <summary>Plays the opening film, whose first shot has no sunlight.</summary>
public sealed class IntroCutScene_SceneState(Timeline director, DirectionalLight directionalLight, float secondsWithoutLight) : BaseState
{
    // PERF: a timeline works its duration out anew each time.
    private readonly double _duration = director.Duration;

    public bool IsComplete => director.Time >= _duration;

    public override void OnEnter()
    {
        director.Transform.Root.Object.SetActive(true);
        director.Play();
        directionalLight.Object.SetActive(false);
        CoroutineRunner.StartRoutine(SwitchLightOnLater());
    }

    public override void OnExit() => director.Transform.Root.Object.SetActive(false);

    private IEnumerator<Wait> SwitchLightOnLater()
    {
        yield return Wait.Seconds(secondsWithoutLight);

        // The routine outlives its scene.
        if (directionalLight.IsAlive())
            directionalLight.Object.SetActive(true);
    }
}
