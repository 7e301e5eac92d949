using System.Globalization;
using System.Reflection;

namespace Dev.Benches;

/// <summary>Runs the methods marked with <see cref="FigureAttribute"/> and prints one "name value unit" line for each.</summary>
internal static class Benchmarks
{
    /// <param name="wanted">Parts of the names of the figures to measure; none means all.</param>
    public static int Run(string[] wanted)
    {
        var figures = Assembly.GetExecutingAssembly().GetTypes()
            .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public))
            .Select(method => (Method: method, Figure: method.GetCustomAttribute<FigureAttribute>()))
            .Where(entry => entry.Figure is not null && (wanted.Length == 0 || wanted.Any(entry.Figure.Name.Contains)))
            .OrderBy(entry => entry.Figure!.Name, StringComparer.Ordinal)
            .ToList();

        if (figures.Count == 0)
        {
            Console.Error.WriteLine($"No figure is called like {string.Join(" or ", wanted)}. Without a name, all are shown.");
            return 1;
        }

        foreach (var (method, figure) in figures)
        {
            var value = Convert.ToDouble(method.Invoke(null, null), CultureInfo.InvariantCulture);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{figure!.Name} {value:0.####} {figure.Unit}"));
        }

        return 0;
    }
}
