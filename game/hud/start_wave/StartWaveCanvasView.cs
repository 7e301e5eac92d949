/*
 * Turns the two events of WaveCanvasModel into calls on StartWaveUIController, so that the button
 * is switched, given its power values and anchored to the point that came with the event. The
 * button stays off until the first activation.
 */
namespace Game.UI;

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
        // Switched on first, because SetPower and StartAnchoring only raise model events, which
        // are lost on views that have not subscribed.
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
