/*
 * Turns the command line into one object that the rest of the program can only read, since the
 * setters are private. Parse walks the arguments once, from left to right, and fills a fresh
 * object. Options that take a value fetch it through a local function that moves the same index
 * on. Whatever can't be understood ends the parsing with a LaunchException of the kind
 * WrongOption, so a caller gets complete options or none. An option that wasn't given stays null
 * or false.
 */
using System.Globalization;

namespace Engine;

/// <summary>What the player, a developer or a script asked for on the command line.</summary>
internal sealed record LaunchOptions
{
    /// <summary>
    /// The steps listed under --script have to match those that WindowScript.Read accepts, because
    /// its error message sends the reader here.
    /// </summary>
    public const string Help =
        """
          --scene NAME       begin in this scene
          --data DIR         keep saved games here
          --debug            show the debug menu
          --size 1280x720    size of the window, instead of one that suits the screen
          --sound FILE.wav   write down what would be heard, instead of playing it
          --script FILE      play by a script, for tests and pictures:
                             wait SECONDS, press X Y, drag X Y SECONDS, release, click X Y,
                             picture FILE.png, minimise, restore, quit.
                             From - they come as you type them, and the game waits for you
        """;

    /// <summary>In place of a file's name.</summary>
    public const string StandardInput = "-";

    public string? Scene { get; private set; }

    public string? DataFolder { get; private set; }

    /// <summary>Of the window, in pixels.</summary>
    public (int Width, int Height)? Size { get; private set; }

    public string? SoundFile { get; private set; }

    public string? Script { get; private set; }

    public bool IsDebug { get; private set; }

    public bool WantsHelp { get; private set; }

    /// <exception cref="LaunchException">An option is unknown or lacks its value.</exception>
    public static LaunchOptions Parse(string[] arguments)
    {
        var options = new LaunchOptions();

        // When an option comes twice, the later one wins. --help doesn't end the loop, so a wrong
        // option after it still throws.
        for (var i = 0; i < arguments.Length; i++)
        {
            switch (arguments[i])
            {
                case "--scene":
                    options.Scene = Value();
                    break;
                case "--data":
                    options.DataFolder = Value();
                    break;
                case "--debug":
                    options.IsDebug = true;
                    break;
                case "--size":
                    options.SetSize(Value());
                    break;
                case "--sound":
                    options.SoundFile = Value();
                    break;
                case "--script":
                    options.Script = Value();
                    break;
                case "--help" or "-h":
                    options.WantsHelp = true;
                    break;
                default:
                    throw new LaunchException(LaunchProblem.WrongOption, $"Nobody knows the option {arguments[i]}. Try --help.");
            }

            // Moving i on here keeps the loop from taking the value for an option. After that
            // step, i - 1 is the option itself, which the message names. A missing or empty value
            // is refused, but a lone "-" passes, as StandardInput needs.
            string Value() => ++i < arguments.Length && arguments[i].Length > 0 ? arguments[i]
                : throw new LaunchException(LaunchProblem.WrongOption, $"{arguments[i - 1]} needs a value after it. Try --help.");
        }

        return options;
    }

    private void SetSize(string text)
    {
        // "1280x720" gives two parts; "1280" gives one and "1x2x3" three, and both are refused.
        var parts = text.Split('x');

        if (parts.Length != 2 || !TryParse(parts[0], out var width) || !TryParse(parts[1], out var height))
            throw new LaunchException(LaunchProblem.WrongOption, $"\"{text}\" is no window size. Write it like 1280x720, with 180 to 7680 pixels a side.");

        Size = (width, height);
    }

    /// <summary>
    /// NumberStyles.None allows digits only, so "+720" and " 720" fail whatever the player's
    /// locale. Both limits are included: 180 passes, 179 doesn't. SetSize's message repeats them
    /// and has to change with them.
    /// </summary>
    private static bool TryParse(string text, out int value) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out value) && value is >= 180 and <= 7680;
}
