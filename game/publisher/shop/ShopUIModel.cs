/*
 * Passes the controller's gems-focus request on to the subscribed scroll view.
 */
namespace Game.UI;

public sealed class ShopUIModel : BaseModel
{
    public event Action? OnGemsFocus;

    public void CallGemsFocusEvent() => OnGemsFocus?.Invoke();
}
