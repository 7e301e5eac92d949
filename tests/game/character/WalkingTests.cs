/*
 * Walks the character about and checks speed, turning, obstacles, paths, footsteps, checkpoints
 * and the camera that follows him. Push and Steer feed the stick for a number of seconds, while
 * the model's Call methods send him somewhere without it. Results are read from his place, his
 * facing, his state and the model's events. Walls are built on the spot by Wall, and expected
 * distances come from the game's motion config.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Config;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Character;

public sealed class WalkingTests : IDisposable
{
    /// <summary>
    /// Not readonly, because the test of footsteps swaps this yard for one in the first level.
    /// </summary>
    private Yard _yard = new();

    private Vector3 Place => _yard.Character.GetPosition();

    [Fact]
    public void The_second_push_moves_him_at_once_and_at_full_speed()
    {
        var start = Place;
        var motion = GameConfig.Instance.Character.Motion;

        // The first frame of a push only sets him going, and the way begins with the second.
        _yard.Push(Vector3.UnitZ, TestWorld.Frame);
        Assert.Equal(start, Place);

        _yard.Push(Vector3.UnitZ, TestWorld.Frame);
        Assert.Equal(motion.MotionSpeed * motion.MotionCurve.At(1) * Clock.Step, Place.Z - start.Z, 1e-4f);
    }

    [Fact]
    public void A_weak_push_turns_nobody_and_a_half_one_walks()
    {
        var motion = GameConfig.Instance.Character.Motion;
        // A push of exactly the least force is still too weak: he doesn't even turn.
        _yard.Steer(Vector3.UnitX, 0.5f, motion.MinMotionForce);
        Assert.Equal(Vector3.UnitZ, _yard.Character.Transform.Forward);

        var start = Place;
        // The extra frame makes up for the first one, in which he doesn't move, and leaves one
        // full second of way.
        _yard.Push(-Vector3.UnitX, 1 + TestWorld.Frame, force: 0.5f);
        Assert.Equal(-motion.MotionSpeed * motion.MotionCurve.At(0.5f), Place.X - start.X, 0.01f);
    }

    [Theory]
    [InlineData(0.15f, 0.1f)]
    [InlineData(0.6f, 0.25f)]
    public void He_slides_to_a_stop_the_longer_the_further_he_ran(float run, float slide)
    {
        var overs = 0;
        _yard.Model.OnMotionOver += () => overs++;
        _yard.Steer(Vector3.UnitX, run);
        var stop = Place;

        // Looks 0.05 s before and 0.05 s after the expected end of the slide, so the stop must
        // fall between the two and be told once.
        _yard.Run.Run(slide - 0.05f);
        Assert.Equal(0, overs);
        _yard.Run.Run(0.1f);
        Assert.Equal(1, overs);

        var speed = GameConfig.Instance.Character.Motion.MotionSpeed;
        // At full speed he would cover the whole of speed * slide. Less than 60 percent of it
        // shows that he slows down on the way.
        Assert.InRange(Place.X - stop.X, speed * slide * 0.2f, speed * slide * 0.6f);
    }

    [Fact]
    public void Up_on_the_stick_is_away_from_the_camera_wherever_it_looks()
    {
        Look(90);
        var start = Place;
        _yard.Push(Vector3.UnitZ, 0.5f);
        Assert.True(Place.X > start.X + 1 && MathF.Abs(Place.Z - start.Z) < 0.01f, $"He went from {start} to {Place}.");

        void Look(float yaw)
        {
            // Without a blend the new camera takes over at once, and the step below lets it do so
            // before he is pushed.
            _yard.World.Cameras.BlendSeconds = 0;
            var camera = new SceneObject(_yard.World).Add(new VirtualCamera { Priority = 1000 });
            camera.Transform.LocalAngles = new Vector3(45, yaw, 0);
            _yard.World.Objects.Place(camera.Object);
            _yard.Run.Step();
        }
    }

    [Fact]
    public void A_wall_stops_him_once_and_he_may_turn_away_from_it()
    {
        var heard = new List<string>();
        Wall(Place + new Vector3(0, 1, 1.2f));
        _yard.Model.OnObstacleAhead += () => heard.Add("blocked");
        _yard.Model.OnObstacleDisappear += () => heard.Add("free");

        _yard.Push(Vector3.UnitZ, 0.5f);
        Assert.Equal(["blocked"], heard);
        var before = Place;

        // He still faces the wall in this very moment.
        _yard.Push(-Vector3.UnitZ, TestWorld.Frame);
        Assert.Equal(["blocked", "free"], heard);
        Assert.True(Place.Z < before.Z);
    }

    /// <summary>
    /// For AIObstacle and Fence the width decides: up to 1.5 m he gets around, at 4 m he stops. A
    /// Lootable stops him even when it is only 0.3 m wide, since he is meant to break it.
    /// </summary>
    [Theory]
    [InlineData("AIObstacle", 0.3f, true)]
    [InlineData("AIObstacle", 1.5f, true)]
    [InlineData("AIObstacle", 4, false)]
    [InlineData("Fence", 1.5f, true)]
    [InlineData("Fence", 4, false)]
    [InlineData("Lootable", 0.3f, false)]
    public void He_runs_past_posts_benches_and_ends_of_fences_and_stops_at_houses_and_things_to_break(string layer, float width, bool isPassed)
    {
        var start = Place;
        Wall(start + new Vector3(0, 1, 1.2f), width, layer);

        _yard.Push(Vector3.UnitZ, 1);
        // The wall's middle is 1.2 m ahead, so 2.5 m is clearly behind it.
        Assert.Equal(isPassed, Place.Z > start.Z + 2.5f);
    }

    [Fact]
    public void He_slides_along_a_wall_that_he_meets_askew()
    {
        // The wall reaches from half a metre on his left to 3.5 m on his right, so he slides along
        // it all the way without coming round its end.
        Wall(Place + new Vector3(1.5f, 1, 1));
        var before = Place;

        _yard.Push(Vector3.Normalize(new Vector3(1, 0, 1)), 0.6f);
        Assert.InRange(Place.X - before.X, 1.8f, 3);
    }

    /// <summary>
    /// The directions include 180 and -90 degrees, where the turn crosses the point at which angles
    /// wrap around.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(45)]
    [InlineData(-90)]
    [InlineData(180)]
    public void After_a_fight_he_turns_smoothly_to_where_he_walks_and_then_obeys_at_once(float yaw)
    {
        var way = Vector3.Transform(Vector3.UnitZ, Angles.Yaw(yaw));
        _yard.Character.Transform.Rotation = Angles.Yaw(yaw - 150);
        _yard.Push(way, 2 * TestWorld.Frame);
        // The push has already turned him, so he is set 150 degrees off his way once more before
        // the smooth turn is asked for.
        _yard.Character.Transform.Rotation = Angles.Yaw(yaw - 150);
        _yard.Model.CallSmoothRotateToEvent(Vector3.Zero);

        _yard.Push(way, 2 * TestWorld.Frame);
        // After two frames he has begun to turn but isn't there yet.
        Assert.InRange(Maths.AngleBetween(way, _yard.Character.Transform.Forward), 10, 150);

        _yard.Push(way, 0.6f);
        // Once the smooth turn is over, two frames are enough to face the opposite way exactly.
        _yard.Push(-way, 2 * TestWorld.Frame);
        Assert.Equal(180, Maths.AngleBetween(way, _yard.Character.Transform.Forward), 0.1f);
    }

    [Theory]
    [InlineData(0, -4, "step_sand")]
    [InlineData(0, 22, "step_grass")]
    [InlineData(25, -28, "step_concrete")]
    public void Feet_sound_like_the_ground(float x, float z, string sound)
    {
        _yard.Dispose();
        _yard = new Yard(Core.GameRun.InFirstLevel());
        _yard.Model.CallSetToEvent(new Vector3(x, 0, z));
        _yard.Steer(Vector3.UnitX, 0.8f);

        var sources = new List<AudioSource>();
        _yard.World.Objects.FindAll(sources);
        Assert.StartsWith(sound, sources.Single(source => source.Object.Name == "Steps").Clip?.Name);
    }

    [Fact]
    public void He_follows_a_path_on_his_own_level_and_then_obeys_the_stick_again()
    {
        var start = Place;
        // The points lie 5 m above and below him, yet he ends at his own height: only the flat
        // part of the path counts.
        _yard.Model.CallProceedByEvent([start + new Vector3(2, 5, 0), start + new Vector3(4, 5, 0), start + new Vector3(4, -5, 3)]);
        _yard.Push(-Vector3.UnitZ, 0.3f);
        Assert.Equal("ProceedTo", _yard.State);

        // On the flat the points are 2 m and 3 m apart, which makes the 5 m of way.
        _yard.Run.Run(5 * GameConfig.Instance.Character.Motion.DurationPerPathDistance);
        Assert.Equal("Motion", _yard.State);
        Assert.True(Vector3.Distance(start + new Vector3(4, 0, 3), Place) < 0.05f, $"He has come from {start} to {Place}.");
    }

    [Fact]
    public void Sent_along_a_path_in_a_fight_he_shoots_again_at_its_end()
    {
        _yard.PutEnemy(new Vector3(0, 0, 4));
        _yard.Run.Until(() => _yard.State == "Attack");

        // He must leave the fight for the path at once, and with the enemy still there come back
        // to it by himself.
        _yard.Model.CallProceedByEvent([Place, Place + new Vector3(2, 0, 0)]);
        Assert.Equal("ProceedTo", _yard.State);
        _yard.Run.Until(() => _yard.State == "Attack");
    }

    [Fact]
    public void Who_dies_on_a_path_stays_there()
    {
        _yard.Model.CallProceedByEvent([Place, Place + new Vector3(8, 0, 0)]);
        _yard.Run.Run(0.5f);
        _yard.Character.ApplyDamage(1000, isCharacter: false);
        var place = Place;
        _yard.Run.Run(2);
        // The place is compared exactly, so not even a remainder of the path may move him.
        Assert.Equal(("Dead", place), (_yard.State, Place));
    }

    [Fact]
    public void The_camera_looks_where_he_goes_and_waits_for_nobody_who_jumps()
    {
        var focus = _yard.Run.Find<CameraFocusPoint>();
        _yard.Steer(Vector3.UnitX, 1);
        // Gives the focus time to settle at its lead of about 1.5 m.
        _yard.Run.Run(3);
        Assert.Equal(1.5f, focus.GetWorldPosition.X - Place.X, 0.2f);

        GeneralSaveHandler.SaveCheckPoint(new Vector3(5, 0, 5));
        _yard.Character.SetCheckointPosition();
        // No frame passes between the jump and this check, so the focus has to jump along and may
        // not glide after him.
        Assert.Equal((new Vector3(5, 0, 5), new Vector3(5, 0, 5)), (Place, focus.GetWorldPosition));

        GameRun.Raise(new CameraEvents.OnCharacterFocusBlock());
        _yard.Push(Vector3.UnitZ, 0.5f);
        // While blocked, the focus sits on him without any lead. After the unblocking it moves
        // ahead again within 0.1 s.
        Assert.True(focus.GetWorldPosition.IsNear(Place));

        GameRun.Raise(new CameraEvents.OnCharacterFocusUnblock());
        _yard.Push(Vector3.UnitZ, 0.1f);
        Assert.False(focus.GetWorldPosition.IsNear(Place));
    }

    [Fact]
    public void However_unevenly_frames_come_he_never_jerks_on_the_screen()
    {
        float[] frames = [0.012f, 0.021f, 0.016f, 0.009f, 0.025f, 0.017f];
        // Brings him and the camera to an even run, so that the start isn't measured as a jerk.
        _yard.Push(Vector3.UnitX, 1);
        var (last, jerk) = (ShownAt(), 0f);

        for (var i = 0; i < 60; i++)
        {
            // The world is stepped here with frames of 9 to 25 ms and not with the usual one, so
            // the stick has to be fed by hand each time.
            _yard.Character.CharacterInput(Vector3.UnitX, 1);
            _yard.World.Step(frames[i % frames.Length]);
            // Keeps the greatest change of his place on the screen from one frame to the next.
            // With a camera that runs along evenly it stays small.
            jerk = MathF.Max(jerk, MathF.Abs(ShownAt() - last));
            last = ShownAt();
        }

        Assert.InRange(jerk, 0, 0.5f);

        float ShownAt() => _yard.World.Cameras.ToScreen(Place).X;
    }

    [Fact]
    public void Checkpoints_save_their_own_place_but_never_in_a_fight()
    {
        var before = GeneralSaveHandler.GetCheckPoint();
        var checkpoint = _yard.Put<CharacterCheckpoint>("character/checkpoint", new Vector3(0, 0, 4));
        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        _yard.Push(Vector3.UnitZ, 0.5f);
        Assert.Equal(before, GeneralSaveHandler.GetCheckPoint());

        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        // He has to leave the checkpoint and come to it again, since the touch during the wave
        // saved nothing.
        _yard.Push(-Vector3.UnitZ, 0.5f);
        _yard.Push(Vector3.UnitZ, 0.5f);
        // What is saved is the checkpoint's own position, not the place where he touched it.
        Assert.Equal(checkpoint.Transform.Position, GeneralSaveHandler.GetCheckPoint());
    }

    public void Dispose() => _yard.Dispose();

    /// <summary>
    /// The position is the middle of a box 2 m high and 0.4 m deep, so a height of 1 stands it on
    /// the ground. The width runs along X.
    /// </summary>
    private void Wall(Vector3 at, float width = 4, string layer = "Default")
    {
        var wall = new SceneObject(_yard.World, "wall") { Layer = _yard.World.Layers[layer] };
        wall.Transform.Position = at;
        wall.Add(new BoxCollider { Size = new Vector3(width, 2, 0.4f) });
        _yard.World.Objects.Place(wall);
    }
}
