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

public sealed class WaveCanvasModel : BaseModel
{
    public event Action<Transform>? OnStartWaveActivate;

    public event Action? OnStartWaveDeactivate;

    public void CallStartWaveActivateEvent(Transform point) => OnStartWaveActivate?.Invoke(point);

    public void CallStartWaveDeactivateEvent() => OnStartWaveDeactivate?.Invoke();
}

public abstract class WaveCanvasView : Initiable<WaveCanvasModel>;

public sealed class StartWaveCanvasView : WaveCanvasView
{
    [Authored, FillsItself] private readonly StartWaveUIController _startWave = null!;

    public override void OnInitializing() => _startWave.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnStartWaveActivate += OnStartWaveActivate;
        Model.OnStartWaveDeactivate += OnStartWaveDeactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStartWaveActivate -= OnStartWaveActivate;
        Model.OnStartWaveDeactivate -= OnStartWaveDeactivate;
    }

    private void OnStartWaveActivate(Transform point)
    {
        _startWave.Activate();
        _startWave.SetPower();
        _startWave.StartAnchoring(point);
    }

    private void OnStartWaveDeactivate()
    {
        _startWave.StopAnchoring();
        _startWave.Deactivate();
    }
}
