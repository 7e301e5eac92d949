using System.Globalization;

namespace Brimvale.PerfomanceTester;

/// <summary>A slider of the performance panel, with its value in its header.</summary>
public sealed class PerfomanceTesterSlider : Component
{
    [Authored, FillsItself] private readonly Label _header = null!;
    [Authored, FillsItself] private readonly Slider _slider = null!;

    /// <summary>Applies the initial value at once.</summary>
    public void Init(string headerText, string outputFormat, float initialValue, float minimum, float maximum, Action<float> execute)
    {
        (_slider.Min, _slider.Max, _slider.Value) = (minimum, maximum, initialValue);
        _slider.Changed += Apply;
        Apply(initialValue);

        void Apply(float value)
        {
            execute(value);
            _header.Text = headerText + string.Format(CultureInfo.InvariantCulture, outputFormat, value);
        }
    }
}
