/*
 * Takes away the collider of the closed gate and has the AI rescan its area. An animated opening
 * does so at once, an immediate one after LoadDelay, 0.1 seconds.
 */
namespace Game.Entity;

/// <summary>Clears the way as soon as the wings begin to move.</summary>
public sealed class AIRescanerGateView : GateView
{
    private const float LoadDelay = 0.1f;

    /// <summary>Blocks the closed gate.</summary>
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

    private void OnImmediatelyOpen() => World.Tweens.Call(LoadDelay, Rescan).On(this);

    private void Rescan()
    {
        // Taken while the collider still blocks. The rescan comes last, or it would find the gate
        // closed.
        var bounds = _rescanAI.Bounds;
        _rescanAI.Enabled = false;
        AIHandler.Rescan(bounds);
    }
}
