/*
 * Between OnStartAnchoring and OnStopAnchoring, a loop at the end of each frame converts the
 * target's world position to the canvas and moves the button there. _update holds the only running
 * loop, and every start stops the previous one.
 */
namespace Game.UI;

/// <summary>Keeps the button over its place in the world.</summary>
public sealed class PositionerStartWaveUIView : StartWaveUIView
{
    [Authored] private readonly UiRect _canvasRT = null!;

    [Inject] private readonly CoroutineHandler _coroutineHandler = null!;

    private Routine? _update;

    public override void OnSubscribeEvents()
    {
        Model.OnStartAnchoring += OnStartAnchoring;
        Model.OnStopAnchoring += OnStopAnchoring;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStartAnchoring -= OnStartAnchoring;
        Model.OnStopAnchoring -= OnStopAnchoring;
    }

    // The loop runs on the scene's service, so switching the button off doesn't end it.
    public override void OnInitedDisable() => OnStopAnchoring();

    private void OnStartAnchoring(Transform target)
    {
        // Without this, an older loop would keep running and pull the button back to its former
        // target.
        OnStopAnchoring();
        // The loop first runs at the end of the frame, so the button is placed once right away.
        Place(target);
        _update = _coroutineHandler.LoopEndFrameCoroutine(() => Place(target));
    }

    private void OnStopAnchoring()
    {
        _coroutineHandler.KillCoroutine(_update);
        _update = null;
    }

    private void Place(Transform target)
    {
        // The target may be destroyed while the loop still runs; the button then keeps its last
        // place.
        if (!target.IsAlive())
            return;

        var place = Converter.ConvertWorldPositionToCanvas(target.Position, _canvasRT);
        ((UiRect)Transform).AnchoredPosition = new Vector2(place.X, place.Y);
    }
}
