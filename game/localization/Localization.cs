/*
 * Keeps the service after its first lookup, until Reset makes the next access ask the current
 * world's assets again.
 */
namespace Game;

/// <summary>The way to the running world's <see cref="LocalizationService"/>.</summary>
public static class Localization
{
    private static LocalizationService? instance;

    public static LocalizationService Instance => instance ??= GameStatics.World.Assets.Get<LocalizationService>(nameof(LocalizationService));

    /// <summary>
    /// Does not look the service up: before the first access there is nothing to forget.
    /// </summary>
    internal static void ForgetUnboundTexts() => instance?.ForgetUnboundTexts();

    internal static void Reset() => instance = null;
}
