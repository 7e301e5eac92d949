/*
 * States of the level machine, which name the next state by its LevelType through the controller
 * and do not know each other. Start prepares the territory and passes straight on to Process.
 * Process waits for the start button, an upgrade or the character's death, and moves to Defence,
 * Upgrade or Lose. Upgrade and Lose both lead back to Process.
 */
using Game.Events;

namespace Game.Core;

public sealed class LevelStateBundles(BaseLevelState state, LevelType type) : StatesBundle<BaseLevelState, LevelType>(state, type);

public abstract class BaseLevelState(LevelSMController levelController) : BaseState
{
    protected LevelSMController levelController { get; } = levelController;
}

public sealed class NoneLevelState(LevelSMController levelController) : BaseLevelState(levelController);

/// <summary>Prepares the territory whose turn it is, and goes on to free play at once.</summary>
public sealed class StartLevelState(LevelSMController levelController, TerritoryContainer territoryContainer) : BaseLevelState(levelController)
{
    public override void Enter()
    {
        // Raised before the territories are initialized, so its listeners cannot count on them
        // yet. The UI answers with the HUD, and the player machine lets the player steer.
        EventHolder<LevelEvents.OnLevelStart>.CallEvent(new());
        var (territoryIndex, waveIndex) = (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex);
        territoryContainer.InitializeTerritories(territoryIndex, waveIndex);

        if (territoryContainer.TryGetTerritoryBy(territoryIndex, out var territory))
        {
            territory.Init(waveIndex);
            EventHolder<TerritoryEvents.OnTilePositioning>.CallEvent(new(territory.StartWaveTile.Position, territory.StartWaveTile.Forward));
        }
        else
        {
            // No territory has the saved index, so there is no start tile to place and the tile is
            // switched off instead.
            EventHolder<TerritoryEvents.OnTileDeactivate>.CallEvent(new());
        }

        levelController.SetState(LevelType.Process);
    }
}

/// <summary>Free play: the player gathers, builds, and decides when the next wave comes.</summary>
public sealed class ProcessLevelState : BaseLevelState
{
    private readonly Listeners _listeners;

    /// <summary>
    /// The reactions are only collected here. They work between Enter and Exit, so a start button
    /// or an upgrade heard in another state does not move the level from here.
    /// </summary>
    public ProcessLevelState(LevelSMController levelController) : base(levelController) => _listeners = new Listeners()
        .On<UIEvents.OnStartButton>(_ => levelController.SetState(LevelType.Defence))
        .On<InteractionEvents.OnUpgrade>(_ => levelController.SetState(LevelType.Upgrade))
        .On<CharacterEvents.OnCharacterHealthOver>(_ => levelController.SetState(LevelType.Lose));

    public override void Enter() => _listeners.Add();

    public override void Exit() => _listeners.Remove();
}

/// <summary>The game stands still until the player has chosen a turret.</summary>
public sealed class UpgradeProcessLevelState(LevelSMController levelController) : BaseLevelState(levelController)
{
    public override void Enter()
    {
        EventHolder<TurretEvents.OnUpgradeProcessStart>.CallEvent(new());
        levelController.World.Time.Scale = 0;
        EventHolder<UIEvents.OnUpgradeGet>.AddListener(OnUpgradeGet);
    }

    public override void Exit()
    {
        // Sets 1 outright, not the scale found on entering. Time runs again before the completing
        // event is raised, on which the UI returns to the HUD and the player steers again.
        levelController.World.Time.Scale = 1;
        EventHolder<UIEvents.OnUpgradeGet>.RemoveListener(OnUpgradeGet);
        EventHolder<TurretEvents.OnUpgradeProcessComplete>.CallEvent(new());
    }

    private void OnUpgradeGet(UIEvents.OnUpgradeGet e) => levelController.SetState(LevelType.Process);
}

/// <summary>Who dies outside of a wave wakes up where he was last safe.</summary>
public sealed class LoseLevelState(LevelSMController levelController, CharacterController character) : BaseLevelState(levelController)
{
    public override void Enter()
    {
        HobrineHandler.DeadEvent();

        Blackout.Begin(() =>
        {
            // Until this callback runs the level stays in Lose, where free play does not hear a
            // second death. The state changes before the character wakes up, so that free play
            // listens for his death again by then.
            levelController.SetState(LevelType.Process);
            Blackout.WakeUp(character);
        });
    }
}
