/*
 * Compares what the raid's screens tell the player with what the shelter still needs: the start
 * card, the list on the HUD, the return screen and the button on the pad. InRaid prepares the
 * saved game and the wallet and then loads the depot, so each test chooses its starting state
 * through the shelter level and a callback. Texts reads a screen's labels in order, and NeedOf
 * takes the required amounts from the level data, so that expectations follow the asset.
 */
using Engine;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.Shelter;
using Game.UI;
using SaveLoadSystem;
using Tests.Core;
using static Tests.Raids.RaidTrip;

namespace Tests.Raids;

public sealed class RaidScreenTests
{
    [Fact]
    public void Goals_count_the_wallet_what_is_paid_and_on_the_return_screen_the_survivors()
    {
        using var run = InRaid(shelterLevel: 1, before: run =>
        {
            // 40 glass are already paid into the shelter and 30 are in the wallet, so each list
            // has to count 70.
            ShelterSaveHandler.AddResource(run.Resource("glass"), 40);
            run.Give("glass", 30);
        });

        var (glass, batteries, people) = (NeedOf(run, "glass"), NeedOf(run, "battery"), NeedOf(run, "people"));
        // The start card shows what is there against what is needed, while the HUD shows what is
        // missing. The first label of both is cut off.
        Assert.Equal([$"70/{glass}", $"0/{batteries}", $"0/{people}"], Texts<RaidStartCanvas>(run).Skip(1));
        Assert.Equal([$"{glass - 70}", $"{batteries}", $"{people}"], Texts<RaidTaskVisualizer>(run).Skip(1));
        Assert.Equal(("battery", batteries), run.Get<RaidController>().ShelterResource is { } box ? (box.Data.Name, box.Capacity) : default);

        run.OpenRescue();
        // The range cuts the first label and the last two. No line asks for people, since the
        // survivors at the flag count as brought home on this screen.
        Assert.Equal(["MISSION INCOMPLETE", $"70/{glass}", $"0/{batteries}"], Texts<RaidReturnCanvas>(run)[1..^2]);

        // The return screen holds the time, and refusing must release it, or the raid could not go
        // on.
        Assert.True(run.World.Time.IsHeld);
        run.Press<RaidReturnCanvas>("Refuse");
        Assert.False(run.World.Time.IsHeld);
        run.Give("glass", glass - 70);
        run.Give("battery", batteries);
        Assert.Equal([$"{people}"], Texts<RaidTaskVisualizer>(run).Skip(1));

        // Steps four units away from the rescue point first, so that the screen is opened by
        // coming back to it and not by still standing there.
        run.StandAt<ResqueController>(offset: new(-4, 0, 0));
        run.OpenRescue();
        Assert.Equal(["MISSION COMPLETE"], Texts<RaidReturnCanvas>(run)[1..^2]);

        run.Press<RaidReturnCanvas>("Confirm");
        Assert.Equal(2, run.Wallet("people"));
    }

    /// <summary>
    /// The survivors already in the wallet move the clothes on just as a shelter level does: level
    /// 0 with 2 people shows the same yellow as level 1 with none.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "friend")]
    [InlineData(0, 2, "friend_in_yellow")]
    [InlineData(1, 0, "friend_in_yellow")]
    [InlineData(2, 0, "friend_in_red")]
    public void Nobody_waits_at_the_flag_who_was_rescued_before(int shelterLevel, int people, string clothes)
    {
        using var run = InRaid(shelterLevel, before: run => run.Give("people", people));
        var waiting = run.Find<ResqueController>().Transform.Children.Single(child => child.Object.Name == "Waiting");
        Assert.All(waiting.Children, survivor => Assert.Equal(clothes, survivor.Object.Get<ModelRenderer>()!.Materials.Single().Name));
    }

    [Fact]
    public void Without_goals_there_is_no_box_and_the_HUD_leads_home()
    {
        // At level 2 the raid has nothing to fetch, so the box is missing and the start card does
        // not run.
        using var run = InRaid(shelterLevel: 2);
        Assert.Null(run.Find<ShelterResourcePickUpController>());
        Assert.False(run.Find<RaidStartCanvas>().IsRunning);

        run.Press<RaidTaskVisualizer>("Go home");
        run.Step();
        Assert.Contains("MISSION COMPLETE", Texts<RaidReturnCanvas>(run));

        run.Press<RaidReturnCanvas>("Confirm");
        run.Arrive(Home);
        // Going home from the HUD without goals pays no survivors, unlike confirming after a
        // rescue with goals.
        Assert.Equal((0, "first_level"), (run.Wallet("people"), run.Saved.Progress.CurrentScene));
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void Without_a_box_the_card_asks_for_what_is_missing_while_there_is_any_and_the_last_task_leads_to_the_survivors()
    {
        using var run = InRaid(shelterLevel: 1, before: run =>
        {
            run.World.Preferences.SetInt("DoctorRescueKey", 1);
            // The full need of batteries is in the wallet, which leaves no box, and the 40 glass
            // are a part of what is needed.
            run.Give("battery", NeedOf(run, "battery"));
            run.Give("glass", 40);
        });
        // Listening begins after the arrival, and the checks below read the last event heard, as
        // earlier ones may carry older amounts.
        var (needs, ways) = (GameRun.Hear<TaskEvents.OnResourceInf>(), GameRun.Hear<TaskEvents.WayPoint.OnStartLoop>());

        run.Give("glass", 10);
        run.Run(seconds: 1);
        Assert.IsType<GatherForShelterTask>(run.Get<TaskController>().CurrentTask);
        // 40 glass from before and 10 picked up now make 50, so the card asks for the need less
        // 50.
        Assert.Equal([("glass", NeedOf(run, "glass") - 50)], needs[^1].Resources.Select(need => (need.Data.Name, need.Capacity)));

        // The depot has no more of it, so nobody has to look for the rest.
        foreach (var source in Sources(run, "glass"))
            source.Destroy();

        run.Step();
        // One more glass changes the wallet once the sources are gone. The task then has to give
        // up gathering and lead to the survivors.
        run.Give("glass", 1);
        run.Until(() => run.Get<TaskController>().CurrentTask is CoomingSoonTask);
        run.Run(seconds: 3);
        Assert.Same(run.Find<ResqueController>().Transform, ways[^1].Target);

        Assert.Equal([$"{NeedOf(run, "people")}"], Texts<RaidTaskVisualizer>(run).Skip(1));
        run.OpenRescue();
        // The mission counts as complete although glass is short, because no more could be found.
        // The return screen still lists the 51 that were gathered.
        Assert.Equal(["MISSION COMPLETE", $"51/{NeedOf(run, "glass")}"], Texts<RaidReturnCanvas>(run)[1..^2]);
    }

    [Fact]
    public void After_a_restart_both_lists_leave_out_what_the_place_has_run_out_of()
    {
        using var run = InRaid(shelterLevel: 1, before: run =>
        {
            var place = run.Get<ISaveLoadSystem>().RaidData;
            // Saves lootables 1 to 16 as broken and pickups 1 to 7 as taken before the depot
            // loads. Glass then has no source left, so both lists must leave it out.
            Enumerable.Range(1, 16).ToList().ForEach(id => place.Lootables.SavedLootables.Add((uint)id, new((uint)id, health: 0)));
            Enumerable.Range(1, 7).ToList().ForEach(id => place.PickUp.IDs.Add((uint)id));
        });

        var (batteries, people) = (NeedOf(run, "battery"), NeedOf(run, "people"));
        Assert.Equal([$"0/{batteries}", $"0/{people}"], Texts<RaidStartCanvas>(run).Skip(1));
        Assert.Equal([$"{batteries}", $"{people}"], Texts<RaidTaskVisualizer>(run).Skip(1));
    }

    [Fact]
    public void The_button_on_the_pad_pictures_the_box_only_while_the_shelter_lacks_it()
    {
        using var run = AtHome();
        // Inactive objects are searched too, so the picture can be fetched before the character
        // reaches the pad.
        var picture = run.World.Objects.Find<RaidLoadingCanvas>(includeInactive: true)!.Object.Find("Offer/Portrait/Face")!.Get<Image>()!;
        run.StandAt<RaidLoaderController>();
        Assert.Equal(run.Resource("battery").Icon, picture.Sprite);

        run.Give("battery", 1);
        // Steps off the pad and onto it again, so that the button is shown anew with the battery
        // in the wallet.
        run.StandAt<RaidLoaderController>(offset: new(0, 0, -6));
        run.StandAt<RaidLoaderController>();
        Assert.Equal("helicopter", picture.Sprite!.Name);
    }

    private static List<SceneObject> Sources(GameRun run, string resource)
    {
        // Glass can come from things that are broken and from bundles that are picked up, so both
        // kinds are gathered for the caller to destroy.
        var (lootables, bundles) = (new List<LootableController>(), new List<ResourcePickUpController>());
        run.World.Objects.FindAll(lootables);
        run.World.Objects.FindAll(bundles);
        return
        [
            .. lootables.Where(lootable => lootable.GetData.GetResources().Contains(run.Resource(resource))).Select(lootable => lootable.Object),
            .. bundles.Where(bundle => bundle.GetResource == run.Resource(resource)).Select(bundle => bundle.Object),
        ];
    }

    private static GameRun InRaid(int shelterLevel, Action<GameRun>? before = null)
    {
        var run = GameRun.InBareYard();
        run.SkipAccident();
        run.Saved.Shelter.Level = shelterLevel;
        run.Saved.Progress.CurrentScene = "first_level";
        // The callback runs before the scene is loaded, so that the depot is set up from the
        // wallet, the shelter and the raid data it leaves.
        before?.Invoke(run);
        // The saved progress names the depot before the scene is loaded, as it would after a
        // regular departure.
        run.Get<GameProgressController>().SetCurrentScene(run.Get<SceneLoader>().GetSceneByName(Depot));
        run.World.Scenes.Load(Depot);
        run.Arrive(Depot);
        return run;
    }

    /// <summary>What the tower house takes.</summary>
    private static int NeedOf(GameRun run, string resource) => run.World.Assets.Get<ShelterLevelData>("tower_house").GetNeedResource(run.Resource(resource)).Capacity;

    private static string[] Texts<T>(GameRun run) where T : Component
    {
        var labels = new List<Label>();
        run.Find<T>().Object.GetAllInChildren(labels);
        // Empty labels are dropped, which keeps the positions steady for callers that cut off
        // titles and buttons by index.
        return [.. labels.Select(label => label.Text).Where(text => text.Length > 0)];
    }
}
