/*
 * Plays the first level and checks how the in-game screen answers game events, touches and being
 * hidden. The constructor lets the level run for a second, and Dispose ends that run; xUnit makes
 * a new instance for each test, so no test inherits another's screen. Tests raise events through
 * the static GameRun.Raise and read the outcome from scene objects, from the model's events or
 * from the touch lookup. Where a fade, a movement or typing needs time, they let the game run on
 * before they read.
 */
using System.Numerics;
using System.Reflection;
using Engine;
using Game.Config;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.UI;
using Tests.Core;
using Tests.Ui;

namespace Tests.Hud;

public sealed class HudTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel();

    public HudTests() => _run.Run(seconds: 1);

    private InGameUIController Hud => _run.Get<InGameUIController>();

    /// <summary>
    /// Reads the non-public field by its name, so renaming "model" in TaskPanelController still
    /// compiles but makes GetField return null and the test that uses this throw.
    /// </summary>
    private TaskPanelModel CardModel => (TaskPanelModel)typeof(TaskPanelController)
        .GetField("model", BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(_run.Find<TaskPanelController>())!;

    private InGameUIModel Model => Hud.Get<JoysticInGameView>()!.Model;

    [Fact]
    public void Only_buttons_take_touches_whatever_else_is_shown()
    {
        // These events fill the screen with pickups, messages, marks, a lesson and the start
        // button at once, so an overlay that swallowed touches would show up in the scan below.
        GameRun.Raise(new ResourceEvents.OnResourceRoundGet(Asset<ResourceData>("wood"), _run.Get<CharacterController>().GetPosition(), 20));
        GameRun.Raise(new UIEvents.OnProtectMessageShow(Asset<WaveSequenceData>("wave_3").GetEnemiesWaveInf()));
        GameRun.Raise(new UIEvents.OnWaveCompletedMessageShow(52));
        GameRun.Raise(new UIEvents.OnTurretUpgradeMessageShow(3, 24, 30));
        GameRun.Raise(new TutorialEvents.OnTaskTutorialStart(IsMessage: true, new EmptyLocalizationTextSetter("Press this card.")));
        GameRun.Raise(new WaveEvents.OnEnemyGroupDeterminated([new Vector3(60, 0, 0), new Vector3(0, 0, 60)]));
        GameRun.Raise(new CharacterEvents.OnDamaged());
        GameRun.Raise(new UIEvents.OnStartButtonActivate(_run.Get<CharacterController>().Transform));
        GameRun.Raise(new UIEvents.OnNoAds());
        _run.Run(seconds: 0.8f);

        var touched = new HashSet<string>();

        // Probes the middle of each 8 by 8 cell, beginning at 4. An element narrower than 8 units
        // can slip between two probes.
        for (var x = 4f; x < _run.World.Screen.Width; x += 8)
        {
            for (var y = 4f; y < _run.World.Screen.Height; y += 8)
            {
                // A button is noted by its type name and anything else by its object path, so a
                // failing assertion names the element that took the touch. Places where nothing is
                // hit are skipped.
                if (_run.World.Ui.ElementAt(new Vector2(x, y)) is { } element)
                    touched.Add(element.Object.Get<BaseButton>()?.GetType().Name ?? element.Object.Path);
            }
        }

        Assert.Equal([nameof(StartWaveButton), nameof(TaskButton), nameof(GameSettingsButton)], touched);
    }

    [Fact]
    public void The_stick_stands_where_the_finger_went_down_until_it_is_lifted_or_the_camera_leaves()
    {
        var ring = _run.Find<Joystic>().Object.Find("Ring")!;
        Assert.False(ring.IsActive);

        // Pressing at (300, 200) fixes the ring there. The move to 320 shifts only the knob, by
        // 320 - 300 = 20 in the ring's own coordinates.
        _run.Finger.Press(new Vector2(300, 200));
        _run.Run(seconds: 0.05f);
        _run.Finger.MoveTo(320, 200);
        _run.Run(seconds: 0.05f);
        Assert.Equal((true, new Vector3(300, 200, 0)), (ring.IsActive, ring.Transform.Position));
        Assert.Equal(20, ring.Find("Knob")!.Transform.LocalPosition.X, 2);

        // The ring has to vanish within the event itself, as no step runs before the check, and
        // although the finger is still down.
        GameRun.Raise(new UIEvents.OnJoysticHide());
        Assert.False(ring.IsActive);

        _run.Finger.MoveTo(340, 200);
        GameRun.Raise(new InputEvents.OnPress());
        // The finger is lifted while the HUD is off, so the HUD can't count on hearing the
        // release. The ring must still be gone when the HUD comes back.
        Hud.Deactivate();
        _run.Finger.Release();
        _run.Step();
        Hud.Activate();
        Assert.False(ring.IsActive);
    }

    [Fact]
    public void A_hidden_HUD_hears_nothing_and_a_shown_one_hears_once()
    {
        var flashes = 0;
        Model.OnDamageScreenIn += () => flashes++;

        // Three rounds of hiding and showing would expose subscriptions that pile up: the single
        // event after the loop would then flash more than once. The zero also proves that events
        // raised while hidden aren't kept for later.
        for (var i = 0; i < 3; i++)
        {
            Hud.Deactivate();
            GameRun.Raise(new CharacterEvents.OnDamaged());
            Hud.Activate();
        }

        Assert.Equal(0, flashes);
        GameRun.Raise(new CharacterEvents.OnDamaged());
        Assert.Equal(1, flashes);
    }

    [Fact]
    public void The_edges_stay_red_while_little_life_is_left()
    {
        var edges = _run.Find<DamageScreen>().Get<Image>()!;
        var hero = _run.Get<CharacterController>();
        var (health, low) = (GameConfig.Instance.Character.Attributes.Health, GameConfig.Instance.UI.Damage.LowHealth);

        // LowHealth is a share of full health, and this hit stops 5 points above that limit. With
        // 100 health and a share of 0.25 it is 75 - 5 = 70, which leaves 30, and the next hit of
        // 20 leaves 10.
        hero.ApplyDamage((int)(health * (1 - low)) - 5, isCharacter: false);
        _run.Run(seconds: 1);
        // A hit above the limit may redden the edges for a moment, but nothing may remain of it
        // after a second.
        Assert.Equal(0, edges.Alpha);

        hero.ApplyDamage(20, isCharacter: false);
        _run.Run(seconds: 1);
        Assert.InRange(edges.Alpha, 0.2f, 1);

        // Waits for the hero to recover by himself, then grants a second for the red to fade out.
        _run.Until(() => !hero.IsWeak);
        _run.Run(seconds: 1);
        Assert.Equal(0, edges.Alpha);
    }

    [Fact]
    public void Lessons_reach_the_views_in_their_order()
    {
        // The handlers write into one list, so the assertion checks the order across different
        // model events and not just that each was raised.
        var calls = new List<string>();
        Model.OnFadeScreenIn += () => calls.Add("dim");
        Model.OnTutorialMessangerSet += _ => calls.Add("text");
        Model.OnTaskHandTutorial += () => calls.Add("hand");
        Model.OnInfinityJoysticActivation += () => calls.Add("stick");
        Model.OnTaskPanelDeactivate += () => calls.Add("no card");
        Model.OnToolDeactivate += () => calls.Add("no tool");

        GameRun.Raise(new TutorialEvents.OnTaskTutorialStart(IsMessage: false, new EmptyLocalizationTextSetter("")));
        GameRun.Raise(new TutorialEvents.OnTaskTutorialStart(IsMessage: true, new EmptyLocalizationTextSetter("")));
        GameRun.Raise(new TutorialEvents.OnMotionTutorialStart());

        // The first lesson has no message and gives "dim", "hand". The second has one, and its
        // "text" comes between the two. The motion lesson gives the last three.
        Assert.Equal(["dim", "hand", "dim", "text", "hand", "stick", "no card", "no tool"], calls);
    }

    [Fact]
    public void A_lesson_is_typed_and_goes_with_its_hand_and_its_shade()
    {
        var text = _run.Find<TutorialMessanger>().Object.Find("Text")!.Get<Label>()!;
        GameRun.Raise(new TutorialEvents.OnTaskTutorialStart(IsMessage: true, new EmptyLocalizationTextSetter("Press <b>this</b> card.")));
        // Stops halfway through the typing, after the panel has appeared. Revealed is a share from
        // 0 to 1, and the wide range leaves room for frame lengths.
        _run.Run(GameConfig.Instance.UI.Tutorial.AppearanceDuration + (GameConfig.Instance.UI.Tutorial.TextMessangerDuration / 2));
        Assert.InRange(text.Revealed, 0.1f, 0.9f);
        _run.Run(seconds: 1);
        Assert.Equal(("Press <b>this</b> card.", 1), (text.Text, text.Revealed));
        Assert.True(IsShown("Dim") && IsShown("Task/Hand point/Hand"));

        // Completing the lesson must take the messenger, the shade and the hand away together,
        // which is why one that is left over fails the check.
        GameRun.Raise(new TutorialEvents.OnTaskTutorialComplete(IsMessage: true));
        _run.Run(seconds: 0.5f);
        Assert.False(IsShown("Messenger") || IsShown("Dim") || IsShown("Task/Hand point/Hand"));
    }

    [Fact]
    public void The_card_shows_the_next_task_if_the_last_one_ended_behind_another_screen()
    {
        var renewals = 0;
        CardModel.OnRenew += () => renewals++;

        Hud.Deactivate();
        // Mere progress behind another screen is no reason to renew the card.
        GameRun.Raise(new TaskEvents.Progression.OnUpdate(new TaskProgression(3)));
        Hud.Activate();
        _run.Step();
        Assert.Equal(0, renewals);

        Hud.Deactivate();
        GameRun.Raise(new TaskEvents.Progression.OnComplete());
        // The HUD is shown twice after one completion. The first showing has to use up the
        // remembered change, or the second would renew the card again and the count would be 2.
        Hud.Activate();
        Hud.Deactivate();
        Hud.Activate();
        _run.Step();
        Assert.Equal(1, renewals);
    }

    [Fact]
    public void A_steady_HUD_costs_no_memory()
    {
        var easel = new Easel();
        GameRun.Raise(new UIEvents.OnStartButtonActivate(_run.Get<CharacterController>().Transform));
        List<Vector3> groups = [new(60, 0, 0), new(0, 0, 60), new(-60, 0, 0)];
        // Both events are created before the measurement, so that only what the HUD itself
        // allocates is counted.
        var report = new WaveEvents.OnEnemyGroupDeterminated(groups);
        var dragged = new InputEvents.OnDrag();
        GameRun.Raise(new InputEvents.OnPress());

        var garbage = Garbage.Of(() =>
        {
            for (var i = 0; i < 200; i++)
            {
                // Moves the first group by one unit each round, from (60, 0, 0) to (60, 0, 200) in
                // the end, without making a new list.
                groups[0] += Vector3.UnitZ;
                GameRun.Raise(report);
                GameRun.Raise(dragged);
                _run.World.Ui.Rebuild();
                _run.World.Ui.Draw(easel, 1280, 720);
            }
        });

        Assert.Equal(0, garbage);
    }

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// A part that can't be found throws here instead of counting as hidden, so a wrong path can't
    /// satisfy an assertion that something is gone.
    /// </summary>
    private bool IsShown(string part) => Hud.Object.Find(part)!.IsActive;

    private T Asset<T>(string name) where T : Asset => _run.World.Assets.Get<T>(name);
}
