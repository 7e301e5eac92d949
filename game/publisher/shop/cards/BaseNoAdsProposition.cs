namespace Game.UI;

/// <summary>A pack that ends interstitials and the banner for good. Until gems are in the game, it holds more resources instead.</summary>
public abstract class BaseNoAdsProposition : BaseProposition
{
    [Authored] private readonly UiRect _resourcesWithGemsParent = null!;
    [Authored] private readonly UiRect _resourcesWithoutGemsParent = null!;
    [Authored, NotBelow0] private readonly int _gemsToAdd;
    [Authored] private readonly List<ResourceCapacity> _resources = [];
    [Authored] private readonly List<ResourceCapacity> _resourcesWithoutGems = [];

    /// <summary>The template of an entry in the two lists.</summary>
    [Authored] private readonly PackEntry _entry = null!;

    [Inject] private readonly SoundHandler _soundHandler = null!;

    /// <param name="isShop">The player sees the card in the shop.</param>
    public virtual void GetProposition(bool isShop)
    {
        HobrineHandler.NoAds();
        var withGems = GeneralSaveHandler.IsGemsAvailable;

        foreach (var resource in withGems ? _resources : _resourcesWithoutGems)
        {
            ResourcesSaveHandler.AddResource(resource.Data, resource.Capacity);
            _soundHandler.PlayResource(resource.Data.InteractSound);
        }

        if (withGems)
            GrantGems(_gemsToAdd, isShop);
    }

    protected override void OnCreate()
    {
        AddEntry(_resourcesWithGemsParent, GameConfig.Instance.UI.Resources.GemIcon, _gemsToAdd);

        foreach (var resource in _resources)
            AddEntry(_resourcesWithGemsParent, resource.Data.Icon, resource.Capacity);

        foreach (var resource in _resourcesWithoutGems)
            AddEntry(_resourcesWithoutGemsParent, resource.Data.Icon, resource.Capacity);
    }

    /// <summary>Chooses the list at every opening: gems may have entered the game since the last one.</summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        _resourcesWithGemsParent.Object.SetActive(GeneralSaveHandler.IsGemsAvailable);
        _resourcesWithoutGemsParent.Object.SetActive(!GeneralSaveHandler.IsGemsAvailable);
    }

    private void AddEntry(UiRect list, Sprite icon, int amount) => World.Objects.Copy(_entry, list).Show(icon, amount);
}

public sealed class NoAdsPackProposition : BaseNoAdsProposition;
