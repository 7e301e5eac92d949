/*
 * Plays the listed effects on an animated opening only; OnImmediatelyOpen is not heard here.
 */
namespace Game.Entity;

public sealed class FXGateView : GateView
{
    [Authored, FillsItself] private readonly List<ParticleSystem> _fxs = [];

    public override void OnSubscribeEvents() => Model.OnOpen += OnOpen;

    public override void OnUnsubscribeEvents() => Model.OnOpen -= OnOpen;

    private void OnOpen() => _fxs.ForEach(static effect => effect.Play());
}
