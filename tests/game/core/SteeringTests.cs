/*
 * Checks how touches and keys become movement of the character. Most tests drive a scripted finger
 * or keyboard in a bare yard and compare the character's position before and after some running
 * time; one feeds an InputHandler of its own and reads the drags it reports. A press always gets a
 * step before the finger moves, so that the game sees where the drag begins.
 */
using System.Numerics;
using Engine;
using Game.Config;
using Game.Entity;
using Game.Events;
using Game.InputSystem;

namespace Tests.Core;

public sealed class SteeringTests : IDisposable
{
    private static readonly Vector2 Middle = new(640, 360);

    private readonly GameRun _run = GameRun.InBareYard();

    private Vector3 Place => _run.Get<CharacterController>().GetPosition();

    [Fact]
    public void The_character_walks_where_the_finger_drags_and_stops_when_it_lifts()
    {
        var start = Place;
        _run.Finger.Press(Middle);
        _run.Step();
        _run.Finger.MoveTo(Middle + new Vector2(100, 0));
        _run.Run(seconds: 1);
        Assert.True(Place.X > start.X + 2, $"He has come only from {start} to {Place}.");

        // Half a second is left for coming to rest. After that the position must not change at
        // all, hence the exact comparison.
        _run.Finger.Release();
        _run.Run(seconds: 0.5f);
        var end = Place;
        _run.Run(seconds: 0.5f);
        Assert.Equal(end, Place);
    }

    [Fact]
    public void Walking_through_the_yard_leaves_no_garbage()
    {
        _run.Finger.Press(Middle);
        _run.Step();

        // Away from the far grove, or it would be loaded.
        _run.Finger.MoveTo(Middle - new Vector2(60, 0));
        // Walks for a while first, so that what is allocated once at the start is not counted in
        // the measured half second.
        _run.Run(seconds: 2);

        Assert.Equal(0, Garbage.Of(() => _run.Run(seconds: 0.5f)));
    }

    [Fact]
    public void Keys_steer_without_showing_a_stick()
    {
        var (start, sticks) = (Place, GameRun.Hear<InputEvents.OnPress>());
        var keys = new KeyboardScript();
        _run.World.Keyboard.Source = keys;

        keys.Press(Key.W);
        keys.Press(Key.Left);
        _run.Run(seconds: 1);
        // W leads towards +Z and Left towards -X, and both must act at the same time.
        Assert.True(Place.X < start.X - 1 && Place.Z > start.Z + 1, $"He has come only from {start} to {Place}.");
        Assert.Empty(sticks);

        keys.Release(Key.W);
        keys.Release(Key.Left);
        _run.Run(seconds: 0.5f);
        var end = Place;
        _run.Run(seconds: 0.5f);
        Assert.Equal(end, Place);
    }

    [Theory]
    [InlineData("a flight of the camera", true)]
    [InlineData("a card that closes", true)]
    [InlineData("a card that stays", false)]
    public void A_finger_that_is_still_held_steers_once_the_game_is_back(string interruption, bool steers)
    {
        var card = AddCard();
        // The three cases differ in when the card lies over the finger: never, only until the game
        // is back, or throughout.
        card.SetActive(interruption != "a flight of the camera");
        GameRun.Raise(new InputEvents.OnDeactivateInput());
        // Input is switched off twice but on just once below, so the calls must not be counted
        // against each other.
        GameRun.Raise(new InputEvents.OnDeactivateInput());
        // The press falls into the time without input. The finger is never lifted, so steering has
        // to pick up a touch whose beginning was not acted on.
        _run.Finger.Press(Middle);
        _run.Run(seconds: 0.2f);
        _run.Finger.MoveTo(Middle + new Vector2(100, 0));
        _run.Run(seconds: 0.2f);
        var start = Place;

        GameRun.Raise(new InputEvents.OnActivateInput());
        card.SetActive(interruption == "a card that stays");
        _run.Run(seconds: 0.5f);

        Assert.Equal(steers, Place.X > start.X + 1);
    }

    [Fact]
    public void A_drag_begins_at_the_edge_of_the_blind_zone_and_its_strength_has_a_limit()
    {
        var settings = GameConfig.Instance.Input;
        var input = new InputHandler(_run.World);
        var drags = new List<(Vector3 Direction, float Force)>();
        input.OnDrag += (direction, force) => drags.Add((direction, force));

        // The finger is pressed again without a release, so the first press, at distance 0,
        // remains the origin. Distances 0 and BlindZone - 1 report nothing, BlindZone itself
        // already counts, and 1000 is cut to SensitivityLimit. Up on the screen becomes +Z in the
        // world.
        foreach (var distance in new[] { 0, settings.BlindZone - 1, settings.BlindZone, 1000 })
        {
            _run.Finger.Press(Middle + new Vector2(0, distance));
            _run.Step();
            input.Update();
        }

        Assert.Equal([(Vector3.UnitZ, settings.BlindZone * settings.Sensitivity), (Vector3.UnitZ, settings.SensitivityLimit)], drags);
    }

    public void Dispose() => _run.Dispose();

    /// <summary>Lies in the middle of the screen, over everything else, but not as far to the right as the finger goes.</summary>
    private SceneObject AddCard()
    {
        var screen = new SceneObject(_run.World, "Screen", new UiRect());
        screen.Add(new Canvas { Order = 100 });
        var card = new UiRect();
        new SceneObject(_run.World, "Card", card).Add(new Image { BlocksTouches = true });
        card.SetParent(screen.Transform);
        // A size of 100 around the centre reaches about 50 to each side, while the finger is
        // dragged 100 to the right.
        card.Place(new Vector2(0.5f), default, new Vector2(100));
        _run.World.Objects.Place(screen);
        return screen;
    }
}
