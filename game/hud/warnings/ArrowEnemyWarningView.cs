/*
 * Turns the mark's arrow to each direction the model raises, for as long as the view is
 * subscribed.
 */
namespace Game.UI;

public sealed class ArrowEnemyWarningView : EnemyWarningView
{
    [Authored, FillsItself] private readonly WarningArrow _arrow = null!;

    public override void OnSubscribeEvents() => Model.OnArrowDirectionSet += _arrow.SetLocalPosition;

    public override void OnUnsubscribeEvents() => Model.OnArrowDirectionSet -= _arrow.SetLocalPosition;
}
