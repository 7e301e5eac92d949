/*
 * The first argument decides: a name without a leading dash goes to the game window with the
 * remaining options, and anything else, even no argument, prints the list.
 */
namespace Dev;

/// <summary>Opens a scene of <c>dev/content/scenes</c> in the game's window, or lists those scenes.</summary>
internal static class Demos
{
    public static int Run(string[] arguments)
    {
        if (arguments is [var scene, .. var options] && !scene.StartsWith('-'))
            return GameWindow.Run("Last Yard demos", ["--scene", scene, .. options], basis: DevWorld.Options);

        Console.WriteLine("dev/demos NAME [options of ./play] opens one of these:");

        // The description is the file's first line without its leading slashes and spaces.
        foreach (var file in Directory.GetFiles(Path.Combine(DevWorld.ContentFolder, "scenes")).Order())
            Console.WriteLine($"  {Path.GetFileNameWithoutExtension(file),-16} {File.ReadLines(file).First().TrimStart('/', ' ')}");

        return 0;
    }
}
