/*
 * Starts the highlighter's overlay on each OnDamaged, whatever the health numbers are, so a light
 * blow flashes like a heavy one.
 */
using Game.Components;

namespace Game.Entity;

/// <summary>Flashes the character's figure when he is hurt.</summary>
public sealed class HighlightCharacterView : CharacterView
{
    [Authored, FillsItself] private readonly Highlighter _highlighter = null!;

    public override void OnSubscribeEvents() => Model.OnDamaged += OnDamaged;

    public override void OnUnsubscribeEvents() => Model.OnDamaged -= OnDamaged;

    private void OnDamaged(int health, int maxHealth) => _highlighter.HighlightOverlay();
}
