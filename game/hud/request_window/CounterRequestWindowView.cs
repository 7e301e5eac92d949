namespace Game.UI;

/// <summary>Writes the units paid and needed, as in "3/10".</summary>
public sealed class CounterRequestWindowView : RequestWindowView
{
    [Authored] private readonly Label _counter = null!;

    public override void OnSubscribeEvents() => Model.OnCounterSet += Write;

    public override void OnUnsubscribeEvents() => Model.OnCounterSet -= Write;

    private void Write(int current, int target) => _counter.Text = $"{current.ToText()}/{target.ToText()}";
}
