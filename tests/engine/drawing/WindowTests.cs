using Engine;

namespace Tests.Drawing;

/// <summary>Whatever keeps the window from opening is told in one clear line.</summary>
public sealed class WindowTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory();

    [Theory]
    [InlineData("--fast", "--fast")]
    [InlineData("--size 12", "12")]
    [InlineData("--size", "--size")]
    [InlineData("--script FOLDER/none.txt", "none.txt")]
    [InlineData("--script FOLDER/script.txt", "script.txt:2")]
    [InlineData("--data FOLDER/script.txt", "script.txt")]
    public void The_program_ends_with_a_hint(string options, string expected)
    {
        File.WriteAllText(Path.Combine(_folder.FullName, "script.txt"), "wait 1\ndance 3\n");
        var (errors, said) = (Console.Error, new StringWriter());
        Console.SetError(said);

        try
        {
            var exitCode = GameWindow.Run("Last Yard", options.Replace("FOLDER", _folder.FullName).Split(' '));

            Assert.Equal(1, exitCode);
            Assert.Contains(expected, said.ToString());
            Assert.Single(said.ToString().TrimEnd().Split('\n'));
        }
        finally
        {
            Console.SetError(errors);
        }
    }

    public void Dispose() => _folder.Delete(recursive: true);
}
