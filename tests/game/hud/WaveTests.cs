/*
 * Checks what the player sees around a wave: the start button over its place, the marks that point
 * to enemy groups, the screen after a defeat, the intro and the loot message. Every test gets its
 * own run of the first level, one second in, and Dispose ends it. StepOnPlace brings up the start
 * button and Press taps a control with the finger, while the other screens are brought up by
 * raising their events or calling their controllers. GameRun.Hear has to be called before the
 * action whose events it counts.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Core;
using Game.Entity;
using Game.Events;
using Game.UI;
using Tests.Core;

namespace Tests.Hud;

public sealed class WaveTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel();

    public WaveTests() => _run.Run(seconds: 1);

    private SceneObject Marks => _run.Get<InGameUIController>().Object.Find("Warnings")!;

    /// <summary>
    /// Built anew at each use from the active children, so it always reflects the latest report. A
    /// transform taken from it can be switched off or moved afterwards.
    /// </summary>
    private List<Transform> Shown => [.. Marks.Transform.Children.Where(mark => mark.Object.IsActive)];

    private AudioSource Voice(string name) => _run.Get<SoundHandler>().Object.Find(name)!.Get<AudioSource>()!;

    [Theory]
    [InlineData(-1, false)]
    [InlineData(0, true)]
    [InlineData(3, true)]
    public void A_wave_starts_for_those_who_are_strong_enough(int more, bool isOpen)
    {
        var starts = GameRun.Hear<UIEvents.OnStartButton>();
        Assert.True(_run.Get<TerritoryContainer>().TryGetTerritoryBy(0, out var territory));
        var required = territory.GetEnemyWaveBy(0).LevelData.WaveCondition.RequiredPower;
        // Begins on the other side of the limit: a case that ends locked starts with enough power,
        // and one that ends open starts with none. The button therefore has to notice the change
        // made after it appeared.
        CharacterSaveHandler.SetCharacterPower(isOpen ? 0 : required);
        StepOnPlace();

        // What he claims, trains or buys counts while he stands there.
        CharacterSaveHandler.SetCharacterPower(required + more);
        var button = _run.Find<StartWaveButton>();
        // The figures show the power he has and then the power he needs: if the wave asks for 50,
        // the case of 3 more reads "53 / 50".
        Assert.Equal((!isOpen, $"{required + more} / {required}"), (button.Object.Find("Caption/Lock")!.IsActive, button.Object.Find("Power/Figures")!.Get<Label>()!.Text));

        Press(button.Transform);
        // A press on the locked button raises no start, but shows the note and plays the
        // "not_enough" clip. Power equal to the requirement is already enough.
        Assert.Equal(isOpen ? 1 : 0, starts.Count);
        Assert.Equal(!isOpen, _run.Find<StartWaveUIController>().Object.Find("Notes/More power")!.IsActive);
        Assert.Equal(!isOpen, Voice("Buttons").Clip?.Name == "not_enough");
    }

    [Fact]
    public void A_drag_that_begins_on_the_locked_button_steers()
    {
        CharacterSaveHandler.SetCharacterPower(0);
        StepOnPlace();
        var (start, button) = (_run.Get<CharacterController>().GetPosition(), _run.Find<StartWaveButton>().Transform.Position);

        // The finger goes down in the middle of the button and then moves 80 units to the right.
        // The hero has to walk along X although the touch began on a control.
        _run.Finger.Press(new Vector2(button.X, button.Y));
        _run.Run(seconds: 0.1f);
        _run.Finger.MoveTo(button.X + 80, button.Y);
        _run.Run(seconds: 0.5f);

        Assert.True(_run.Get<CharacterController>().GetPosition().X > start.X + 1);
    }

    [Fact]
    public void The_button_stands_over_its_place_and_leaves_with_its_lesson()
    {
        var place = StepOnPlace();
        var canvas = _run.Find<WaveCanvasController>().Object.Find("Canvas")!;
        var button = _run.Find<StartWaveUIController>().Transform;
        // The place moves after the button has appeared, so a position worked out only once would
        // fail the comparison with the camera's projection.
        place.Position += new Vector3(2, 0, 1);
        _run.Step();
        var seen = _run.World.Cameras.ToScreen(place.Position);
        Assert.Equal(new Vector3(seen.X, seen.Y, 0), button.Position, (one, other) => Vector3.Distance(one, other) < 1);

        GameRun.Raise(new TutorialEvents.OnStartWaveTutorial());
        _run.Run(seconds: 0.4f);
        Assert.True(canvas.Find("Dim")!.IsActive);
        GameRun.Raise(new UIEvents.OnStartButtonDeactivate());
        _run.Run(seconds: 1);
        // Allows a second for the canvas to close, as hiding need not be immediate.
        Assert.False(canvas.IsActive);

        // Steps on a place again without raising the lesson. The shade must be off and the hand
        // not even present, so nothing of the first lesson may survive.
        StepOnPlace();
        _run.Run(seconds: 1);
        Assert.False(canvas.Find("Dim")!.IsActive);
        Assert.Null(button.Object.Find("Hand point/Hand"));
    }

    [Fact]
    public void Marks_at_the_edge_point_to_the_groups_that_are_out_of_view_and_never_pile_up()
    {
        var hero = _run.Get<CharacterController>().GetPosition();
        var (east, west, north) = (hero + new Vector3(60, 0, 0), hero - new Vector3(60, 0, 0), hero + new Vector3(0, 0, 60));

        // Five groups give three marks: the one at the hero's feet is in view and needs none, and
        // the two in the east, one unit apart, share a mark.
        GameRun.Raise(new WaveEvents.OnEnemyGroupDeterminated([east, hero, west, east + Vector3.UnitZ, north]));
        Assert.Equal(3, Shown.Count);

        // A new report replaces the former one, so two of the three marks have to go.
        GameRun.Raise(new WaveEvents.OnEnemyGroupDeterminated([east]));
        var mark = Assert.Single(Shown);
        Assert.True(mark.Position.X > _run.World.Screen.Width * 0.8f);

        // The picture's point is at its lower end.
        var point = -mark.Object.Find("Arrow")!.Transform.Up;
        // For a direction of length 1, an X above 0.7 means that it points right within about 45
        // degrees.
        Assert.True(point.X > 0.7f);

        // So far to the south-west, a group is behind the camera.
        GameRun.Raise(new WaveEvents.OnEnemyGroupDeterminated([hero - new Vector3(30, 0, 60)]));
        // Expects the lower left, where a plain projection of a point behind the camera would come
        // out mirrored. The transform found earlier is read again, so the test also relies on a
        // single group reusing the same mark.
        Assert.True(mark.Position.X < _run.World.Screen.Width / 2 && mark.Position.Y < _run.World.Screen.Height * 0.2f);

        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        Assert.Empty(Shown);
    }

    [Fact]
    public void A_mark_in_the_corner_slides_down_below_the_buttons()
    {
        GameRun.Raise(new WaveEvents.OnEnemyGroupDeterminated([_run.Get<CharacterController>().GetPosition() + new Vector3(60, 0, 40)]));

        var (mark, button) = ((UiRect)Assert.Single(Shown), (UiRect)_run.Find<GameSettingsButton>().Transform);
        Assert.True(mark.Position.X > _run.World.Screen.Width * 0.8f);
        // With positions taken as centres, the mark's upper edge must clear the button's lower
        // edge by half the button's height. For a button at 650 that is 60 high, the mark has to
        // end below 590.
        Assert.True(mark.Position.Y + (mark.Height / 2) < button.Position.Y - button.Height);
    }

    [Fact]
    public void Marks_go_with_the_HUD()
    {
        GameRun.Raise(new WaveEvents.OnEnemyGroupDeterminated([new Vector3(90, 0, 0)]));
        // Hiding the HUD drops the marks for good; showing it again must not bring back those of
        // an old report.
        _run.Get<InGameUIController>().Deactivate();
        _run.Get<InGameUIController>().Activate();
        Assert.Empty(Shown);
    }

    [Fact]
    public void A_lost_wave_offers_two_ways_on()
    {
        var (restarts, revivals) = (GameRun.Hear<UIEvents.OnRestart>(), GameRun.Hear<UIEvents.OnReviev>());
        GameRun.Raise(new LevelEvents.OnLoseEnter());
        _run.Step();

        Press(_run.Find<ReviveButton>().Transform);
        // The second press proves that asking for a revival leaves the screen usable. Presses only
        // raise events, and it is OnRestart, raised below, that closes the screen.
        Press(_run.Find<ReviveButton>().Transform);
        Press(_run.Find<RestartButton>().Transform);
        Assert.Equal((1, 2, true), (restarts.Count, revivals.Count, _run.Find<RestartButton>().Object.IsActive));

        GameRun.Raise(new LevelEvents.OnRestart(IsReviev: true));
        Assert.False(_run.Find<RestartButton>().Object.IsActive);
    }

    [Fact]
    public void Every_intro_begins_covered_and_ends_once()
    {
        var (intro, ends) = (_run.Get<IntroUIController>(), GameRun.Hear<LevelEvents.OnIntroFadeOut>());
        var cover = intro.Get<CanvasGroup>()!;

        // Uses the same intro twice. The second round starts from the cover that the first one
        // faded to 0, so the fade has to set it back to 1 at once, and the count of ends may grow
        // by just one a round.
        for (var i = 1; i < 3; i++)
        {
            intro.Activate();
            intro.IntroLoadFading();
            Assert.Equal(1, cover.Alpha);
            _run.Run(seconds: 3);
            Assert.Equal((0, i), (cover.Alpha, ends.Count));
            intro.Deactivate();
        }
    }

    /// <summary>Those who fell last leave something, too, and it arrives a moment later.</summary>
    [Fact]
    public void The_loot_of_a_beaten_wave_counts_up_until_its_message_goes()
    {
        var loot = _run.Find<WaveCompletedMessage>().Object.Find("Loot")!.Get<Label>()!;
        GameRun.Raise(new UIEvents.OnWaveCompletedMessageShow(5));
        _run.Run(seconds: 0.5f);
        _run.Give("wood", 3);
        // The wood arrives half a second after the message and is added to its count: 5 + 3 = 8.
        // The iron makes it 9 at once, without a step, so different goods share one number.
        _run.Run(seconds: 1);
        Assert.Equal("x8", loot.Text);
        _run.Give("iron", 1);
        Assert.Equal("x9", loot.Text);
    }

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// Puts an empty object where the hero stands and raises the event that shows the start button
    /// for it. The step lets the button take its position before a test reads it. The returned
    /// transform can be moved to see whether the button follows.
    /// </summary>
    private Transform StepOnPlace()
    {
        var place = new SceneObject(_run.World, "place");
        _run.World.Objects.Place(place);
        place.Transform.Position = _run.Get<CharacterController>().GetPosition();
        GameRun.Raise(new UIEvents.OnStartButtonActivate(place.Transform));
        _run.Step();
        return place.Transform;
    }

    /// <summary>
    /// Taps at the control's position, which has to lie within its touchable area. The step between
    /// press and release lets the game see the finger down before it is lifted.
    /// </summary>
    private void Press(Transform button)
    {
        var place = button.Position;
        _run.Finger.Press(new Vector2(place.X, place.Y));
        _run.Step();
        _run.Finger.Release();
        _run.Step();
    }
}
