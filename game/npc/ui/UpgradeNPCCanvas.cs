using Game.Components;

namespace Game.UI;

/// <summary>Offers the next training of the companion whom the player stands at. All companions share it.</summary>
public sealed class UpgradeNPCCanvas : Component
{
    [Authored] private readonly UiRect _upgradePanelRT = null!;
    [Authored] private readonly Label _upgradeLevel = null!;
    [Authored] private readonly LocalizationTextFormatObjects _localizationLvlText = null!;
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Label _previousPower = null!;
    [Authored] private readonly Label _nextPower = null!;
    [Authored, FillsItself] private readonly UpgradeButton _upgradeButton = null!;

    /// <summary>The counters of a price, one for each of its resources.</summary>
    [Authored] private readonly List<ResourceRequestCounter> _counters = [];

    [Inject] private readonly CharacterController _character = null!;
    [Inject] private readonly RoomBelowHud _room = null!;

    private readonly OfferPrice _price = new();
    private Transform? _anchor;

    /// <summary>The player has pressed the button, whether or not he can pay the price.</summary>
    public event Action? OnUpgradePress;

    /// <param name="previous">His power now.</param>
    /// <param name="next">His power at the offered level.</param>
    public void Initialize(Transform anchor, Sprite icon, int level, int previous, int next, List<ResourceCapacity> resources)
    {
        _anchor = anchor;
        Object.SetActive(true);
        _icon.Sprite = icon;
        _localizationLvlText.Show(_upgradeLevel, level);
        (_previousPower.Text, _nextPower.Text) = (previous.ToText(), next.ToText());
        _price.Open(resources);
    }

    public void Deactivate() => Object.SetActive(false);

    protected override void OnCreate()
    {
        _price.OnCompared += resources => ResourceRequestCounter.ShowPrice(_counters, resources);
        _price.OnJudged += ShowButton;
    }

    protected override void OnEnable() => _upgradeButton.Subscribe(UpgradePress);

    protected override void OnAfterFrame()
    {
        if (_anchor is null)
            return;

        // Over whoever of the two stands further back, or it would hide him.
        var place = _anchor.Position with { Z = MathF.Max(_anchor.Position.Z, _character.GetPosition().Z) };
        _room.Place(_upgradePanelRT, place, (UiRect)Transform);
    }

    protected override void OnDisable()
    {
        _price.Close();
        _upgradeButton.Unsubscribe(UpgradePress);
    }

    private void ShowButton(bool isUpgradable)
    {
        if (isUpgradable)
            _upgradeButton.SetAsUpgradable();
        else
            _upgradeButton.SetAsUnupgradable();
    }

    private void UpgradePress() => OnUpgradePress?.Invoke();
}
