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
        Assert.True(Place.X < start.X - 1 && Place.Z > start.Z + 1, $"He has come only from {start} to {Place}.");
        Assert.Empty(sticks);

        keys.Release(Key.W);
        keys.Release(Key.Left);
        _run.Run(seconds: 0.5f);
        var end = Place;
        _run.Run(seconds: 0.5f);
        Assert.Equal(end, Place);
    }

    [Fact]
    public void The_last_word_about_input_holds_and_a_finger_that_stays_down_counts_for_nothing()
    {
        _run.Finger.Press(Middle);
        _run.Step();
        GameRun.Raise(new InputEvents.OnDeactivateInput());
        GameRun.Raise(new InputEvents.OnDeactivateInput());
        GameRun.Raise(new InputEvents.OnActivateInput());
        var drags = GameRun.Hear<InputEvents.OnDrag>();

        _run.Finger.MoveTo(Middle + new Vector2(100, 0));
        _run.Run(seconds: 0.2f);
        Assert.Empty(drags);

        _run.Finger.Release();
        _run.Step();
        _run.Finger.Press(Middle);
        _run.Step();
        _run.Finger.MoveTo(Middle + new Vector2(100, 0));
        _run.Step();
        Assert.NotEmpty(drags);
    }

    [Fact]
    public void A_drag_begins_at_the_edge_of_the_blind_zone_and_its_strength_has_a_limit()
    {
        var settings = GameConfig.Instance.Input;
        var input = new InputHandler(_run.World);
        var drags = new List<(Vector3 Direction, float Force)>();
        input.OnDrag += (direction, force) => drags.Add((direction, force));

        foreach (var distance in new[] { 0, settings.BlindZone - 1, settings.BlindZone, 1000 })
        {
            _run.Finger.Press(Middle + new Vector2(0, distance));
            _run.Step();
            input.Update();
        }

        Assert.Equal([(Vector3.UnitZ, settings.BlindZone * settings.Sensitivity), (Vector3.UnitZ, settings.SensitivityLimit)], drags);
    }

    public void Dispose() => _run.Dispose();
}
