/*
 * Passes positions and directions from the controller to the subscribed views; nothing is stored,
 * so a late subscriber misses earlier values.
 */
namespace Game.UI;

public sealed class EnemyWarningModel : BaseModel
{
    public event Action<Vector3>? OnAnchoredPositionSet;

    public event Action<Vector2>? OnArrowDirectionSet;

    public void CallAnchoredPositionSetEvent(Vector3 position) => OnAnchoredPositionSet?.Invoke(position);

    public void CallArrowDirectionSetEvent(Vector2 direction) => OnArrowDirectionSet?.Invoke(direction);
}
