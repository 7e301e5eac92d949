namespace Brimvale.PerfomanceTester;

/// <summary>A switch of the performance panel: green while on, red while off.</summary>
public sealed class PerfomanceTesterButton : Component
{
    [Authored, FillsItself] private readonly Label text = null!;
    [Authored, FillsItself] private readonly Button button = null!;
    [Authored, FillsItself] private readonly Image _face = null!;

    private Func<bool>? _predicate;

    public void Init(string buttonText, Func<bool> predicate, Action<bool> execute)
    {
        SetText(buttonText);
        _predicate = predicate;
        button.Clicked += () => execute(!predicate());
    }

    public void SetText(string buttonText) => text.Text = buttonText;

    /// <summary>Asks in every frame, because one switch may turn off another.</summary>
    protected override void OnFrame() => _face.Color = _predicate?.Invoke() == true ? new Color(0, 1, 0, 1) : new Color(1, 0, 0, 1);
}
