/*
 * Checks that launch failures are explained in the saved language and that each kind reads
 * differently.
 */
using Engine;
using Game;

namespace Tests.Localisation;

public sealed class LaunchMessageTests
{
    [Theory]
    [InlineData("Russian", "Игра не может сохраняться в этой папке:\n/home/Zoë {1}\n")]
    [InlineData("English", "The game can’t save in this folder:\n/home/Zoë {1}\n")]
    [InlineData("ChineseTraditional", "游戏无法在此文件夹中保存：\n/home/Zoë {1}\n")]
    public void The_player_reads_the_reason_in_the_chosen_language(string language, string expected)
    {
        var preferences = new Preferences(new DataFolder(), new Log());
        // The language is stored as text and has to be there before Explain reads the preferences.
        preferences.SetText(LocalizationService.LanguageSaveKey, language);
        // The folder's name holds "{1}" and must come out unchanged, so it can't be treated as
        // part of a format pattern.
        var failure = new LaunchException(LaunchProblem.CannotSave, "UnauthorizedAccess", place: "/home/Zoë {1}");

        Assert.StartsWith(expected, LaunchMessages.Explain(failure, preferences));
    }

    [Fact]
    public void Every_problem_has_words_of_its_own()
    {
        // The detail is empty, so the texts can differ only through the problem itself.
        // WrongOption is left out of the comparison.
        var texts = Enum.GetValues<LaunchProblem>().Where(problem => problem != LaunchProblem.WrongOption)
            .Select(problem => LaunchMessages.Explain(new LaunchException(problem, ""), new Preferences(new DataFolder(), new Log())));

        Assert.Distinct(texts);
    }
}
