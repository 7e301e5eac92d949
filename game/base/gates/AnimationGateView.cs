/*
 * Hands the model's two ways of opening on to each listed part of the gate: OnOpen sets it moving,
 * while OnImmediatelyOpen puts it straight into its final pose.
 */
namespace Game.Entity;

public sealed class AnimationGateView : GateView
{
    [Authored, FillsItself] private readonly List<BaseGate> _gates = [];

    public override void OnSubscribeEvents()
    {
        Model.OnOpen += Open;
        Model.OnImmediatelyOpen += ImmediatelyOpen;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnOpen -= Open;
        Model.OnImmediatelyOpen -= ImmediatelyOpen;
    }

    private void Open() => _gates.ForEach(static gate => gate.Open());

    private void ImmediatelyOpen() => _gates.ForEach(static gate => gate.ImmediatelyOpen());
}
