/*
 * Shows the opening of a gate through separate views that know nothing of each other and share
 * only the GateModel. OnOpen is raised for a gate that opens in play, OnImmediatelyOpen for one
 * that a saved game has open. Particles and sound listen to OnOpen alone, so a restored gate stays
 * quiet. A handler added in OnSubscribeEvents must also be removed in OnUnsubscribeEvents.
 */
namespace Game.Entity;

public abstract class GateView : Initiable<GateModel>;

/// <summary>Clears the way as soon as the wings begin to move.</summary>
public sealed class AIRescanerGateView : GateView
{
    private const float LoadDelay = 0.1f;

    /// <summary>It blocks the gate while that is closed.</summary>
    [Authored, FillsItself] private readonly BoxCollider _rescanAI = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnOpen += Rescan;
        Model.OnImmediatelyOpen += OnImmediatelyOpen;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnOpen -= Rescan;
        Model.OnImmediatelyOpen -= OnImmediatelyOpen;
    }

    /// <summary>
    /// Only a restored gate waits for LoadDelay before the rescan; one that opens in play rescans
    /// at once.
    /// </summary>
    private void OnImmediatelyOpen() => World.Tweens.Call(LoadDelay, Rescan).On(this);

    private void Rescan()
    {
        // The order matters: the collider has to be off before the rescan, or the scan of its
        // bounds would still find the way blocked.
        var bounds = _rescanAI.Bounds;
        _rescanAI.Enabled = false;
        AIHandler.Rescan(bounds);
    }
}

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

public sealed class FXGateView : GateView
{
    [Authored, FillsItself] private readonly List<ParticleSystem> _fxs = [];

    public override void OnSubscribeEvents() => Model.OnOpen += OnOpen;

    public override void OnUnsubscribeEvents() => Model.OnOpen -= OnOpen;

    private void OnOpen() => _fxs.ForEach(static effect => effect.Play());
}

public sealed class SoundGateView : GateView
{
    [Authored, FillsItself] private readonly AudioSource _source = null!;
    [Authored] private readonly SoundPackData _sounds = null!;

    public override void OnSubscribeEvents() => Model.OnOpen += Creak;

    public override void OnUnsubscribeEvents() => Model.OnOpen -= Creak;

    private void Creak() => _sounds.PlayAny(_source);
}
