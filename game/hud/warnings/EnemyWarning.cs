namespace Game.UI;

/// <summary>A mark at the edge of the screen that points to enemies beyond it.</summary>
public sealed class EnemyWarningController : BaseController<EnemyWarningModel, EnemyWarningView>
{
    public void SetAnchoredPosition(Vector3 position) => model.CallAnchoredPositionSetEvent(position);

    /// <param name="direction">From the enemies to the mark.</param>
    public void SetArrowDirection(Vector2 direction) => model.CallArrowDirectionSetEvent(direction);
}

public sealed class EnemyWarningModel : BaseModel
{
    public event Action<Vector3>? OnAnchoredPositionSet;

    public event Action<Vector2>? OnArrowDirectionSet;

    public void CallAnchoredPositionSetEvent(Vector3 position) => OnAnchoredPositionSet?.Invoke(position);

    public void CallArrowDirectionSetEvent(Vector2 direction) => OnArrowDirectionSet?.Invoke(direction);
}

public abstract class EnemyWarningView : Initiable<EnemyWarningModel>;

public sealed class PositionerEnemyWarningView : EnemyWarningView
{
    public override void OnSubscribeEvents() => Model.OnAnchoredPositionSet += OnAnchoredPositionSet;

    public override void OnUnsubscribeEvents() => Model.OnAnchoredPositionSet -= OnAnchoredPositionSet;

    private void OnAnchoredPositionSet(Vector3 position) => ((UiRect)Transform).AnchoredPosition = new Vector2(position.X, position.Y);
}

public sealed class ArrowEnemyWarningView : EnemyWarningView
{
    [Authored, FillsItself] private readonly WarningArrow _arrow = null!;

    public override void OnSubscribeEvents() => Model.OnArrowDirectionSet += _arrow.SetLocalPosition;

    public override void OnUnsubscribeEvents() => Model.OnArrowDirectionSet -= _arrow.SetLocalPosition;
}

public sealed class WarningArrow : Component
{
    /// <summary>Turns the picture's upper side this way, which is away from the enemies: its point has to be at the bottom.</summary>
    public void SetLocalPosition(Vector2 direction) =>
        Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(-direction.X, direction.Y));
}
