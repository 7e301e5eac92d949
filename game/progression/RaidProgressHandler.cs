namespace Game.Core;

/// <summary>Knows the order of raids, and opens and leaves them through the loader of whatever scene is open.</summary>
public sealed class RaidProgressHandler : Component
{
    /// <summary>The player is about to leave a raid.</summary>
    public event Action? OnRaidUnloadStart;

    public RaidSceneLoader? RaidSceneLoader { get; private set; }

    [Inject]
    public void Construct(Signals signalBus) =>
        signalBus.Subscribe<ContainerEvents.OnBinded<RaidSceneLoader>>(signal => RaidSceneLoader = signal.bindedValue);

    public void CallRaidUnloadStartEvent() => OnRaidUnloadStart?.Invoke();
}

/// <summary>A short mission in a place of its own.</summary>
public sealed class RaidData : Asset
{
    /// <summary>Saved games know the raid by this name. Never change it.</summary>
    [Authored]
    public string RaidUniqueID { get; private set; } = "";

    [Authored]
    public SceneData raidSceneData { get; private set; } = null!;
}
