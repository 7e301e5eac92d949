/*
 * Checks how a Body answers moves, pushes, gravity and spin, and how its pose is shown between
 * physics steps. A test puts people and boxes into a PhysicsLab, calls MoveTo or Push or sets a
 * property, advances time with Step or Run and compares the position. xUnit builds a new instance
 * for each test, so no test sees another's world, and Dispose closes the lab, which also fails the
 * test on logged errors.
 */
using System.Numerics;
using Engine;

namespace Tests.Physics;

public sealed class BodyTests : IDisposable
{
    private readonly PhysicsLab _lab = new();

    [Fact]
    public void A_move_is_a_request_for_the_next_step_and_the_last_one_wins()
    {
        var body = _lab.Person(Vector3.Zero);

        // Four frames fit into one step: whoever asks in each of them must not get there four times as fast.
        for (var frame = 0; frame < 4; frame++)
        {
            // Position stays at 0 until the step is due, so all four frames ask for the same
            // target of 0.1 and their requests don't add up to 0.4.
            body.MoveTo(body.Position + new Vector3(0, 0, 0.1f));
            _lab.Step(TestWorld.Frame / 4);
        }

        Assert.Equal(0.1f, body.Position.Z, 1e-5f);

        body.MoveTo(new Vector3(1, 0, 0));
        body.MoveTo(new Vector3(0, 0, 0.3f));
        Assert.Equal(0.1f, body.Position.Z, 1e-5f);
        _lab.Run(0.1f);
        Assert.Equal(new Vector3(0, 0, 0.3f), body.Position);

        // Writing to the Transform is a jump and no request: Position follows at once, without a
        // step.
        body.Transform.Position = new Vector3(7, 0, 7);
        Assert.Equal(new Vector3(7, 0, 7), body.Position);
    }

    [Theory]
    [InlineData(0, 0.02f)]
    [InlineData(-30, 0.02f)]
    [InlineData(0, 5)]
    public void Walls_stop_a_body_and_let_it_slide(float wallAngle, float stride)
    {
        var wall = _lab.Box(new Vector3(0, 1, 2), new Vector3(30, 2, 0.1f));
        wall.Transform.LocalAngles = new Vector3(0, wallAngle, 0);
        var body = _lab.Person(Vector3.Zero);

        for (var i = 0; i < 300; i++)
        {
            // At stride 0.02 an unhindered body gets 3 metres sideways in 300 steps. At stride 5 a
            // single step could leap over a wall that is only 0.1 thick.
            body.MoveTo(body.Position + (new Vector3(0.5f, 0, 1) * stride));
            _lab.Step();
        }

        var seenFromWall = wall.Transform.PointFromWorld(body.Position);
        Assert.True(seenFromWall.X > 1.5f, $"got stuck at {body.Position}");
        Assert.True(seenFromWall.Z < 0 || seenFromWall.X > 15, $"got through to {body.Position}");
        // Contact is half the wall's thickness plus the capsule's radius from its middle: 0.05 +
        // 0.3 = 0.35. Beyond X = 15 the wall has ended, so depth proves nothing there.
        Assert.True(seenFromWall.Z is > -0.36f and < -0.34f || seenFromWall.X > 15, $"doesn't touch the wall at {body.Position}");
        Assert.Equal((0, Vector3.UnitY), (body.Position.Y, body.Transform.Up));
    }

    [Fact]
    public void Standing_on_the_ground_is_no_obstacle_and_a_corner_holds()
    {
        _lab.Box(new Vector3(0, -0.5f, 0), new Vector3(90, 1, 90));
        _lab.Box(new Vector3(0, 1, 2), new Vector3(10, 2, 0.3f));
        _lab.Box(new Vector3(2, 1, 0), new Vector3(0.3f, 2, 10));
        var body = _lab.Person(Vector3.Zero);

        for (var i = 0; i < 200; i++)
        {
            body.MoveTo(body.Position + new Vector3(0.05f, 0, 0.04f));
            _lab.Step();
        }

        // The near faces lie at 2 - 0.15 = 1.85, and the radius of 0.3 leaves 1.55 on both axes.
        Assert.True(Vector3.Distance(new Vector3(1.55f, 0, 1.55f), body.Position) < 0.02f, $"{body.Position}");
    }

    [Fact]
    public void People_push_each_other_by_weight_but_never_into_walls()
    {
        var heavy = _lab.Person(Vector3.Zero, "Enemy");
        var light = _lab.Person(new Vector3(0, 0, 1), "Enemy");
        heavy.Mass = 3;
        _lab.Box(new Vector3(0, 1, 3), new Vector3(10, 2, 0.3f));

        Walk(80);
        // Heavy asks for 80 * 0.02 = 1.6 metres, so staying below that shows that light slows him
        // down. Touching, the two stand 0.6 apart, the sum of their radii.
        Assert.True(light.Position.Z is > 1.6f and < 2.2f, $"{light.Position}");
        Assert.True(heavy.Position.Z is > 1 and < 1.6f, $"{heavy.Position}");

        Walk(300);
        // The wall's face at 2.85 leaves 2.55 for a centre, however long heavy goes on pushing.
        Assert.True(light.Position.Z < 2.56f && heavy.Position.Z < 2.56f, $"{heavy.Position}, {light.Position}");

        void Walk(int steps)
        {
            for (var i = 0; i < steps; i++)
            {
                heavy.MoveTo(heavy.Position + new Vector3(0, 0, 0.02f));
                light.MoveTo(light.Position + new Vector3(0, 0, -0.001f));
                _lab.Step();
            }
        }
    }

    [Fact]
    public void What_moves_into_a_standing_person_shoves_him_aside()
    {
        var person = _lab.Person(Vector3.Zero);
        var passerby = _lab.Person(new Vector3(-0.1f, 0, 0), "Enemy");
        var door = _lab.Box(new Vector3(0, 1, 2), new Vector3(1, 2, 0.3f));
        _lab.Run(0.1f);
        // The two overlap by far, but as neither asks to move, nobody is pushed out.
        Assert.Equal(Vector3.Zero, person.Position);

        passerby.Object.Destroy();
        door.Transform.Position = new Vector3(0, 1, 0.3f);
        _lab.Run(0.1f);
        // The door's face is now at 0.3 - 0.15 = 0.15, so a radius of 0.3 puts the person at
        // -0.15.
        Assert.Equal(-0.15f, person.Position.Z, 0.01f);
    }

    [Fact]
    public void A_push_ignores_the_weight_and_fades()
    {
        var light = _lab.Person(Vector3.Zero);
        var heavy = _lab.Person(new Vector3(5, 0, 0));
        var rock = _lab.Person(new Vector3(9, 0, 0));
        heavy.Mass = 100;
        rock.IsKinematic = true;

        foreach (var body in new[] { light, heavy, rock })
            body.Push(new Vector3(0, 3, 5));

        _lab.Run(2);

        Assert.Equal(1, light.Position.Z, 0.1f);
        // Compared without tolerance: a hundredfold mass must not change the result at all.
        Assert.Equal(light.Position.Z, heavy.Position.Z);
        Assert.Equal((0, Vector3.Zero), (light.Position.Y, light.Velocity));
        Assert.Equal(new Vector3(9, 0, 0), rock.Position);
    }

    [Fact]
    public void With_gravity_a_person_falls_and_lands_on_his_feet()
    {
        _lab.Box(new Vector3(0, 0.5f, 0), new Vector3(4, 1, 4));
        var faller = _lab.Person(new Vector3(1, 4, 0));
        faller.UsesGravity = true;

        _lab.Run(0.5f);
        // Free fall for half a second covers 9.81 * 0.25 / 2, which is 9.81 / 8 or about 1.23
        // metres.
        Assert.Equal(4 - (9.81f / 8), faller.Position.Y, 0.1f);
        _lab.Run(2);
        Assert.Equal(1, faller.Position.Y, 0.01f);

        for (var i = 0; i < 60; i++)
        {
            faller.MoveTo(faller.Position + new Vector3(0, 0, 0.05f));
            _lab.Step();
        }

        // 60 moves of 0.05 lead 3 metres along Z, but the block ends at 2, so he has to drop below
        // its top at 1.
        Assert.True(faller.Position.Z > 2.9f && faller.Position.Y < 1, $"{faller.Position}");
    }

    [Fact]
    public void A_thrown_thing_follows_the_arc_that_was_aimed()
    {
        var grenade = _lab.Ball(new Vector3(0, 1, 0), 0.1f, "Ghost", isTrigger: true).Object.Add<Body>();
        grenade.IsUpright = false;
        grenade.UsesGravity = true;
        grenade.Velocity = new Vector3(0, 4.905f, 3);
        grenade.AngularVelocity = new Vector3(MathF.PI, 0, 0);

        _lab.Run(1);

        // After one second the rise of 4.905 is used up by 9.81 / 2, so the ball is back at height
        // 1 and 3 metres on. The narrow tolerance rules out an integration that drifts from the
        // parabola.
        Assert.True(Vector3.Distance(new Vector3(0, 1, 3), grenade.Position) < 0.001f, $"{grenade.Position}");
        Assert.True(grenade.Transform.Up.Y < -0.99f);
    }

    [Fact]
    public void Frames_between_steps_show_even_motion_and_keep_what_they_set()
    {
        var body = _lab.Person(Vector3.Zero);
        var shown = new List<float>();

        for (var frame = 0; frame < 60; frame++)
        {
            // A request holds for one step, which is three of these frames, so each frame should
            // show a third of 0.3.
            if (frame % 3 == 0)
                body.MoveTo(body.Position + new Vector3(0, 0, 0.3f));

            _lab.Step(TestWorld.Frame / 3);
            shown.Add(body.Transform.Position.Z);
            // Turning the body between steps must neither be overwritten by the next shown pose
            // nor disturb the motion.
            body.Transform.LocalAngles = new Vector3(0, frame, 0);
        }

        for (var frame = 1; frame < shown.Count; frame++)
            Assert.Equal(0.1f, shown[frame] - shown[frame - 1], 0.001f);

        Assert.Equal(59, body.Transform.LocalAngles.Y, 0.01f);

        body.Transform.Position = new Vector3(50, 0, 0);
        // After a jump nothing may be blended with the old place, not even a third of the way into
        // a step.
        _lab.Step(TestWorld.Frame / 3);
        Assert.Equal(new Vector3(50, 0, 0), body.Transform.Position);
    }

    public void Dispose() => _lab.Dispose();
}
