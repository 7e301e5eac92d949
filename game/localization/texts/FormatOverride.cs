namespace Game.Entity;

/// <summary>A format for a language that orders its words differently.</summary>
[Authored]
public sealed class FormatOverride
{
    public VantrelLanguages Languages { get; init; }

    public string Format { get; init; } = "";

    internal static string Choose(List<FormatOverride> overrides, string otherwise) =>
        overrides.Find(static entry => entry.Languages == Localization.Instance.CurrentLanguage)?.Format ?? otherwise;
}
