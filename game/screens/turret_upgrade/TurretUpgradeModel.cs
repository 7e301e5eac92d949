namespace Game.UI;

/// <summary>The upgrade that the panel offers, and the events that fill its views.</summary>
public sealed class TurretUpgradeModel : BaseModel
{
    public TurretUpgradeModel()
    {
        Price.OnCompared += CallResourcesSetEvent;
        Price.OnJudged += isCovered => (isCovered ? OnUpgradableButton : OnUnupgradableButton)?.Invoke();
    }

    public event Action<Sprite>? OnIconSet;

    /// <summary>The level that the turret will reach.</summary>
    public event Action<int>? OnLevelSet;

    /// <summary>Before and after the upgrade.</summary>
    public event Action<int, int>? OnPowerSet;
    public event Action<IReadOnlyList<ResourceCapacity>>? OnResourcesSet;
    public event Action<Vector3>? OnAnchorSet;
    public event Action? OnUpgradableButton;
    public event Action? OnUnupgradableButton;
    public event Action? OnAppear;

    public TurretBuildData Data { get; private set; } = null!;

    public OfferPrice Price { get; } = new();

    /// <param name="resources">The price, with perks.</param>
    public void Initialize(TurretBuildData data, IReadOnlyList<ResourceCapacity> resources)
    {
        Data = data;
        Price.Open(resources);
    }

    public void CallIconSetEvent(Sprite icon) => OnIconSet?.Invoke(icon);

    public void CallLevelSetEvent(int level) => OnLevelSet?.Invoke(level);

    public void CallPowerSetEvent(int previous, int next) => OnPowerSet?.Invoke(previous, next);

    public void CallResourcesSetEvent(IReadOnlyList<ResourceCapacity> resources) => OnResourcesSet?.Invoke(resources);

    public void CallAnchorSetEvent(Vector3 worldPosition) => OnAnchorSet?.Invoke(worldPosition);

    public void CallAppearEvent() => OnAppear?.Invoke();
}
