using Game.Components;
using Game.UI;

namespace Game.ShelterHelicopter;

/// <summary>The price of the landing, and the button that pays it. It judges the wallet once, as it opens.</summary>
public sealed class LandHelicopterUI : Switchable
{
    [Authored, FillsItself] private readonly InteractableButton _landHelicopter = null!;
    [Authored, FillsItself] private readonly ResourceRequestCounter _resources = null!;

    public event Action? OnLandPressed;

    public void Initialize(ResourceCapacity resourceCapacity)
    {
        var isEnough = ResourcesSaveHandler.IsResourceEnough(resourceCapacity);
        var colors = GameConfig.Instance.Workshop;

        Activate();
        _resources.Activate();
        _resources.SetIcon(resourceCapacity.Data.Icon);
        _resources.SetCount(resourceCapacity.Capacity);
        _resources.SetColor(isEnough ? colors.ResourceEnough : colors.ResourceNotEnough);
        _landHelicopter.UnsubscribeAll();

        if (isEnough)
        {
            _landHelicopter.SetAsInteractable();
            _landHelicopter.Subscribe(() => OnLandPressed?.Invoke());
        }
        else
        {
            _landHelicopter.SetAsNonInteractable();
        }
    }

    protected override void OnDisable() => _landHelicopter.UnsubscribeAll();
}
