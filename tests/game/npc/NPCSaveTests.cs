/*
 * Checks how the companions' progress is stored and how companions start from what is stored. Two
 * tests drive NPCSaveHandler directly on a bare TestWorld, while the others open a camp and
 * compare Rowan and his neighbours with what was put in. Stored texts go into the preferences
 * through the callback of Camp.Open, before the companions read them. Remote values go through the
 * static VantrelManager.remoteConfig, which is replaced by a changed copy, so the moment of the
 * change decides whether a companion still sees it.
 */
using System.Numerics;
using Game;
using Game.Data;
using Game.Events;
using Game.NPCs;
using Tests.Core;

namespace Tests.People;

public sealed class NPCSaveTests
{
    private const int RemoteHealth = 501;

    [Fact]
    public void Every_change_is_stored_at_once_in_the_known_format()
    {
        // The first two calls concern id 2 before he has a record. Neither may create one, so the
        // key must still be missing afterwards.
        using var test = new TestWorld();
        var saves = new NPCSaveHandler(test.World);
        saves.SaveUpgradeUpdate(2, 90);
        Assert.False(saves.SaveAsUpgradeCompleted(2, out _));
        Assert.False(test.World.Preferences.Has(Camp.SaveKey));

        (Action Change, string Stored)[] steps =
        [
            (() => saves.SaveAsRescued(2), Camp.Stored(2, 0, 0, 1)),
            (() => saves.SaveRecoveryUpdate(2, 41), Camp.Stored(2, 1, 41, 1)),
            (() => saves.SaveAsRescued(2), Camp.Stored(2, 1, 41, 1)),
            (() => saves.OverrideAllNPCs(2), Camp.Stored(2, 0, 0, 1)),
            (() => saves.SaveUpgradeUpdate(2, 90), Camp.Stored(2, 2, 90, 1)),
            (() => saves.SaveAsUpgraded(2), Camp.Stored(2, 3, 0, 1)),
            (() => saves.SaveAsUpgradeCompleted(2, out _), Camp.Stored(2, 0, 0, 2)),
        ];

        // The steps build on each other and can't be reordered. The second rescue must leave the
        // recovery with its 41 seconds alone, the override clears state and timer but keeps the
        // level, and completing the training raises the level from 1 to 2.
        foreach (var (change, stored) in steps)
        {
            change();
            // A new Preferences over the same data reads what has really been written, so a change
            // held back in the handler's own preferences would fail here.
            Assert.Equal(stored, Camp.WithoutMoments(new Engine.Preferences(test.World.Data, test.World.Log).GetText(Camp.SaveKey)));
        }
    }

    [Theory]
    [InlineData("{\"_savedNPC\":[{\"_id\"")]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{\"_savedNPC\":null}")]
    [InlineData("{\"_savedNPC\":[null]}")]
    public void Unreadable_records_count_as_none_and_are_logged(string text)
    {
        using var test = new TestWorld();
        test.World.Preferences.SetText(Camp.SaveKey, text);
        var saves = new NPCSaveHandler(test.World);

        saves.InitializeSaveData();
        saves.SaveAsRescued(1);

        // The bad record is dropped and the new one for id 1 stands alone. Saving after the bad
        // start adds no second log entry.
        Assert.Equal(1, Assert.Single(saves.GetAllSavedNPCs).ID);
        Assert.Contains(Camp.SaveKey, Assert.Single(test.Logged).Text);
    }

    [Fact]
    public void People_start_as_authored_when_stored_and_remote_texts_are_unreadable()
    {
        using var camp = Camp.Open(world =>
        {
            world.Preferences.SetText(Camp.SaveKey, "{{");
            world.Preferences.SetText("VaccinePosition", "north");
            world.Preferences.SetText("VaccineRotation", """{"x":"NaN","y":0,"z":0}""");
        });
        // Taken before the broken remote text is applied, so the comparison below shows that
        // applying it changed nothing.
        var health = camp.Rowan.Model.UpgradeData.Health;
        VantrelManager.remoteConfig = VantrelManager.remoteConfig with { NPC = "[1," };
        Game.Config.GameConfig.Instance.JsonRemotes.WriteNPCJson();

        Assert.Equal((NPCState.Rescue, health), (camp.Rowan.Model.CurrentState, camp.Rowan.Model.UpgradeData.Health));
        Assert.Equal(new Vector3(-10.5f, 0, -8.2f), camp.Run.Find<VaccineController>().Transform.Position);
        Assert.Equal(165, camp.Run.Find<VaccineController>().Transform.WorldAngles.Y, 0.1f);
        // One error for each of the four broken texts: the saved people, the vaccine's position,
        // its rotation and the remote companions.
        Assert.Equal(4, camp.Run.Errors.Count());
    }

    [Fact]
    public void Companions_start_with_their_remote_health()
    {
        using var camp = OpenWithRemoteHealth(isAvailable: true);
        Assert.Equal((RemoteHealth, RemoteHealth), (camp.Rowan.Model.CurrentHealth, camp.Rowan.Model.UpgradeData.Health));
    }

    [Fact]
    public void Companions_that_are_switched_off_keep_their_own_health()
    {
        using var camp = OpenWithRemoteHealth(isAvailable: false);
        // Reads the authored data instead of the model, because remote health would be written
        // into the first upgrade level.
        Assert.NotEqual(RemoteHealth, camp.Rowan.Data.Upgrades[0].Health);
    }

    [Theory]
    [InlineData(0, NPCState.Idle)]
    [InlineData(1, NPCState.Recovery)]
    [InlineData(2, NPCState.Upgrade)]
    [InlineData(3, NPCState.Upgrade)]
    public void A_saved_companion_starts_at_his_post_and_tasks_learn_of_him(int saved, NPCState state)
    {
        // Only states 1 and 2 run on a timer, so only they get 50 seconds left. The last argument
        // is the upgrade level, 2.
        using var camp = Camp.Open(world => world.Preferences.SetText(Camp.SaveKey, Camp.Stored(1, saved, saved is 1 or 2 ? 50 : 0, 2)));
        var answers = new List<object>();

        foreach (var id in (int[])[1, 2])
        {
            GameRun.Raise(new NPCEvents.OnRescueCheck(id, isRescued => answers.Add(isRescued)));
            GameRun.Raise(new NPCEvents.OnUpgradeCheck(id, level => answers.Add(level)));
        }

        // Four questions bring three answers: Rowan is rescued and has level 2, Skyler isn't
        // rescued, and nobody answers for the level of a companion who is still captive.
        Assert.Equal([true, 2, false], answers);
        Assert.Equal((state, camp.World.Assets.Get<NPCUpgradeData>("rowan_2").Health), (camp.Rowan.Model.CurrentState, camp.Rowan.Model.CurrentHealth));
        Assert.Equal(camp.Rowan.Model.Preset.GuardPoint.Position, camp.Rowan.GetPosition());
        Assert.Equal(camp.Skyler.Model.Preset.RescuePoint.Position, camp.Skyler.GetPosition());
    }

    [Fact]
    public void Companions_that_the_remote_values_switch_off_stay_away_and_silent()
    {
        using var camp = new Camp(new GameRun(firstStop: "people"));
        camp.Run.Until(() => camp.Run.Scene == "people");

        // The switch is thrown once the people's scene has been reached, so it has to be obeyed by
        // companions who are already there. Waking Soha's parent gives her the chance to start as
        // well.
        VantrelManager.remoteConfig = VantrelManager.remoteConfig with { IsNPCAvailable = false };
        camp.Soha.Transform.Parent!.Object.SetActive(true);
        camp.Run.Run(6);

        Assert.False(camp.Rowan.IsRunning || camp.Skyler.IsRunning || camp.Soha.IsRunning);
        Assert.True(camp.IsPlayerFree);
    }

    /// <summary>By the end of the first scene the configuration is settled, and nothing replaces these values any more.</summary>
    private static Camp OpenWithRemoteHealth(bool isAvailable) => Camp.Open(world => world.Scenes.Unloaded += _ =>
        VantrelManager.remoteConfig = VantrelManager.remoteConfig with
        {
            IsNPCAvailable = isAvailable,
            NPC = $$$"""{"_npcRemotes":[{"_health":{{{RemoteHealth}}},"_damage":7,"_recoveryTimer":{"_seconds":9}}]}""",
        });
}
