using Raids;

namespace Game.Core;

/// <summary>Knows the order of raids, and opens and leaves them through the loader of whatever scene is open.</summary>
public sealed class RaidProgressHandler : Component
{
    [Authored] private readonly RaidSequenceData raidSequenceData = null!;

    [Inject] private readonly GameProgressController gameProgressController = null!;
    [Inject] private readonly ISaveLoadSystem _saveLoadSystem = null!;

    /// <summary>The player is about to leave a raid. After a rescue it is raised twice: before the closing film, and after it.</summary>
    public event Action? OnRaidUnloadStart;

    public RaidSceneLoader? RaidSceneLoader { get; private set; }

    /// <summary>The saved game would go on in a raid.</summary>
    private bool IsAway => raidSequenceData.IsRaidScene(gameProgressController.GetCurrentScene());

    [Inject]
    public void Construct(Signals signalBus) =>
        signalBus.Subscribe<ContainerEvents.OnBinded<RaidSceneLoader>>(signal => RaidSceneLoader = signal.bindedValue);

    public void LoadNextRaid()
    {
        var next = raidSequenceData.GetNextRaidData(RaidSaveHandler.LastRaidUniqueID);

        // Together, or a kill in between would count the raid as begun and leave the player at home.
        _saveLoadSystem.InOneWrite(() =>
        {
            // An old save may still hold the last raid.
            _saveLoadSystem.CleanRaidData();
            RaidSaveHandler.RaidStarted(next);
            gameProgressController.SetOutFor(next.raidSceneData);
        });

        RaidSceneLoader!.LoadRaid(next);
    }

    /// <summary>
    /// Ends the raid in the saved game, while its scene plays on. All of it is written together, so that no restart finds the
    /// player paid and still in the raid.
    /// </summary>
    public void FinishCurrentRaid(ResourceCapacity? reward = null) => _saveLoadSystem.InOneWrite(() =>
    {
        OnRaidUnloadStart?.Invoke();

        if (IsAway)
            gameProgressController.ReturnToLastScene();

        if (reward is { } earned)
            ResourcesSaveHandler.AddResource(earned.Data, earned.Capacity);
        else
            _saveLoadSystem.Save();

        _saveLoadSystem.CleanRaidData();
    });

    /// <summary>Ends the raid, and opens the scene that the player came from. A second call leads to the same scene.</summary>
    public void UnloadCurrentRaid()
    {
        FinishCurrentRaid();
        RaidSceneLoader!.UnloadRaid(gameProgressController.GetCurrentScene());
    }

    protected override void OnEnable() => World.Scenes.Unloaded += OnSceneUnloaded;

    protected override void OnDisable() => World.Scenes.Unloaded -= OnSceneUnloaded;

    private void OnSceneUnloaded(Scene scene)
    {
        if (!RaidSceneLoader.IsAlive())
            RaidSceneLoader = null;
    }
}
