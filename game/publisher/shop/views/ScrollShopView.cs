namespace Game.UI;

/// <summary>Opens the shop at its top, or on request at the gems, which are at its bottom.</summary>
public sealed class ScrollShopView : ShopUIView
{
    [Authored, FillsItself] private readonly ScrollView _scroll = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnGemsFocus += ScrollToGems;
        ScrollTo(1);
    }

    public override void OnUnsubscribeEvents() => Model.OnGemsFocus -= ScrollToGems;

    private void ScrollToGems()
    {
        // The sections have only just been shown or hidden, which changes how far down the bottom is.
        World.Ui.Rebuild();
        ScrollTo(0);
    }

    private void ScrollTo(float height) => (_scroll.Position, _scroll.Velocity) = (_scroll.Position with { Y = height }, Vector2.Zero);
}
