/*
 * Hands the panel's fade and growth to a PanelAppearance, started by the model's appear event. It
 * is built in OnInitializing, because OnSubscribeEvents already binds its method.
 */
namespace Game.UI;

/// <summary>Lets the panel grow and fade into view.</summary>
public sealed class AppearanceTurretUpgradeView : TurretUpgradeView
{
    [Authored, FillsItself] private readonly CanvasGroup _generalFader = null!;
    [Authored] private readonly UiRect _generalRT = null!;

    private PanelAppearance _appearance = null!;

    public override void OnInitializing() => _appearance = new PanelAppearance(_generalFader, _generalRT);

    public override void OnSubscribeEvents() => Model.OnAppear += _appearance.Appear;

    public override void OnUnsubscribeEvents()
    {
        Model.OnAppear -= _appearance.Appear;
        // Ends an appearance that is still running when the view lets go of the model.
        _appearance.Stop();
    }
}
