/*
 * Covers the people with a story of their own: the keeper with his phrases, the doctor and the
 * pilot in the wardrobe. The tests come close with Visit or GoTo, answer through buttons and leave
 * with StepAside, since most offers depend on the player's distance. The doctor's release and the
 * pilot's rescue are followed through events and through what is saved. The last test goes on to
 * the question whether to leave and to the change of scene that follows.
 */
using System.Numerics;
using Engine;
using Game.Components;
using Game.Entity;
using Game.Events;
using Game.NPCs;
using Game.UI;
using Tests.Core;

namespace Tests.People;

public sealed class StoryPeopleTests
{
    [Fact]
    public void The_keeper_says_all_his_phrases_before_he_repeats_one()
    {
        using var camp = Camp.Open();
        var keeper = camp.Run.Find<ShelterNPCController>();
        var phrases = camp.World.Assets.All<LocalizationObject>().Count(text => text.Key.StartsWith("npc_keeper_"));
        var said = new List<string>();

        // Two full rounds are needed to see that the phrases start over. Stepping aside must close
        // the bubble, which the next visit checks first.
        for (var visit = 0; visit < 2 * phrases; visit++)
        {
            Assert.False(camp.Shows<PhraseBubble>());
            camp.Visit(keeper);
            said.Add(keeper.Object.GetInChildren<Label>()!.Text);
            camp.StepAside();
        }

        // With 3 phrases the 6 visits split into 1 to 3 and 4 to 6, and each part must hold 3
        // different texts. The last phrase of one round may be the first of the next.
        Assert.All(said.Chunk(phrases), round => Assert.Equal(phrases, round.Distinct().Count()));
    }

    [Fact]
    public void The_doctor_is_free_for_good_once_he_has_had_his_say()
    {
        var before = Camp.Open();
        var releases = GameRun.Hear<NPCEvents.Doctor.Release>();
        before.Visit(before.Run.Find<DoctorNPCController>());

        before.Tap<RescueButton>();
        // The tap holds the player but doesn't release the doctor yet; that happens at the end of
        // his talk.
        Assert.False(before.IsPlayerFree || IsDoctorReleased());
        Assert.Equal(before.TalkOf("doctor"), before.Listen(() => releases.Count > 0));
        Assert.True(before.IsPlayerFree && IsDoctorReleased());

        using var camp = before.Restart();
        var doctor = camp.Run.Find<DoctorNPCController>();
        camp.Visit(doctor);
        Assert.Equal((NPCState.Idle, true, false), (doctor.Model.CurrentState, IsDoctorReleased(), camp.Shows<RescueNPCCanvas>(doctor)));

        static bool IsDoctorReleased()
        {
            // The question is an object that a listener fills in while Raise runs, so the answer
            // can be read straight after.
            var check = new NPCEvents.Doctor.ReleaseCheck();
            GameRun.Raise(check);
            return check.IsReleased;
        }
    }

    [Fact]
    public void The_pilot_knocks_from_her_task_on_comes_out_and_offers_to_leave()
    {
        using var camp = Camp.Open();
        var (pilot, rescues) = (camp.Run.Find<SohaWardrobeController>(), GameRun.Hear<NPCEvents.Soha.OnRescue>());
        var wardrobe = pilot.Transform.Parent!.Object.Find("Wardrobe/Case")!.Transform;
        Assert.False(pilot.IsRunning);

        GameRun.Raise(new NPCEvents.Soha.OnActivate());
        // The knocking shows as a turn of the wardrobe's case by more than one degree.
        camp.Run.Until(() => Maths.AngleBetween(wardrobe.LocalRotation, Quaternion.Identity) > 1);
        // The helicopter must offer nothing as long as the pilot hasn't been rescued.
        camp.GoTo(camp.Run.Find<LeaveHelicopter>().Transform.Position);
        Assert.False(camp.Shows<LeaveNPCCanvas>());

        camp.Visit(pilot);
        camp.Tap<RescueButton>();
        // The tap stops the knocking and puts the case back to its resting rotation.
        Assert.Equal(0, Maths.AngleBetween(wardrobe.LocalRotation, Quaternion.Identity), 0.1f);
        Assert.Equal(camp.TalkOf("pilot"), camp.Listen(() => rescues.Count > 0));
        Assert.True(camp.Shows<LeaveNPCCanvas>(pilot) && camp.IsPlayerFree);

        camp.StepAside();
        Assert.False(camp.Shows<LeaveNPCCanvas>());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Leaving_can_be_refused_and_happens_once_when_confirmed(bool atHelicopter)
    {
        // With 1 stored the pilot counts as rescued, so the offer to leave is there without her
        // talk.
        using var camp = Camp.Open(world => world.Preferences.SetInt("SohaWardrobeKey", 1));
        var (question, leaves) = (camp.Run.Get<LeaveVerificationCanvas>(), GameRun.Hear<NPCEvents.Soha.OnLeave>());
        var scene = camp.World.Objects.Current;

        if (atHelicopter)
            camp.GoTo(camp.Run.Find<LeaveHelicopter>().Transform.Position);
        else
            camp.Visit(camp.Run.Find<SohaWardrobeController>());

        camp.Tap<RescueButton>();
        camp.Tap(question.Object.Find("Window/Refuse")!);
        Assert.False(question.IsRunning);

        camp.Tap<RescueButton>();
        camp.Tap(question.Object.Find("Window/Confirm")!);
        // The second tap on the same button stands for a hasty player. It must not raise another
        // leave event.
        camp.Tap(question.Object.Find("Window/Confirm")!);
        camp.Run.Until(() => camp.World.Objects.Current != scene);

        Assert.Single(leaves);
        Assert.Equal(("Flight", "flight"), (camp.Run.Scene, camp.Run.Saved.Progress.CurrentScene));
    }
}
