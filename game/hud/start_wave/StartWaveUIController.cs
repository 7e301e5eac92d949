/*
 * Compares the character's power with what the current wave requires and passes the result, along
 * with anchoring and tutorial signals, to the views through StartWaveUIModel. Game events are
 * heard only while the controller is enabled, so StartWaveCanvasView calls SetPower right after
 * activating it to catch up on missed changes.
 */
using Game.Events;

namespace Game.UI;

/// <summary>The button that starts an attack. It compares the character's power with what the attack demands.</summary>
public sealed class StartWaveUIController : BaseController<StartWaveUIModel, StartWaveUIView>
{
    [Inject] private readonly TerritoryContainer _territoryContainer = null!;

    private Listeners _listeners = null!;

    public void SetPower()
    {
        // With no territory for the saved index no event is raised, and the views keep what they
        // last showed.
        if (!_territoryContainer.TryGetTerritoryBy(TerritorySaveHandler.TerritoryIndex, out var territory))
            return;

        var required = territory.GetEnemyWaveBy(TerritorySaveHandler.WaveIndex).LevelData.WaveCondition.RequiredPower;
        var current = CharacterSaveHandler.GetPower;
        model.CallPowerSetEvent(current, required);

        // Equal power is enough: 100 against 100 passes, 99 does not.
        if (current >= required)
            model.CallPowerEnoughEvent();
        else
            model.CallPowerNotEnoughEvent();
    }

    public void StartAnchoring(Transform target) => model.CallStartAnchoringEvent(target);

    public void StopAnchoring() => model.CallStopAnchoringEvent();

    /// <summary>
    /// Only builds the list; OnControllerEnable registers it and OnControllerDisable takes it off.
    /// </summary>
    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<CharacterEvents.OnPowerChanged>(_ => SetPower())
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

public abstract class StartWaveUIView : Initiable<StartWaveUIModel>;
