namespace Game.UI;

/// <summary>Sets the range of the slider, and reports its count. Author the slider at 0.</summary>
public sealed class SliderCraftSwapView : CraftSwapView
{
    [Authored, FillsItself] private readonly Slider _swapSlider = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnSliderInit += OnSliderInit;
        _swapSlider.Changed += OnChanged;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnSliderInit -= OnSliderInit;
        _swapSlider.Changed -= OnChanged;
    }

    private void OnSliderInit(int minimum, int maximum, int start)
    {
        // A single piece is shown as a full slider that can't be moved.
        var isSingle = maximum == 1;
        _swapSlider.Min = isSingle ? 0 : minimum;
        _swapSlider.Max = maximum;
        _swapSlider.Value = start;
        _swapSlider.Interactable = !isSingle;
    }

    private void OnChanged(float value) => Model.UpdateSliderValue((int)value);
}
