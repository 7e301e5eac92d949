/*
 * Calls the highlighter on damage and ignores both health values, so a light hit flashes just like
 * a heavy one.
 */
namespace Game.NPCs;

/// <summary>Flashes the figure at each hit.</summary>
public sealed class HighlightNPCView(NPCModel model, NPCInspector inspector) : NPCView<NPCModel>(model)
{
    protected override void OnSubscribeEvents() => Model.OnDamaged += OnDamaged;

    protected override void OnUnsubscribeEvents() => Model.OnDamaged -= OnDamaged;

    private void OnDamaged(int current, int max) => inspector.Highlighter.HighlightOverlay();
}
