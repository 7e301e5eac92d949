/*
 * Checks how agents find their way round walls, trees and each other, and when they report their
 * arrival. Each test sets up walls and agents in its own Field, gives the agents a Destination and
 * advances the field's Lab. It then compares positions, mostly with tolerances, since steering
 * does not end on an exact point. The agents start from rest and do nothing until a destination is
 * set.
 */
using System.Numerics;
using Engine;

namespace Tests.Navigation;

public sealed class AgentTests : IDisposable
{
    private readonly Field _field = new();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_agent_walks_round_a_wall_and_tells_once_that_it_has_arrived(bool hasBody)
    {
        var wall = _field.Wall(Vector3.Zero, 8, 0.5f);
        var agent = _field.Agent(new Vector3(0, 0, -3), hasBody);
        var arrivals = 0;
        agent.Arrived += () => arrivals++;
        _field.Lab.Run(0.5f);
        Assert.Equal(new Vector3(0, 0, -3), agent.Position);

        agent.Destination = new Vector3(0, 0, 3);

        for (var i = 0; i < 600; i++)
        {
            _field.Lab.Step();
            // Checked at each step, because a shortcut through the wall would not show in the
            // final position.
            Assert.True(Vector3.Distance(wall.NearestPoint(agent.Position), agent.Position) > 0.28f, $"in the wall at {agent.Position}");
            Assert.True(agent.Velocity.Length() < agent.MaxSpeed + 0.01f);
        }

        // The agent stood at its goal for many of these steps, yet the event came once. A new
        // destination makes it ready to be raised again, as the second arrival below shows.
        Assert.Equal((1, true), (arrivals, agent.HasReached));
        Assert.True(Vector3.Distance(new Vector3(0, 0, 3), agent.Position) < 0.1f, $"{agent.Position}");

        agent.Destination = new Vector3(3, 0, 3);
        _field.Lab.Run(3);
        Assert.Equal(2, arrivals);
        Assert.True(agent.Transform.Forward.X > 0.99f, $"faces {agent.Transform.Forward}");
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.12f)]
    [InlineData(0.24f)]
    [InlineData(0.36f)]
    [InlineData(0.48f)]
    public void A_destination_on_an_obstacle_is_approached_closely_wherever_it_stands(float x)
    {
        var fence = _field.Wall(new Vector3(x, 0, 0), 0.3f, 9);
        var agent = _field.Agent(new Vector3(6, 0, 1));
        var hasArrived = false;
        agent.Arrived += () => hasArrived = true;

        // Half the fence's thickness of 0.3 from its centre, so the goal lies on the face turned
        // to the agent. The five values of x shift the whole scene slightly, and the result must
        // not depend on that.
        agent.Destination = new Vector3(x + 0.15f, 0, 1);
        _field.Lab.Run(5);

        // Arrived tells that the agent has come as near as it can, HasReached that it is really at
        // the goal. Here only the first is true.
        Assert.Equal((true, false), (hasArrived, agent.HasReached));
        Assert.InRange(Vector3.Distance(agent.Destination, agent.Position), 0.3f, 0.6f);
        Assert.InRange(Vector3.Distance(fence.NearestPoint(agent.Position), agent.Position), 0.3f, 0.6f);
    }

    [Fact]
    public void Switches_hold_the_agent_and_a_new_destination_lets_a_stopped_one_go_on()
    {
        var agent = _field.Agent(Vector3.Zero);
        agent.Destination = new Vector3(9, 0, 0);
        agent.MayTurn = false;
        _field.Lab.Run(1);
        // It walks along X while still facing Z, as turning is switched off and moving is not.
        Assert.True(agent.Position.X > 1 && agent.Transform.Forward.Z > 0.99f);

        agent.MayMove = false;
        Assert.True(StandsStill());
        agent.MayMove = true;
        Assert.False(StandsStill());

        agent.IsStopped = true;
        Assert.True(StandsStill());
        // The same place as before, but setting it again is enough to lift the stop.
        agent.Destination = new Vector3(9, 0, 0);
        Assert.False(StandsStill());

        bool StandsStill()
        {
            // Time to slow down or set off before measuring. Each call therefore moves the world
            // on by 0.7 seconds.
            _field.Lab.Run(0.5f);
            var before = agent.Position;
            _field.Lab.Run(0.2f);
            return Vector3.Distance(before, agent.Position) < 0.001f;
        }
    }

    [Fact]
    public void An_agent_that_was_pushed_between_trees_finds_out_again()
    {
        _field.Wall(new Vector3(0, 0, -1), 12, 0.9f);
        Tree(new Vector3(0, 0, 0.95f));
        Tree(new Vector3(-1.86f, 0, -0.25f));
        // The agent stands in a pocket: about 0.9 is free between the first trunk and the wall,
        // and about 1.0 between the two trunks.
        var agent = _field.Agent(new Vector3(-0.73f, 0, 0.18f));

        agent.Destination = new Vector3(2.9f, 0, 2.4f);
        _field.Lab.Run(8);

        Assert.True(agent.HasReached, $"stands at {agent.Position}");

        // The centre at half the height puts the foot of the trunk on the ground.
        void Tree(Vector3 at) => _field.Lab.Put(new CapsuleCollider { Radius = 0.6f, Height = 2.4f, Center = new Vector3(0, 1.2f, 0) }, at);
    }

    [Fact]
    public void A_push_adds_to_the_way_and_fades()
    {
        var agent = _field.Agent(Vector3.Zero);
        agent.Destination = new Vector3(15, 0, 0);
        _field.Lab.Run(1);

        agent.Get<Body>()!.Push(new Vector3(0, 0, 8));
        _field.Lab.Run(1.5f);

        Assert.InRange(agent.Position.Z, 0.8f, 2);
        Assert.InRange(agent.Position.X, 4, 5.1f);
        // The agent is still on its way to X = 15, so the body's velocity holds only the push,
        // which has faded, and not the walking.
        Assert.InRange(agent.Get<Body>()!.Velocity.Length(), 0, 0.01f);
    }

    [Fact]
    public void A_chase_follows_a_target_that_moves_behind_walls()
    {
        _field.Wall(new Vector3(0, 0, 0), 8, 0.5f);
        var hunter = _field.Agent(new Vector3(0, 0, -4));
        hunter.MaxSpeed = 3;
        var target = new Vector3(0, 0, 2);

        for (var i = 0; i < 600; i++)
        {
            target.X = MathF.Sin(i / 60f) * 2;
            // Set anew at each step, so a changed destination must not make the hunter stop or
            // begin again.
            hunter.Destination = target;
            _field.Lab.Step();
        }

        Assert.True(Vector3.Distance(target, hunter.Position) < 0.5f, $"{hunter.Position} chases {target}");
    }

    [Fact]
    public void A_crowd_spreads_round_its_goal_the_same_way_each_time()
    {
        var first = Crowd(_field);
        using var other = new Field();

        // Compared exactly, without tolerance: two separate fields must compute the very same
        // places.
        Assert.Equal(first, Crowd(other));
        Assert.True(first.Max(place => place.Length()) < 5);

        for (var one = 0; one < first.Length; one++)
        {
            for (var two = 0; two < one; two++)
                Assert.True(Vector3.Distance(first[one], first[two]) > 0.45f, $"{first[one]} and {first[two]} share a place");
        }

        static Vector3[] Crowd(Field field)
        {
            // Columns run from -15 to -12 and rows from 0 to 7. Agents 0 and 4 both start at (-15,
            // 0, 0), and so do other pairs, so even agents on one spot must be parted, and in a
            // repeatable way.
            var agents = Enumerable.Range(0, 60).Select(i => field.Agent(new Vector3(-15 + (i % 4), 0, i / 8))).ToArray();

            foreach (var agent in agents)
                agent.Destination = Vector3.Zero;

            field.Lab.Run(14);
            return [.. agents.Select(agent => agent.Position)];
        }
    }

    [Fact]
    public void Agents_pass_through_one_whose_collider_is_off()
    {
        var corpse = _field.Agent(Vector3.Zero);
        corpse.Get<Body>()!.IsKinematic = true;
        corpse.Get<Collider>()!.Enabled = false;
        var walker = _field.Agent(new Vector3(-3, 0, 0));
        walker.Destination = new Vector3(3, 0, 0);

        for (var i = 0; i < 200; i++)
        {
            _field.Lab.Step();
            // Any step aside would show in Z, as the straight way leads right through the corpse.
            Assert.Equal(0, walker.Position.Z, 0.001f);
        }

        Assert.True(walker.HasReached);
        Assert.Equal(Vector3.Zero, corpse.Position);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_those_who_give_way_let_others_through(bool giveWay)
    {
        // From wall to wall.
        _field.Wall(new Vector3(0, 0, 6), 0.5f, 9);
        // Each wall is 9 long, so the two leave a gap from Z = -1.5 to 1.5. The five agents at
        // -1.2 to 1.2 fill it, and there is no short way round.
        _field.Wall(new Vector3(0, 0, -6), 0.5f, 9);

        for (var i = -2; i <= 2; i++)
            _field.Agent(new Vector3(0, 0, i * 0.6f)).GivesWay = giveWay;

        var walker = _field.Agent(new Vector3(-3, 0, 0));
        walker.Destination = new Vector3(3, 0, 0);
        _field.Lab.Run(4);

        Assert.Equal(giveWay, walker.HasReached);
    }

    [Fact]
    public void Steady_steps_allocate_nothing()
    {
        _field.Wall(Vector3.Zero, 8, 0.5f);

        for (var i = 0; i < 50; i++)
            _field.Agent(new Vector3((i % 10) - 5, 0, -9 + (i / 10))).Destination = new Vector3(0, 0, 9);

        // Lets paths be found and buffers grow first, so that only steady walking is measured.
        _field.Lab.Run(2);
        Assert.Equal(0, Garbage.Of(() => _field.Lab.Run(1)));
    }

    public void Dispose() => _field.Dispose();
}
