using System.Globalization;

namespace Game.Entity;

/// <summary>The texts of damage numbers, each written once: a gun makes the same ones ten times a second.</summary>
internal static class AmountTexts
{
    private static readonly string?[] _losses = new string?[1000];
    private static readonly string?[] _gains = new string?[1000];

    public static string Loss(int amount) => Find(_losses, "-", amount);

    public static string Gain(int amount) => Find(_gains, "+", amount);

    private static string Find(string?[] known, string sign, int amount) =>
        (uint)amount < known.Length ? known[amount] ??= Write(sign, amount) : Write(sign, amount);

    private static string Write(string sign, int amount) => string.Create(CultureInfo.InvariantCulture, $"{sign}{amount}");
}
