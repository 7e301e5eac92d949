/*
 * Switches the highlight on at the start and afterwards as the model's two overlay events say. A
 * change of weapon refreshes it in either state, because OnWeaponUpdated doesn't look at Enabled.
 */
namespace Game.Entity;

/// <summary>His shape shows through the scenery that hides him, except while a turret is being chosen.</summary>
public sealed class HiddenOverlayCharacterView : CharacterView
{
    [Authored] private readonly Highlight _highlighter = null!;

    /// <summary>
    /// Shown at once, without waiting for the first event.
    /// </summary>
    public override void OnInitializing() => Show();

    public override void OnSubscribeEvents()
    {
        Model.OnHiddenOverlayEnable += Show;
        Model.OnHiddenOverlayDisable += Hide;
        Model.OnWeaponUpdated += OnWeaponUpdated;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnHiddenOverlayEnable -= Show;
        Model.OnHiddenOverlayDisable -= Hide;
        Model.OnWeaponUpdated -= OnWeaponUpdated;
    }

    private void OnWeaponUpdated(WeaponData data) => _highlighter.Refresh();

    private void Show() => _highlighter.Enabled = true;

    private void Hide() => _highlighter.Enabled = false;
}
