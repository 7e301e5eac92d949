using Game.Shelter;

namespace Game.Core;

/// <summary>One resource of the price of the shelter's next level.</summary>
/// <param name="Progress">What the player holds, what flies to him, and what he has paid into the shelter already.</param>
/// <param name="IsAbout">The raid has more of it.</param>
public readonly record struct RaidGoal(ResourceData Resource, int Need, int Progress, bool IsAbout)
{
    public int Missing => Math.Max(Need - Progress, 0);

    public bool IsMet => Missing == 0;
}

/// <summary>Knows what a raid is for: all that the shelter's next level needs. Fills the special box with the part that only raids bring.</summary>
public sealed class RaidController : Component, IInstaller
{
    [Authored] private readonly ShelterLevelContainer _levelContainer = null!;

    /// <summary>Authored inactive.</summary>
    [Authored] private readonly ShelterResourcePickUpController _shelterResourcePickUp = null!;

    [Inject] private readonly RaidProgressHandler raidProgressHandler = null!;
    [Inject] private readonly WeatherController weatherController = null!;

    /// <summary>What the special box holds. Null if this raid has none.</summary>
    public ResourceCapacity? ShelterResource { get; private set; }

    /// <summary>Null past the shelter's last level, like the two lists.</summary>
    public ShelterLevelData? NextLevelData => _levelContainer.GetLevelUpgrade(ShelterSaveHandler.GetCurrentLevelIndex() + 1);

    public List<ResourceCapacity>? NeedResources => NextLevelData?.OpenResources;

    /// <summary>What is still to be paid into the shelter.</summary>
    public List<ResourceCapacity>? LeftResources => NeedResources is { } need ? ShelterSaveHandler.GetLeftResources(need) : null;

    public void InstallBindings(Container container) => container.Bind<RaidController>().To(this);

    /// <summary>What there is to do for the player here. Leaves out what the shelter still lacks if the place has run out of it.</summary>
    public List<RaidGoal> GetGoals() => GetResult(people: default).FindAll(static goal => goal.IsMet || goal.IsAbout);

    /// <summary>How far he will have come with each of <see cref="NeedResources"/> if he leaves now.</summary>
    /// <param name="people">The rescued, who leave with him.</param>
    public List<RaidGoal> GetResult(ResourceCapacity people) => NeedResources?.ConvertAll(need =>
    {
        var owned = ResourcesSaveHandler.GetExpectedCount(need.Data) + (people.Data == need.Data ? people.Capacity : 0);
        var paid = need.Capacity - ShelterSaveHandler.GetLeftResource(need.Capacity, need.Data);
        return new RaidGoal(need.Data, need.Capacity, owned + paid, ResourcesHandler.IsAbout(need.Data));
    }) ?? [];

    protected override void OnCreate()
    {
        foreach (var left in LeftResources ?? [])
        {
            if (_levelContainer.IsShelterResource(left.Data) && !ResourcesSaveHandler.IsResourceEnough(left))
                ShelterResource = left;
        }

        if (ShelterResource is null)
            _shelterResourcePickUp.Object.Destroy();
    }

    protected override void OnEnable() => raidProgressHandler.OnRaidUnloadStart += OnRaidUnloadStart;

    protected override void OnStart()
    {
        if (ShelterResource is not { } resource)
            return;

        _shelterResourcePickUp.Activate();
        _shelterResourcePickUp.Initialize(resource);
    }

    protected override void OnDisable() => raidProgressHandler.OnRaidUnloadStart -= OnRaidUnloadStart;

    private void OnRaidUnloadStart()
    {
        weatherController.ClearWeatherSave();
        CharacterSaveHandler.CleanRaidPower();
    }
}
