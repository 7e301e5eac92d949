namespace Game.UI;

/// <summary>A mark at the edge of the screen that points to enemies beyond it.</summary>
public sealed class EnemyWarningController : BaseController<EnemyWarningModel, EnemyWarningView>
{
    public void SetAnchoredPosition(Vector3 position) => model.CallAnchoredPositionSetEvent(position);

    /// <param name="direction">From the enemies to the mark.</param>
    public void SetArrowDirection(Vector2 direction) => model.CallArrowDirectionSetEvent(direction);
}

public abstract class EnemyWarningView : Initiable<EnemyWarningModel>;
