/*
 * Turns the command line into one record of settings. Parse matches an option at the front of the
 * arguments, calls itself for the rest, and then sets its own property on that result. The
 * innermost call, with nothing left, supplies the defaults written at the properties. Since the
 * outermost call writes last, the first of two equal options wins: --seed 1 --seed 2 gives 1. A
 * value that fails an arm's condition falls through to the last arm, which throws.
 */
using System.Globalization;

namespace Dev.Journeys;

/// <summary>What a journey was asked for on the command line.</summary>
public sealed record JourneyOptions
{
    /// <summary>
    /// Parse doesn't read this text, so a new option needs a line here, an arm in Parse and a
    /// property with its default.
    /// </summary>
    public const string Help =
        """
        Plays the game from a new save to its end, by the pointer alone.
          --seed N           of the game's chances and the player's choices
          --until TASK       stop once the task of this number is done
          --from DIR         begin with this data folder, which stays as it is
          --data DIR         play with this data folder, and go on with the game in it
          --saves DIR        keep a data folder as of each task, DIR/task-N, and of each wave, DIR/wave_N, for ./play --data
          --pictures DIR     draw each task, each wave at its height and each screen that opens; name texts that overflow
          --every SECONDS    with --pictures: film instead, one picture so often
          --scene Flight     begin in this scene
          --size 1280x720    of the screen
          --language de      the language of the computer
          --newcomer         know only what the screen has shown, and fail where a tap for help isn't answered
          --restarts         quit and start again at random moments
          --wander           stray from the tasks, press what there is, lose waves
          --skill Clumsy     react slowly in waves, and often wrongly; with Idle, only watch from afar until the wave is lost once
          --tell             print what the player is doing
        """;

    public int Seed { get; init; } = 1;

    /// <summary>
    /// The default is the highest number that an int can hold, so without --until no task number
    /// exceeds it.
    /// </summary>
    public int Until { get; init; } = int.MaxValue;

    /// <summary>
    /// Parse takes only a folder that exists and otherwise throws. It doesn't check the folders of
    /// Data, Saves and Pictures.
    /// </summary>
    public string? From { get; init; }

    public string? Data { get; init; }

    public string? Saves { get; init; }

    public string? Pictures { get; init; }

    /// <summary>Seconds between two pictures of a film.</summary>
    public float? Every { get; init; }

    public string? Scene { get; init; }

    public (int Width, int Height) Size { get; init; } = (1280, 720);

    public CultureInfo Language { get; init; } = CultureInfo.GetCultureInfo("en");

    /// <summary>The player doesn't know the map by heart.</summary>
    public bool IsNewcomer { get; init; }

    public bool Restarts { get; init; }

    public bool Wanders { get; init; }

    /// <summary>
    /// Without --skill this is the member of the enum whose value is 0, as no default is set here.
    /// </summary>
    public Skill Skill { get; init; }

    public bool Tells { get; init; }

    /// <exception cref="FormatException">An option is unknown, or its value is missing or wrong.</exception>
    public static JourneyOptions Parse(ReadOnlySpan<string> arguments) => arguments switch
    {
        [] => new JourneyOptions(),
        ["--seed", var seed, .. var rest] => Parse(rest) with { Seed = Number(seed) },
        ["--until", var task, .. var rest] => Parse(rest) with { Until = Number(task) },
        ["--from", var folder, .. var rest] when Directory.Exists(folder) => Parse(rest) with { From = folder },
        ["--data", var folder, .. var rest] => Parse(rest) with { Data = folder },
        ["--saves", var folder, .. var rest] => Parse(rest) with { Saves = folder },
        ["--pictures", var folder, .. var rest] => Parse(rest) with { Pictures = folder },
        ["--every", var seconds, .. var rest] => Parse(rest) with { Every = float.Parse(seconds, CultureInfo.InvariantCulture) },
        ["--scene", var scene, .. var rest] => Parse(rest) with { Scene = scene },
        ["--size", var size, .. var rest] when size.Split('x') is [var width, var height] => Parse(rest) with { Size = (Number(width), Number(height)) },
        ["--language", var code, .. var rest] when IsLanguage(code) => Parse(rest) with { Language = CultureInfo.GetCultureInfo(code) },
        ["--newcomer", .. var rest] => Parse(rest) with { IsNewcomer = true },
        ["--restarts", .. var rest] => Parse(rest) with { Restarts = true },
        ["--wander", .. var rest] => Parse(rest) with { Wanders = true },
        ["--skill", var skill, .. var rest] when Enum.TryParse<Skill>(skill, out var value) => Parse(rest) with { Skill = value },
        ["--tell", .. var rest] => Parse(rest) with { Tells = true },
        _ => throw new FormatException($"{arguments[0]} is no option, or its value is missing or wrong."),
    };

    /// <summary>
    /// Takes plain digits only: 42 passes, while -1, +5, 1,000 or a number with spaces round it
    /// throws a FormatException.
    /// </summary>
    private static int Number(string text) => int.Parse(text, NumberStyles.None, CultureInfo.InvariantCulture);

    /// <summary>
    /// Looks the code up in the list of cultures, because GetCultureInfo can also accept
    /// well-formed codes that belong to no known language. Case counts: de passes, DE doesn't.
    /// </summary>
    private static bool IsLanguage(string code) => CultureInfo.GetCultures(CultureTypes.AllCultures).Any(culture => culture.Name == code);
}
