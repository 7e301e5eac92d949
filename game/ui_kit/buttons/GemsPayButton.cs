using Game.UI;

namespace Game.Components;

/// <summary>A button that shows its price in gems.</summary>
public sealed class GemsPayButton : GeneralButton
{
    [Authored] private readonly Label _gemsCounter = null!;

    public void Initialize(int gemsValue) => _gemsCounter.Text = gemsValue.ToText();
}
