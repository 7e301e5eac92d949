using Game.Events;

namespace Game.UI;

/// <summary>
/// Shows the button that starts an attack while the player stands on its place. It hears of that all the time, so it
/// has to stay outside of the canvas that it switches.
/// </summary>
public sealed class WaveCanvasController : BaseController<WaveCanvasModel, WaveCanvasView>
{
    [Authored] private readonly Canvas _wave = null!;

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        EventHolder<UIEvents.OnStartButtonActivate>.AddListener(OnStartButtonActivate);
        EventHolder<UIEvents.OnStartButtonDeactivate>.AddListener(OnStartButtonDeactivate);
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        EventHolder<UIEvents.OnStartButtonActivate>.RemoveListener(OnStartButtonActivate);
        EventHolder<UIEvents.OnStartButtonDeactivate>.RemoveListener(OnStartButtonDeactivate);
    }

    private void OnStartButtonActivate(UIEvents.OnStartButtonActivate e)
    {
        _wave.Object.SetActive(true);
        model.CallStartWaveActivateEvent(e.UIPoint);
    }

    private void OnStartButtonDeactivate(UIEvents.OnStartButtonDeactivate e)
    {
        model.CallStartWaveDeactivateEvent();
        _wave.Object.SetActive(false);
    }
}

public abstract class WaveCanvasView : Initiable<WaveCanvasModel>;
