/*
 * Moves the mark's own rectangle to each position the model raises, dropping Z; Transform must be
 * a UiRect, or the cast throws.
 */
namespace Game.UI;

public sealed class PositionerEnemyWarningView : EnemyWarningView
{
    public override void OnSubscribeEvents() => Model.OnAnchoredPositionSet += OnAnchoredPositionSet;

    public override void OnUnsubscribeEvents() => Model.OnAnchoredPositionSet -= OnAnchoredPositionSet;

    private void OnAnchoredPositionSet(Vector3 position) => ((UiRect)Transform).AnchoredPosition = new Vector2(position.X, position.Y);
}
