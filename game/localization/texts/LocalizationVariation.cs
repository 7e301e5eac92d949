/*
 * Pairs a language with the text for it; GetCopy builds a new object, so setting properties on the
 * copy leaves this one as it was.
 */
namespace Game.Entity;

public sealed class LocalizationVariation
{
    public VantrelLanguages Language { get; set; } = VantrelLanguages.English;

    public string TextVariant { get; set; } = "";

    public LocalizationVariation GetCopy() => new() { Language = Language, TextVariant = TextVariant };
}
