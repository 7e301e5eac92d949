namespace Game.UI;

/// <summary>A resource's icon and the amount that a price asks for.</summary>
public sealed class ResourceRequestCounter : Switchable
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Label _text = null!;

    /// <summary>Lists a price, as far as there are counters. Each amount is coloured by whether the wallet holds it.</summary>
    public static void ShowPrice(List<ResourceRequestCounter> counters, IReadOnlyCollection<ResourceCapacity> price)
    {
        var colors = GameConfig.Instance.Workshop;

        foreach (var spare in counters.Skip(price.Count))
            spare.Deactivate();

        foreach (var (counter, entry) in counters.Zip(price))
        {
            counter.Activate();
            counter.SetIcon(entry.Data.Icon);
            counter.SetCount(entry.Capacity);
            counter.SetColor(ResourcesSaveHandler.IsResourceEnough(entry) ? colors.ResourceEnough : colors.ResourceNotEnough);
        }
    }

    public void SetIcon(Sprite icon) => _icon.Sprite = icon;

    public void SetCount(int count) => _text.Text = count.ToText();

    public void SetColor(Color color) => _text.Color = color;
}
