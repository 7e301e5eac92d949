using Game.Components;
using Game.UI;

namespace Game.ShelterHelicopter;

/// <summary>The price of the landing, and the button that pays it.</summary>
public sealed class LandHelicopterUI : Switchable
{
    [Authored, FillsItself] private readonly InteractableButton _landHelicopter = null!;
    [Authored, FillsItself] private readonly List<ResourceRequestCounter> _resources = [];

    private readonly OfferPrice _price = new();

    /// <summary>The player has pressed the button, whether or not he can pay the price.</summary>
    public event Action? OnLandPressed;

    public void Initialize(ResourceCapacity resourceCapacity)
    {
        Activate();
        _price.Open([resourceCapacity]);
    }

    protected override void OnCreate()
    {
        _price.OnCompared += price => ResourceRequestCounter.ShowPrice(_resources, price);
        _price.OnJudged += ShowButton;
    }

    protected override void OnEnable() => _landHelicopter.Subscribe(Press);

    protected override void OnDisable()
    {
        _price.Close();
        _landHelicopter.Unsubscribe(Press);
    }

    private void ShowButton(bool isPayable)
    {
        if (isPayable)
            _landHelicopter.SetAsInteractable();
        else
            _landHelicopter.SetAsNonInteractable();
    }

    private void Press() => OnLandPressed?.Invoke();
}
