/*
 * Follows companions from captivity through their talk to their guard post, and the vaccine that
 * Soha brings. A test usually visits the companion, taps the rescue button and then waits on the
 * model's state, the open dialogue line or events collected by GameRun.Hear. Such a collection has
 * to start before the action that raises the event. IsPlayerFree and IsWatching show whether the
 * talk still holds the player, and Restart shows what was saved if the game ends on the way.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Entity;
using Game.Events;
using Game.NPCs;
using Game.UI;
using Tests.Core;

namespace Tests.People;

public sealed class RescueTests
{
    [Fact]
    public void Rowan_is_freed_talks_adds_his_power_and_runs_to_his_post()
    {
        using var camp = Camp.Open();
        var (rowan, rescues) = (camp.Rowan, GameRun.Hear<NPCEvents.OnRescue>());
        Assert.False(camp.Shows<RescueButton>() || camp.Shows<Weapon>(rowan));

        camp.Visit(rowan);
        camp.Tap<RescueButton>();
        Assert.False(camp.IsPlayerFree);
        // The rescue is saved with the tap, but the power is added only when the talk is over.
        // That is why it is still 0 here and equals Rowan's own power below.
        Assert.True(camp.Saves.IsContains(1));
        Assert.Equal(0, CharacterSaveHandler.GetPower);

        Assert.Equal(camp.TalkOf("rowan"), camp.Listen(() => rescues.Count > 0));
        Assert.Equal((rowan.Model.UpgradeData.Power, NPCState.Move), (CharacterSaveHandler.GetPower, rowan.Model.CurrentState));
        Assert.True(camp.IsPlayerFree && camp.Shows<Weapon>(rowan));

        camp.Run.Until(() => rowan.Model.CurrentState == NPCState.Idle);
        // Idle can begin slightly before he stands exactly on his post, so he gets a moment to
        // settle before the distance is measured.
        camp.Run.Run(0.2f);
        Assert.Equal(0, Vector3.Distance(rowan.GetPosition(), rowan.Model.Preset.GuardPoint.Position), 0.01f);
        Assert.Contains(camp.Run.Events, line => line.Contains("npc_rescue") && line.Contains("npc - rowan, id - 1"));
    }

    [Fact]
    public void Guards_leave_the_captive_for_his_rescuer_and_hurt_nobody_who_is_held_by_a_talk()
    {
        using var camp = Camp.Open();
        var (guard, blows) = (camp.Run.CallEnemy("zombie_3"), GameRun.Hear<CharacterEvents.OnDamaged>());
        var character = camp.Run.Get<CharacterController>();
        // The guard stands one unit from the captive and idles there for a second, close enough to
        // strike had he wanted to.
        guard.SetAt(camp.Rowan.GetPosition() + Vector3.UnitX, Vector3.UnitZ);
        guard.ZoneIdle(guard.GetPosition());
        camp.Run.Run(1);

        camp.Visit(camp.Rowan);
        // The first blow proves that the guard does attack the player, without which the quiet
        // during the talk would show nothing.
        camp.Run.Until(() => blows.Count == 1);
        camp.Tap<RescueButton>();
        // Ends with the talk or with a second blow, whichever comes first. If the blow came first,
        // the player would still be watching and the next assertion would fail.
        camp.Run.Until(() => !character.IsWatching || blows.Count > 1);
        Assert.False(character.IsWatching);

        // The guard has to strike again after the talk, so the protection ends with it.
        camp.Run.Until(() => blows.Count == 2);
    }

    [Fact]
    public void A_game_that_ends_in_the_dialogue_goes_on_with_the_companion_at_his_post()
    {
        var before = Camp.Open();
        before.Visit(before.Skyler);
        before.Tap<RescueButton>();
        before.Run.Until(() => before.Line is not null);

        using var camp = before.Restart();
        camp.Run.Run(1);

        // Skyler's power counts although his talk was never finished: the rescue was saved at the
        // tap, and the restart makes up for the rest.
        Assert.Equal((NPCState.Idle, camp.Skyler.Model.UpgradeData.Power), (camp.Skyler.Model.CurrentState, CharacterSaveHandler.GetPower));
        Assert.True(camp.IsPlayerFree);
    }

    [Theory]
    [InlineData("the shop opens as the HUD fades")]
    [InlineData("a wave is lost")]
    public void A_dialogue_gives_the_game_back_whatever_comes_between(string between)
    {
        using var camp = Camp.Open();
        var character = camp.Run.Get<CharacterController>();
        camp.Visit(camp.Rowan);
        camp.Tap<RescueButton>();
        Assert.True(character.IsWatching);

        if (between == "a wave is lost")
        {
            // Here the wave is lost with a line on screen, while the shop in the other case opens
            // straight after the tap, before any line is awaited.
            camp.Run.Until(() => camp.Line is not null);
            GameRun.Raise(new LevelEvents.OnLoseEnter());
            camp.Run.Step();
            GameRun.Raise(new LevelEvents.OnRestart(IsReviev: true));
        }
        else
        {
            GameRun.Raise(new UIEvents.Shop.OnEnterPress());
            camp.Run.Run(1);
            GameRun.Raise(new UIEvents.Shop.OnExitPress());
        }

        camp.Run.Until(() => camp.Rowan.Model.CurrentState == NPCState.Move);
        Assert.Equal((true, false), (camp.IsPlayerFree, character.IsWatching));
    }

    [Fact]
    public void Soha_lets_the_camera_come_back_before_she_speaks()
    {
        using var camp = Camp.Open();
        camp.Soha.Transform.Parent!.Object.SetActive(true);
        camp.Run.Run(0.8f);
        camp.Visit(camp.Soha);
        GameRun.Raise(new TaskEvents.Observe.OnTaskObserveStart());
        GameRun.Raise(new TaskEvents.Observe.OnCameraTargetFocus(camp.Soha.Transform));
        var returns = GameRun.Hear<TaskEvents.Observe.OnTaskObserveComplete>();

        camp.Run.Until(() => camp.Line is not null);

        // When the first line appears, the camera's return has been reported exactly once and the
        // player is still held, so control isn't given back in between.
        Assert.Equal((1, false), (returns.Count, camp.IsPlayerFree));
    }

    [Fact]
    public void Soha_speaks_first_and_joins_when_her_vaccine_is_in_its_safe_place()
    {
        var before = Camp.Open();
        var (soha, vaccine) = (before.Soha, before.Run.Find<VaccineController>());
        // Far from her, three seconds pass without a talk, so she waits for the player to come
        // near.
        before.GoTo(new Vector3(14, 0, 12));
        soha.Transform.Parent!.Object.SetActive(true);
        before.Run.Run(3);
        Assert.Equal(NPCState.Rescue, soha.Model.CurrentState);

        before.GoTo(soha.GetPosition() + new Vector3(-3, 0, 0));
        before.Run.Until(() => before.Line is { Revealed: 1 });
        // The player stands three units from her on the negative X side. A dot product above 0.99
        // means she faces that way to within about 8 degrees.
        Assert.True(Vector3.Dot(soha.Transform.Forward, -Vector3.UnitX) > 0.99f);
        // Two opposite corners of the bubble are enough to show that the whole rectangle lies
        // inside the safe area.
        Assert.All([Vector2.Zero, Vector2.One], corner => Assert.True(before.World.Screen.SafeArea.Contains(UserInterface.PlaceOf(before.Line!.Rect, corner)!.Value)));
        Assert.False(before.Saves.IsContains(3));

        // Unlike Rowan, who is saved at the tap, she isn't saved when her first line begins. Her
        // record comes while the player is still held, before she sets off.
        before.Run.Until(() => before.Saves.IsContains(3));
        Assert.False(before.IsPlayerFree);
        before.Run.Until(() => soha.Model.CurrentState == NPCState.Move);
        Assert.True(before.IsPlayerFree && before.Shows<Weapon>(soha));
        Assert.Equal((soha.Model.UpgradeData.Power, Vector3.One), (CharacterSaveHandler.GetPower, vaccine.Object.Find("Box")!.Transform.LocalScale));

        using var camp = before.Restart();
        camp.Soha.Transform.Parent!.Object.SetActive(true);
        camp.Run.Step();
        Assert.Equal(NPCState.Idle, camp.Soha.Model.CurrentState);
        Assert.Equal(new Vector3(3, 0, -36), camp.Run.Find<VaccineController>().Transform.Position);
    }

    [Fact]
    public void Bubbles_open_away_from_the_other_speaker_and_forget_their_listeners()
    {
        using var camp = Camp.Open();
        var canvas = camp.Run.Get<DialogueNPCCanvas>();
        var (ends, sides) = (0, new List<string>());
        // Counts completions over both dialogues. The empty monolog below completes too, so a
        // listener left over from the first would make the count 2.
        canvas.OnDialogueCompleted += () => ends++;
        canvas.InitializeDialogue([new(true, "Mine.", null), new(false, "Yours.", null)], camp.Skyler.Transform);

        // A line stays up for many steps and is noted at each, which is why Distinct is applied
        // before comparing. The loop ends when no line is left.
        while (camp.Line is { } line)
        {
            sides.Add($"{line.Text} {line.Object.GetInParents<DialogueBubble>()!.Object.Name}");
            camp.Run.Step();
        }

        canvas.InitializeMonolog([]);
        Assert.Equal(["Mine. Right", "Yours. Left"], sides.Distinct());
        Assert.Equal((1, false), (ends, canvas.IsRunning));
    }
}
