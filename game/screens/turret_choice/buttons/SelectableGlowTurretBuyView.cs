/*
 * Switches a card's glow on at selection and off when another card takes over or the card returns
 * to its default state. It holds no state of its own and starts switched off.
 */
namespace Game.UI;

/// <summary>Shows the frame and the tick while the button is selected.</summary>
public sealed class SelectableGlowTurretBuyView : TurretBuyButtonView
{
    [Authored, FillsItself] private readonly SelectableGlow _selectableGlow = null!;

    public override void OnInitializing() => _selectableGlow.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnSelect += _selectableGlow.Activate;
        Model.OnReselect += _selectableGlow.Deactivate;
        Model.OnDefault += _selectableGlow.Deactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnSelect -= _selectableGlow.Activate;
        Model.OnReselect -= _selectableGlow.Deactivate;
        Model.OnDefault -= _selectableGlow.Deactivate;
    }
}

public sealed class SelectableGlow : Switchable;
