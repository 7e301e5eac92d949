/*
 * Passes the controller's calls on to the tile's views and keeps no state.
 */
namespace Game.Entity;

public sealed class WavesTileModel : BaseModel
{
    public event Action? OnActivate;
    public event Action? OnDeactivate;

    public void CallActivateEvent() => OnActivate?.Invoke();

    public void CallDeactivateEvent() => OnDeactivate?.Invoke();
}
