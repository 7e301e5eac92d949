using System.Collections;
using System.Reflection;
using System.Text.RegularExpressions;
using Game.UI;

namespace Dev.Texts;

/// <summary>Looks through all content for what a player would see wrong in some language. Each finding is one line.</summary>
public sealed partial class TextAudit
{
    /// <summary>The game's name is the same in all languages.</summary>
    private const string Title = "LAST YARD";

    /// <summary>Fills every placeholder when a text is tried in its label.</summary>
    private const string SampleValue = "88";

    /// <summary>The plain texts of data assets, which are shown where the localised one is left out.</summary>
    private static readonly string[] PlainTexts = ["description", "content", "headline"];

    private readonly World _world;
    private readonly List<Component> _components;

    public TextAudit(World world)
    {
        _world = world;

        // The debug menu is for developers.
        _components = [.. world.Content.LoadAll().Everywhere<Component>().Where(component => !IsForDevelopers(component))];
    }

    private static LocalizationService Service => Localization.Instance;

    private static IReadOnlyList<LocalizationObject> Texts => Service.Settings.LocalizationObjectsList;

    public IEnumerable<string> Mistakes() =>
        LabelsWithoutKey().Concat(DataWithoutKey()).Concat(WrongPlaceholders()).Concat(MissingFonts()).Concat(MissingGlyphs()).Concat(Overflows()).Distinct();

    public IEnumerable<string> Untranslated() =>
        from language in LocalizationSettings.Languages
        let missing = Texts.Where(text => text.Find(language) is null).ToList()
        where missing.Count > 0
        select $"{language} lacks {missing.Count} texts, such as {missing[0].Key}. See dev/texts missing {LocalizationSettings.GetLanguageVariant(language)}.";

    /// <summary>
    /// The labels of a running game that overflow in some language, with the values that they show now. It finds those
    /// that code fills, which content alone can't tell.
    /// </summary>
    public static List<string> OverflowsOnScreen(World world)
    {
        var (chosen, found) = (Service.CurrentLanguage, new List<string>());

        foreach (var language in LocalizationSettings.Languages.Append(chosen))
        {
            Service.SetLanguages(language);
            found.AddRange(OverflowsNow(world));
        }

        return [.. found.Distinct()];
    }

    /// <summary>The labels that overflow in the current language, with the values that they show now.</summary>
    public static IEnumerable<string> OverflowsNow(World world)
    {
        var labels = new List<Label>();
        world.Objects.FindAll(labels);
        world.Ui.Rebuild();
        return labels.Where(label => label.Overflows && !IsForDevelopers(label)).Select(Overflow);
    }

    private static bool IsForDevelopers(Component component) => component.Object.GetInParents<CheatCanvasController>(includeInactive: true) is not null;

    private static string Overflow(Label label) => $"{label.Object.Path}: \"{label.Text}\" overflows {label.Rect.Width:0} x {label.Rect.Height:0}.";

    private IEnumerable<string> LabelsWithoutKey() => _components.OfType<Label>()
        .Where(label => label.Text != Title && Word().IsMatch(Tag().Replace(label.Text, "")))
        .Select(label => $"{label.Object.Path}: \"{label.Text}\" has no key. Leave the label's text out.");

    private IEnumerable<string> DataWithoutKey() =>
        from asset in _world.Assets.All<Asset>()
        from part in PartsOf(asset, [])
        let fields = FieldsOf(part).ToList()
        where fields.Any(field => field.Type.IsAssignableTo(typeof(LocalizationTextSetter)))
        where !fields.Any(field => field.Value as LocalizationTextSetter)
        from field in fields
        where field.Value is string { Length: > 0 } && PlainTexts.Contains(field.Name)
        select $"{asset}: \"{field.Value}\" has no key.";

    private static IEnumerable<string> WrongPlaceholders() =>
        from text in Texts
        from variant in text.Variants.Append(text.DefaultVariant)
        where !Placeholders.Match(variant.TextVariant, text.DefaultVariant.TextVariant)
        select $"{text.Key}: \"{variant.TextVariant}\" ({variant.Language}) has wrong placeholders.";

    private static IEnumerable<string> MissingFonts() =>
        from set in Service.Settings.FontSettings.FontSettingsVariants.Prepend(Service.Settings.FontSettings.DefaultFontSettings)
        from preset in set.Presets
        where !preset.FontData.HasMaterial
        select $"{set.Languages}_{preset.FontTag} {(preset.FontData.IsLoaded ? "MATERIAL" : "FONT")}==NULL";

    private static IEnumerable<string> MissingGlyphs() =>
        from language in LocalizationSettings.Languages
        let font = Service.Settings.GetFontVariant(language, FontSettings.DEFAULT)?.GetFont()
        let words = string.Concat(Texts.Select(text => text.Find(language)?.TextVariant)) + Service.GetLanguageSettings(language)?.LanguageInfo.LanguageName
        let missing = string.Concat((font?.Missing(words) ?? words).Distinct())
        where missing.Length > 0
        select $"The font of {language} lacks \"{missing}\". Run art/fonts/make.sh.";

    private List<string> Overflows()
    {
        foreach (var canvas in _components.OfType<Canvas>().Where(canvas => canvas.Space == CanvasSpace.Screen && canvas.Transform.Parent is not UiRect))
            canvas.Rect.Size = _world.Screen.Size;

        var found = new List<string>();

        foreach (var (label, text, format) in _components.SelectMany(Shown).Where(shown => HasOwnSize(shown.Label)))
        {
            var authored = label.Text;

            foreach (var variant in text.Variants.Append(text.DefaultVariant))
            {
                var words = Placeholder().Replace(format.Replace("{0}", variant.TextVariant), SampleValue);
                new LocalizationSetData(words, Service.GetFont(variant.Language, label.FontOrDefault, label.Material)).Setup(label);

                if (label.Overflows)
                    found.Add(Overflow(label));
            }

            label.Text = authored;
        }

        // A template's label is found again in each of its copies.
        return [.. found.DistinctBy(finding => finding[finding.IndexOf(':')..])];
    }

    /// <summary>The texts that a component shows in a label: its fixed one, or those of its setters if it has a single label.</summary>
    private static IEnumerable<(Label Label, LocalizationObject Text, string Format)> Shown(Component component)
    {
        if (component is LocalizationSelfInitializer fixedText)
            return [(fixedText.Label, Service.Settings.Find(fixedText.Key)!, "{0}")];

        var fields = FieldsOf(component).ToList();
        return fields.FindAll(field => field.Type == typeof(Label)) is [{ Value: Label label }]
            ? fields.Select(field => field.Value).OfType<LocalizationTextSetter>().Where(setter => setter).Select(setter => (label, setter.LocalizationObject!, FormatOf(setter)))
            : [];
    }

    private static string FormatOf(LocalizationTextSetter setter) =>
        setter.Format.Length > 0 ? setter.Format : setter is LocalizationTextFormatObjects or SimpleFormatSet ? "{0} {1}" : "{0}";

    /// <summary>Not so in a template that fills its later parent, or below a layout that sets sizes while the game runs.</summary>
    private static bool HasOwnSize(Label label)
    {
        for (var rect = label.Rect; rect is not null; rect = rect.Parent as UiRect)
        {
            if (rect.Object.Get<LayoutBox>() is { FitsWidth: true } or { FitsHeight: true }
                || rect.Parent?.Object.Get<LayoutBox>() is GridLayout or LineLayout { Stretches: true } or LineLayout { SharesRoom: true })
                return false;

            if (rect.AnchorMin == rect.AnchorMax)
                return true;
        }

        return false;
    }

    /// <summary>An asset and the plain objects in it.</summary>
    private static IEnumerable<object> PartsOf(object part, HashSet<object> seen) => !seen.Add(part) ? [] : FieldsOf(part)
        .SelectMany(field => field.Value is IEnumerable items and not string ? items.Cast<object?>() : [field.Value])
        .Where(value => value is not (null or Asset or Component or Enum) && value.GetType().Assembly == typeof(GameStatics).Assembly)
        .SelectMany(value => PartsOf(value!, seen))
        .Prepend(part);

    private static IEnumerable<(string Name, Type Type, object? Value)> FieldsOf(object owner)
    {
        for (var type = owner.GetType(); type is not null; type = type.BaseType)
        {
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                yield return (field.Name.Split('>')[0].TrimStart('<', '_').ToLowerInvariant(), field.FieldType, field.GetValue(owner));
        }
    }

    [GeneratedRegex(@"\p{L}{2}")]
    private static partial Regex Word();

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();

    [GeneratedRegex(@"\{[0-9][^}]*\}")]
    private static partial Regex Placeholder();
}
