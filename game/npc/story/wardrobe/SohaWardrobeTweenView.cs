/*
 * Plays an endless series of jolts from the model's start event until its complete event. The
 * tween is kept in a field, so that a new start or the end of the subscription can reach it.
 */
namespace Game.NPCs;

/// <summary>Rocks the wardrobe forwards and sideways while the pilot is inside.</summary>
public sealed class SohaWardrobeTweenView(SohaWardrobeNPCModel model, SohoWardrobeNPCInspector inspector) : NPCView<SohaWardrobeNPCModel>(model)
{
    private Tween _seq;

    protected override void OnSubscribeEvents()
    {
        Model.OnWardobeTweenStart += Shake;
        Model.OnWardrobeTweenComplete += Rest;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnWardobeTweenStart -= Shake;
        Model.OnWardrobeTweenComplete -= Rest;
        // An endless tween does not run out by itself, and from here on no event would reach it.
        _seq.Kill();
    }

    private void Shake()
    {
        Rest();
        var body = inspector.TweenBody;
        var world = body.Object.World;
        var jolts = world.Tweens.Sequence();

        // Four jolts alternate between the two axes. Each sign is drawn once, while the sequence
        // is built, so all loops repeat the same pattern.
        foreach (var axis in (ReadOnlySpan<Vector3>)[body.Right, body.Forward, body.Right, body.Forward])
            jolts.Append(body.PunchRotation(axis * inspector.TweenStrength * world.Random.Sign(), inspector.TweenDuration));

        _seq = jolts.After(inspector.TweenDelay).Ease(inspector.TweenCurve).Loops(-1);
    }

    private void Rest() => _seq.Complete();
}
