/*
 * Plays the card's particles on selection and stops them when the selection moves on or the card
 * is reset. Both endings share one handler, so it is subscribed and unsubscribed twice.
 */
namespace Game.UI;

/// <summary>A button of the turret choice: sparkles while it is selected.</summary>
public sealed class VFXTurretView : TurretBuyButtonView
{
    [Authored, FillsItself] private readonly ParticleSystem _selectFX = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnSelect += _selectFX.Play;
        Model.OnReselect += StopSparkling;
        Model.OnDefault += StopSparkling;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnSelect -= _selectFX.Play;
        Model.OnReselect -= StopSparkling;
        Model.OnDefault -= StopSparkling;
    }

    private void StopSparkling() => _selectFX.Stop();
}
