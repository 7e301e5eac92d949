using System.Globalization;
using System.Reflection;

namespace Dev.Benches;

/// <summary>
/// Runs the methods marked with <see cref="FigureAttribute"/> and prints one "name value unit" line for each. Each class gets a
/// process of its own, so that no figure gains from the code, or suffers from the memory, that another has left.
/// </summary>
internal static class Benchmarks
{
    private static IEnumerable<(MethodInfo Method, FigureAttribute Figure)> All =>
        from type in Assembly.GetExecutingAssembly().GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public)
        from figure in method.GetCustomAttributes<FigureAttribute>()
        select (method, figure);

    /// <param name="wanted">Parts of the names of the figures to measure; none means all but the long ones.</param>
    public static int Run(string[] wanted)
    {
        var classes = All
            .Where(entry => wanted.Length == 0 ? !entry.Figure.IsLong : wanted.Any(entry.Figure.Name.Contains))
            .OrderBy(entry => entry.Figure.Name, StringComparer.Ordinal)
            .GroupBy(entry => entry.Method.DeclaringType, entry => entry.Figure.Name)
            .ToList();

        if (classes.Count == 0)
        {
            Console.Error.WriteLine($"No figure is called like {string.Join(" or ", wanted)}. Without a name, all are shown.");
            return 1;
        }

        return classes.Max(names =>
        {
            using var process = DevProgram.Start(capturesOutput: false, ["figures", .. names]);
            process.WaitForExit();
            return process.ExitCode == 0 ? 0 : 1;
        });
    }

    /// <summary>Measures the figures of these very names in this process.</summary>
    public static int RunHere(string[] names)
    {
        foreach (var (method, figure) in names.Select(name => All.Single(entry => entry.Figure.Name == name)))
        {
            var value = Convert.ToDouble(method.Invoke(null, null), CultureInfo.InvariantCulture);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{figure.Name} {value:0.####} {figure.Unit}"));
        }

        return 0;
    }
}
