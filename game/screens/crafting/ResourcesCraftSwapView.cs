/*
 * Shows the two icon and count pairs that the model announces, one counter for each side of the
 * swap. The model raises OnResourceIn before OnResourceOut, and the second also colours the input
 * counter.
 */
namespace Game.UI;

/// <summary>Shows what goes in and what comes out.</summary>
public sealed class ResourcesCraftSwapView : CraftSwapView
{
    [Authored] private readonly ResourceRequestCounter _resourceIn = null!;
    [Authored] private readonly ResourceRequestCounter _resourceOut = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnResourceIn += OnResourceIn;
        Model.OnResourceOut += OnResourceOut;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnResourceIn -= OnResourceIn;
        Model.OnResourceOut -= OnResourceOut;
    }

    private static void Show(ResourceRequestCounter counter, Sprite icon, int count)
    {
        counter.SetIcon(icon);
        counter.SetCount(count);
    }

    private void OnResourceIn(Sprite icon, int count) => Show(_resourceIn, icon, count);

    private void OnResourceOut(Sprite icon, int count)
    {
        var colors = GameConfig.Instance.Workshop;
        Show(_resourceOut, icon, count);
        // The output count tells whether the input suffices: with 5 owned and 10 needed it is 0,
        // and the input shows 5 in the ResourceNotEnough colour.
        _resourceIn.SetColor(count > 0 ? colors.ResourceEnough : colors.ResourceNotEnough);
    }
}
