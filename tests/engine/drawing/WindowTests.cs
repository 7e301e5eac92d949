/*
 * Runs the game's entry point with bad options or a failing start and reads what it leaves behind:
 * the exit code, the error output, the arguments of a dialog program and the log. Console.Error
 * and the environment variables belong to the whole process, so the fields save them before the
 * constructor and the tests change them, and Dispose puts them back. The dialog programs are small
 * shell scripts written by Install into a temporary folder, which then serves as the whole PATH.
 */
using System.Globalization;
using System.Runtime.Versioning;
using Engine;

namespace Tests.Drawing;

/// <summary>Whatever keeps the window from opening is told in one clear line, and to a player in a window.</summary>
public sealed class WindowTests : IDisposable
{
    private static readonly string[] Variables = ["PATH", "DISPLAY", "WAYLAND_DISPLAY", "VIRTUAL_SCREEN"];

    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory();
    /// <summary>
    /// Holds the values in the order of Variables, since Dispose pairs the two by position. Null
    /// means that the variable was not set.
    /// </summary>
    private readonly string?[] _environment = [.. Variables.Select(Environment.GetEnvironmentVariable)];
    /// <summary>
    /// Field initialisers run before the constructor body, so this is still the real error output.
    /// </summary>
    private readonly TextWriter _errors = Console.Error;
    private readonly StringWriter _said = new();

    public WindowTests() => Console.SetError(_said);

    [Theory]
    [InlineData("--fast", "--fast")]
    [InlineData("--size 12", "12")]
    [InlineData("--size", "--size")]
    [InlineData("--script FOLDER/none.txt", "none.txt")]
    [InlineData("--script FOLDER/script.txt", "script.txt:2")]
    [InlineData("--data FOLDER/script.txt", "script.txt")]
    public void The_program_ends_with_a_hint(string options, string expected)
    {
        // The second line holds an unknown command, which is why one case expects the hint to name
        // script.txt:2.
        File.WriteAllText(Path.Combine(_folder.FullName, "script.txt"), "wait 1\ndance 3\n");

        var exitCode = GameWindow.Run("Last Yard", options.Replace("FOLDER", _folder.FullName).Split(' '));

        Assert.Equal(1, exitCode);
        Assert.Contains(expected, _said.ToString());
        // The hint must fit on one line, whatever the cause.
        Assert.Single(_said.ToString().TrimEnd().Split('\n'));
    }

    [Theory]
    [InlineData("zenity", ":99", null, "", "C.UTF-8\n--error\n--no-markup\n--title\nLast Yard\n--text\nNo $(room) in \"FOLDER/not a folder\"\n")]
    [InlineData("kdialog", ":99", null, "", "C.UTF-8\n--title\nLast Yard\n--error\nNo $(room) in \"FOLDER/not a folder\"\n")]
    [InlineData("zenity", ":99", null, "--script FOLDER/script.txt", null)]
    [InlineData("zenity", ":99", "1", "", null)]
    [InlineData("zenity", "", null, "", null)]
    [SupportedOSPlatform("linux")]
    public void A_player_is_told_in_a_window_where_somebody_can_see_it(string program, string display, string? isVirtual, string options, string? expected)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Other systems have a call for it.");
        var folder = _folder.FullName;
        File.WriteAllText($"{folder}/script.txt", "quit");
        File.WriteAllText($"{folder}/not a folder", "");
        // In the kdialog case this zenity stays and fails, so the next program has to be tried. In
        // the other cases the following line overwrites it.
        Install("zenity", "exit 255");
        // Records the locale and then each argument on a line of its own. With PATH cut down this
        // still works, as printf is built into the usual shells.
        Install(program, $"printf '%s\\n' \"$LC_ALL\" \"$@\" > {folder}/shown");
        Environment.SetEnvironmentVariable("PATH", folder);
        Environment.SetEnvironmentVariable("DISPLAY", display);
        Environment.SetEnvironmentVariable("WAYLAND_DISPLAY", null);
        Environment.SetEnvironmentVariable("VIRTUAL_SCREEN", isVirtual);

        // An empty options string must add no argument, hence the removal of empty entries.
        string[] arguments = ["--data", $"{folder}/not a folder", .. options.Replace("FOLDER", folder).Split(' ', StringSplitOptions.RemoveEmptyEntries)];
        // The quotes and $(room) would be altered if the text went through a shell, so they show
        // that it arrives literally.
        GameWindow.Run("Last Yard", arguments, explain: static (failure, _) => $"No $(room) in \"{failure.Place}\"");

        // No file means that no dialog was started, as expected with a script, a virtual screen or
        // no display.
        Assert.Equal(expected?.Replace("FOLDER", folder), File.Exists($"{folder}/shown") ? File.ReadAllText($"{folder}/shown") : null);
    }

    [Fact]
    public void The_log_begins_with_the_same_kind_of_date_in_every_country()
    {
        var culture = CultureInfo.CurrentCulture;
        // The Thai culture counts years in the Buddhist calendar, 543 ahead: 2000 would become
        // 2543 and miss the pattern below.
        CultureInfo.CurrentCulture = new CultureInfo("th-TH");

        try
        {
            GameWindow.Run("Last Yard", ["--data", _folder.FullName], onCreated: static _ => throw new LaunchException(LaunchProblem.Crash, "Enough."));
        }
        finally
        {
            CultureInfo.CurrentCulture = culture;
        }

        Assert.Matches(", 20[0-9]{2}-[0-9]{2}-[0-9]{2} [0-9]{2}:[0-9]{2}, ", File.ReadLines($"{_folder.FullName}/Log.txt").First());
    }

    public void Dispose()
    {
        Console.SetError(_errors);

        foreach (var (name, value) in Variables.Zip(_environment))
            Environment.SetEnvironmentVariable(name, value);

        _folder.Delete(recursive: true);
    }

    [SupportedOSPlatform("linux")]
    private void Install(string program, string script)
    {
        var file = $"{_folder.FullName}/{program}";
        File.WriteAllText(file, $"#!/bin/sh\n{script}");
        // Without the execute permission the system would refuse to start the script.
        File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }
}
