/*
 * Plays the start of the whole game: the intro, the first level, and the return of a player with
 * saved progress. Tests of a return use one DataFolder for two runs, where the first is disposed
 * at the end of its block and leaves its save for the second. Until steps a run on to a condition,
 * and Hear collects events from the moment it is called. Further tests follow SceneLoader through
 * delayed, added and interrupted scenes and compare the order of its events.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Core;
using Game.Entity;
using Game.Events;
using SaveLoadSystem;

namespace Tests.Core;

public sealed class StartTests
{
    [Fact]
    public void A_new_player_sees_the_intro_and_then_the_first_level_opens()
    {
        using var run = new GameRun();
        run.Until(() => run.Scene == "Intro");
        run.Until(() => run.Scene == "FirstLevel");
        var starts = GameRun.Hear<LevelEvents.OnLevelStart>();

        // One step into the level the checkpoint is already set to where the character stands,
        // though the intro still covers the game and the level has not started.
        run.Step();
        Assert.Equal(run.Get<CharacterController>().GetPosition(), GeneralSaveHandler.GetCheckPoint());
        Assert.False(run.Get<UISMController>().IsInGame);
        Assert.Empty(starts);

        run.Until(() => starts.Count > 0);
        Assert.True(run.Get<UISMController>().IsInGame);
        Assert.True(TaskSaveHandler.IsInitialized);
        Assert.Contains(run.Events, line => line.StartsWith("game_start"));
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void Who_has_played_before_goes_on_where_he_was()
    {
        var files = new DataFolder();
        var checkpoint = new Vector3(3, 0, 5);

        // The block ends the first run before the second opens the same files, as if the player
        // had quit.
        using (var first = GameRun.InFirstLevel(files))
        {
            first.Get<GameProgressController>().SetCurrentScene(first.Get<SceneLoader>().GetSceneByName("FirstLevel"));
            GeneralSaveHandler.SaveCheckPoint(checkpoint);
        }

        using var second = new GameRun(files);
        // The scene name is empty or "Boot" while the game starts, so this stops at the first
        // scene that the save has chosen.
        second.Until(() => second.Scene is not ("" or "Boot"));
        Assert.Equal("FirstLevel", second.Scene);

        second.Step();
        Assert.True(second.Get<UISMController>().IsInGame);
        Assert.Equal(checkpoint, second.Get<CharacterController>().GetPosition());
    }

    [Fact]
    public void Who_was_in_a_scene_that_no_longer_exists_begins_with_the_intro()
    {
        var files = new DataFolder();

        using (var first = GameRun.InFirstLevel(files))
        {
            (first.Saved.Progress.CurrentScene, first.Saved.Progress.LastScene) = ("attic", "attic");
            // The invalid name went straight into the data, past the controller, so it has to be
            // saved by hand.
            first.Get<ISaveLoadSystem>().Save();
        }

        using var second = new GameRun(files);
        second.Until(() => second.Scene is not ("" or "Boot"));

        Assert.Equal(("Intro", "Intro"), (second.Scene, second.Get<GameProgressController>().GetLastScene().SceneName));
    }

    [Fact]
    public void Who_left_in_the_first_lesson_begins_anew_but_keeps_what_he_has_bought()
    {
        var files = new DataFolder();

        using (var first = GameRun.InFirstLevel(files))
        {
            // This lesson is what makes the next start drop the progress. The purchase, the sound
            // setting, the coins and the territory are there to show what stays and what goes.
            TutorialSaveHandler.SetTutorial(new TutorialData(TutorialType.Welcome));
            PurchasesSaveHandler.PurchaseGunDamage();
            SettingsSaveHandler.SaveSoundToggle(false);
            first.Get<GameResourcesController>().Coins = 70;
            TerritorySaveHandler.Save(1, 2);
        }

        using var second = new GameRun(files);
        second.Until(() => second.Scene is not ("" or "Boot"));
        // The 70 saved coins must be gone: 0 + 5 gives 5, while kept coins would give 75. Reading
        // the sum from the save also shows that the controller writes to the new data.
        second.Get<GameResourcesController>().Coins += 5;

        Assert.Equal("FirstLevel", second.Scene);
        Assert.Equal((5, 0), (second.Saved.Resources.Coins, TerritorySaveHandler.TerritoryIndex));
        Assert.True(PurchasesSaveHandler.IsGunDamage);
        Assert.False(SettingsSaveHandler.IsSound);
    }

    /// <summary>
    /// A saved name that matches no language falls back to English.
    /// </summary>
    [Theory]
    [InlineData("Japanese", VantrelLanguages.Japanese)]
    [InlineData("Gibberish", VantrelLanguages.English)]
    public void The_game_remembers_the_chosen_language(string saved, VantrelLanguages language)
    {
        using var run = new GameRun();
        // Set before the run goes on, so that the start finds it.
        run.World.Preferences.SetText("language_key", saved);
        run.Until(() => run.Scene is not ("" or "Boot"));
        Assert.Equal(language, Localization.Instance.CurrentLanguage);
    }

    [Fact]
    public void A_scene_that_loads_behind_the_present_one_says_when_it_may_come_and_when_it_is_there()
    {
        using var run = GameRun.InFirstLevel();
        var loader = run.Get<SceneLoader>();
        var events = new List<string>();
        loader.OnSceneStartLoading += (scene, isAllowed) => events.Add($"{scene} begins, {(isAllowed ? "free" : "held back")}");
        loader.OnSceneActivated += scene => events.Add($"{scene} may come");
        loader.OnSceneLoaded += scene => events.Add($"{scene} is there");

        var load = loader.LoadSceneAsync(loader.GetSceneByName("Intro"), allowSceneActivation: false);
        // A second is ample for loading, so only the missing permission can hold the scene back.
        run.Run(seconds: 1);
        Assert.Equal(("FirstLevel", false), (run.Scene, load.IsDone));

        load.AllowSceneActivation = true;
        // Giving permission twice must announce the scene once, as the list below shows.
        load.AllowSceneActivation = true;
        run.Step();
        Assert.Equal(["Intro begins, held back", "Intro may come", "Intro is there"], events);
        Assert.Equal(run.Scene, load.LoadedScene!.Name);
    }

    [Fact]
    public void A_scene_that_was_added_says_when_it_goes_and_when_it_is_gone()
    {
        using var run = GameRun.InBareYard();
        var loader = run.Get<SceneLoader>();
        // ID and scene name differ, and the events print the scene name.
        var added = new SceneData { ID = "added", SceneName = "effects" };
        var events = new List<string>();
        loader.OnSceneStartUnloading += scene => events.Add($"{scene} goes");
        loader.OnSceneUnloaded += scene => events.Add($"{scene} is gone");
        loader.LoadScene(added, isAdditive: true);
        run.Step();

        var unload = loader.UnloadSceneAsync(added, () => events.Add("answered"));
        // Unloading takes until the next step. The callback is then answered before
        // OnSceneUnloaded is raised.
        Assert.False(unload.IsDone);
        run.Step();

        Assert.Equal(["effects goes", "answered", "effects is gone"], events);
        Assert.Equal(("bare_yard", true), (run.Scene, unload.IsDone));
    }

    [Fact]
    public void A_level_that_is_left_during_its_intro_does_not_start_later()
    {
        using var run = new GameRun();
        run.Until(() => run.Scene == "FirstLevel");
        run.Step();
        // Loads the level over itself while its intro is still running. The listener is added
        // afterwards, so any start it hears would come from the fade-out raised by hand below.
        run.Get<SceneLoader>().LoadScene(run.Get<SceneLoader>().GetSceneByName("FirstLevel"));
        run.Run(seconds: 0.1f);
        var starts = GameRun.Hear<LevelEvents.OnLevelStart>();

        GameRun.Raise(new LevelEvents.OnIntroFadeOut());

        Assert.Empty(starts);
        Assert.Empty(run.Errors);
    }
}
