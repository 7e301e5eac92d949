/*
 * Hands the start button's point, and later its withdrawal, from WaveCanvasController to the
 * subscribed WaveCanvasView; nothing is stored.
 */
namespace Game.UI;

public sealed class WaveCanvasModel : BaseModel
{
    public event Action<Transform>? OnStartWaveActivate;

    public event Action? OnStartWaveDeactivate;

    public void CallStartWaveActivateEvent(Transform point) => OnStartWaveActivate?.Invoke(point);

    public void CallStartWaveDeactivateEvent() => OnStartWaveDeactivate?.Invoke();
}
