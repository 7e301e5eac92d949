using Game.Events;

namespace Game.UI;

/// <summary>The button that starts an attack. It compares the character's power with what the attack demands.</summary>
public sealed class StartWaveUIController : BaseController<StartWaveUIModel, StartWaveUIView>
{
    [Inject] private readonly TerritoryContainer _territoryContainer = null!;

    private Listeners _listeners = null!;

    /// <summary>Compares now; whoever grows stronger meanwhile has to step on the place again.</summary>
    public void SetPower()
    {
        if (!_territoryContainer.TryGetTerritoryBy(TerritorySaveHandler.TerritoryIndex, out var territory))
            return;

        var required = territory.GetEnemyWaveBy(TerritorySaveHandler.WaveIndex).LevelData.WaveCondition.RequiredPower;
        var current = CharacterSaveHandler.GetPower;
        model.CallPowerSetEvent(current, required);

        if (current >= required)
            model.CallPowerEnoughEvent();
        else
            model.CallPowerNotEnoughEvent();
    }

    public void StartAnchoring(Transform target) => model.CallStartAnchoringEvent(target);

    public void StopAnchoring() => model.CallStopAnchoringEvent();

    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<TutorialEvents.OnStartWaveTutorial>(_ => model.CallStartTutorialEvent())
        .On<TutorialEvents.OnStartWaveTutorialCompleted>(_ => model.CallTutorialCompleteEvent());

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _listeners.Add();
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _listeners.Remove();
    }
}

public sealed class StartWaveUIModel : BaseModel
{
    public event Action? OnStartTutorial;
    public event Action? OnTutorialComplete;
    public event Action<Transform>? OnStartAnchoring;
    public event Action? OnStopAnchoring;

    /// <summary>Present power, required power.</summary>
    public event Action<int, int>? OnPowerSet;

    public event Action? OnPowerEnough;
    public event Action? OnPowerNotEnough;

    public void CallStartTutorialEvent() => OnStartTutorial?.Invoke();
    public void CallTutorialCompleteEvent() => OnTutorialComplete?.Invoke();
    public void CallStartAnchoringEvent(Transform anchor) => OnStartAnchoring?.Invoke(anchor);
    public void CallStopAnchoringEvent() => OnStopAnchoring?.Invoke();
    public void CallPowerSetEvent(int current, int required) => OnPowerSet?.Invoke(current, required);
    public void CallPowerEnoughEvent() => OnPowerEnough?.Invoke();
    public void CallPowerNotEnoughEvent() => OnPowerNotEnough?.Invoke();
}

public abstract class StartWaveUIView : Initiable<StartWaveUIModel>;
