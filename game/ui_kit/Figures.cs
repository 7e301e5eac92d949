using System.Globalization;

namespace Game.UI;

internal static class Figures
{
    private static readonly string?[] _known = new string?[1000];

    /// <summary>A number as all counters write it. Small ones are written only once, however often a counter runs through them.</summary>
    public static string ToText(this int number) => (uint)number < _known.Length
        ? _known[number] ??= number.ToString(CultureInfo.InvariantCulture)
        : number.ToString(CultureInfo.InvariantCulture);
}
