namespace Game.NPCs;

/// <summary>Lets a companion glide the last steps onto his guard point.</summary>
public sealed class MotionNPCView(NPCModel model, NPCInspector inspector) : NPCView<NPCModel>(model)
{
    protected override void OnSubscribeEvents() => Model.OnGuardPointSmooth += OnGuardPointSmooth;

    protected override void OnUnsubscribeEvents() => Model.OnGuardPointSmooth -= OnGuardPointSmooth;

    private void OnGuardPointSmooth(float duration, Ease curve) =>
        inspector.MainBody.TweenPosition(Model.Preset.GuardPoint.Position, duration).Ease(curve);
}
