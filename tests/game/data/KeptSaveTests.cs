using System.Numerics;
using System.Text.Json;
using System.Text.Json.Nodes;
using Brimvale.Perfomance;
using Engine;
using Game;
using Game.Core;
using Game.Entity;
using Game.Events;
using Game.NPCs;
using Tests.Core;
using Path = System.IO.Path;

namespace Tests.Data;

/// <summary>
/// Players' saves hold the names of classes and fields, private ones too. The folders in saves/ were written by the game that
/// players have, and Save.json tells what is in each Save.dat; every_value has something in each field. They are never written
/// anew: if a test here fails, a player would lose what it names. Give the record its old name back.
/// </summary>
public sealed class KeptSaveTests
{
    private static readonly string Folder = Path.GetFullPath("../tests/game/data/saves", new WorldOptions().ContentFolder);

    public static TheoryData<string> Names => [.. Directory.GetDirectories(Folder).Select(folder => Path.GetFileName(folder)!)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_value_of_an_old_save_comes_back(string name)
    {
        using var game = new SavedGame(Load(name));

        Assert.Empty(game.Errors);
        AssertHolds(Read(name, "Save.json"), Json.Members.Write(game.Store.Data));
        AssertHolds(Read(name, "RaidsSave.dat"), Json.Members.Write(game.Store.RaidData));
    }

    [Fact]
    public void What_old_preferences_say_still_holds_in_the_level()
    {
        using var run = new GameRun(Load("late"));
        run.Until(() => run.Scene == "FirstLevel" && run.Get<UISMController>().IsInGame);
        run.Run(seconds: 1);

        var (isHelicopterLanded, guards) = (false, new List<ZombieController>());
        GameRun.Raise(new TaskEvents.Progression.OnHelicopterLandCheck(answer => isHelicopterLanded = answer));
        run.World.Objects.Current.Roots.Single(root => root.Name == "Guards").GetAllInChildren(guards);

        Assert.Equal([(1, 3), (2, 2), (3, 2)], run.Get<NPCSceneManager>().SaveHandler.GetAllSavedNPCs.Select(companion => (companion.ID, companion.UpgradeLevel)));
        Assert.All(guards, guard => Assert.Equal("Endless group", guard.Transform.Parent!.Parent!.Object.Name));
        Assert.Equal(("thunderstorm", new Vector3(3, 0, -36)), (run.Get<WeatherController>().CurrentWeather!.Name, run.Find<VaccineController>().Transform.Position));
        Assert.Equal((false, Quality.High), (run.Find<AdaptivePerformanceController>().IsAutoQuality, (Quality)run.Find<AdaptivePerformanceController>().SettingsData.QualitySettings));
        Assert.Equal((true, true, true), (isHelicopterLanded, run.Find<SohaWardrobeController>().IsRunning, RatePopupController.IsRatePopupShown));
        Assert.Equal("cf12cc04-e146-42da-ab37-d4b0d66b21fd", VantrelManager.Identity.deviceId);
        Assert.InRange(VantrelManager.PlayTime, 3350, 3360);
        Assert.Equal((VantrelLanguages.French, true, true), (Localization.Instance.CurrentLanguage, Vantrel.noAds, GdprManager.gdprConsent));

        // He had bought gems, and closed the game before they came.
        Assert.True(CharacterSaveHandler.GemsCount > (int)JsonNode.Parse(Read("late", "Save.json"))!["General"]!["Gems"]!);
    }

    private static DataFolder Load(string name)
    {
        var files = new DataFolder();

        foreach (var file in new[] { "Save.dat", "RaidsSave.dat", "Preferences.json" }.Where(file => File.Exists(Path.Combine(Folder, name, file))))
            files.Write(file, File.ReadAllBytes(Path.Combine(Folder, name, file)));

        return files;
    }

    private static string Read(string name, string file) => File.ReadAllText(Path.Combine(Folder, name, file));

    /// <summary>Newer records may have more values than the old text.</summary>
    private static void AssertHolds(string old, string present)
    {
        var values = List(JsonNode.Parse(present)!).ToDictionary();
        Assert.All(List(JsonNode.Parse(old)!), value => Assert.Equal(value.Value, values.GetValueOrDefault(value.Key)));
    }

    /// <summary>All numbers and texts under their paths. Times are compared as such, wherever the computer stands.</summary>
    private static IEnumerable<KeyValuePair<string, string>> List(JsonNode node) => node switch
    {
        JsonObject record => record.SelectMany(member => List(member.Value!)),
        JsonArray list => list.SelectMany(entry => List(entry!)),
        _ => [KeyValuePair.Create(node.GetPath(), node.GetValueKind() == JsonValueKind.String && DateTimeOffset.TryParse($"{node}", out var time) ? $"{time.UtcDateTime:O}" : $"{node}")],
    };
}
