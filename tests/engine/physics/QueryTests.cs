/*
 * Checks the questions that can be put to the physics world: rays, overlaps and cast spheres. Some
 * tests compare with figures worked out by hand, while two compare many random cases with a second
 * way to the answer, the Jitter library for rays and small steps for cast spheres. Colliders come
 * from a PhysicsLab, and most questions are asked without a step in between, since answers must
 * fit the present state.
 */
using System.Numerics;
using Engine;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;

namespace Tests.Physics;

public sealed class QueryTests : IDisposable
{
    private readonly PhysicsLab _lab = new();
    private readonly List<Collider> _found = [];

    [Theory]
    [InlineData("sphere")]
    [InlineData("capsule")]
    [InlineData("box")]
    public void Rays_agree_with_the_physics_library(string kind)
    {
        Collider collider = kind switch
        {
            "sphere" => new SphereCollider { Radius = 0.7f },
            "capsule" => new CapsuleCollider { Radius = 0.4f, Height = 2 },
            _ => new BoxCollider { Size = new Vector3(1, 2, 0.5f) },
        };
        // The library's capsule takes the length between its round ends, the engine's the whole
        // height: 2 - 2 * 0.4 = 1.2.
        RigidBodyShape reference = kind switch
        {
            "sphere" => new SphereShape(0.7f),
            "capsule" => new CapsuleShape(0.4f, 1.2f),
            _ => new BoxShape(1, 2, 0.5f),
        };
        var turn = Quaternion.CreateFromYawPitchRoll(0.5f, 1, 0.3f);
        _lab.Put(collider, new Vector3(3, 1, 2)).Transform.Rotation = turn;
        // A fixed seed gives the same rays in each run, so a failure can be repeated.
        var random = new Random(1);
        var hits = 0;

        for (var i = 0; i < 2000; i++)
        {
            var origin = new Vector3(3, 1, 2) + new Vector3(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f, random.NextSingle() - 0.5f) * 8;
            // One random number serves all three axes, so targets lie on a short diagonal through
            // the centre, and many rays hit while some miss.
            var direction = Vector3.Normalize(new Vector3(3, 1, 2) + new Vector3(random.NextSingle() - 0.5f) - origin);
            // A ray that starts inside a collider doesn't count as hitting it, hence the demand
            // for a distance above zero.
            var isExpected = NarrowPhase.RayCast(
                reference, turn, new Vector3(3, 1, 2), origin, direction, out var distance, out var normal) && distance > 0;
            var isHit = _lab.Physics.Ray(origin, direction, 100, LayerMask.All, out var hit);

            // Rays that merely graze the surface are a matter of taste.
            if (MathF.Abs(Vector3.Dot(isHit ? hit.Normal : normal, direction)) < 0.02f)
                continue;

            Assert.Equal(isExpected, isHit);

            if (!isHit)
                continue;

            hits++;
            Assert.Equal(distance, hit.Distance, 0.01f);
            // From 0.1 above the surface, the nearest point is the hit itself only if both the
            // point and the normal are right.
            Assert.True(Vector3.Distance(collider.NearestPoint(hit.Point + (hit.Normal * 0.1f)), hit.Point) < 0.001f);
        }

        // Guards against a test that passes because nearly all rays missed or were skipped.
        Assert.True(hits > 500);
    }

    [Fact]
    public void A_ray_finds_the_nearest_or_all_and_can_look_through_triggers()
    {
        var far = _lab.Ball(new Vector3(0, 0, 8));
        var near = _lab.Ball(new Vector3(0, 0, 4), isTrigger: true);
        _lab.Ball(new Vector3(0, 0, 0.2f), name: "around the origin");
        _lab.Ball(new Vector3(0, 0, 2), layer: "Ghost");
        var hits = new List<RayHit>();

        Assert.True(_lab.Physics.Ray(Vector3.Zero, Vector3.UnitZ, float.PositiveInfinity, _lab.World.Layers.Mask("Default"), out var hit));
        // Near's surface is at 4 - 0.5 = 3.5. The ball around the origin comes earlier but
        // contains the start, and the one at 2 is on a layer outside the mask.
        Assert.Equal((near, 3.5f, -Vector3.UnitZ), (hit.Collider, hit.Distance, hit.Normal));

        Assert.True(_lab.Physics.Ray(Vector3.Zero, Vector3.UnitZ, 100, _lab.World.Layers.Mask("Default"), out hit, triggers: false));
        Assert.Same(far, hit.Collider);

        // Far begins at 7.5, just out of reach of 7.4.
        _lab.Physics.RayAll(Vector3.Zero, Vector3.UnitZ, 7.4f, _lab.World.Layers.Mask("Default"), hits);
        Assert.Equal([near], hits.Select(found => found.Collider));

        Assert.False(_lab.Physics.Ray(Vector3.Zero, Vector3.Zero, 100, LayerMask.All, out _));
        // The distance is in metres, whatever the length of the direction: 7.5 and not 2.5.
        Assert.True(far.Ray(Vector3.Zero, new Vector3(0, 0, 3), 100, out hit));
        Assert.Equal(7.5f, hit.Distance);
    }

    [Fact]
    public void Queries_see_poses_switches_sizes_and_layers_of_this_moment()
    {
        var parent = new SceneObject(_lab.World, "parent");
        _lab.World.Objects.Place(parent);
        var ball = _lab.Ball(Vector3.Zero, 1);
        ball.Transform.SetParent(parent.Transform);

        parent.Transform.Position = new Vector3(10, 0, 0);
        Assert.True(IsAt(10));
        Assert.False(IsAt(0));

        parent.Transform.LocalScale = new Vector3(3);
        // Radius 1 scaled by 3 reaches from 7 to 13. With the later radius of 0.5 it starts at
        // 8.5, out of reach of a probe at 7.5. No step runs in this test, so each change has to
        // count at once.
        Assert.True(IsAt(7.5f));
        Assert.Equal(new Vector3(7, -3, -3), ball.Bounds.Min);
        Assert.Equal(1, ball.Radius);

        ball.Radius = 0.5f;
        Assert.False(IsAt(7.5f));

        parent.SetActive(false);
        Assert.False(IsAt(10));

        parent.SetActive(true);
        ball.Object.Layer = _lab.World.Layers["Ghost"];
        Assert.False(IsAt(10));

        bool IsAt(float x) => _lab.Physics.Touches(new Vector3(x, 0, 0), 0.1f, _lab.World.Layers.Mask("Default"));
    }

    [Fact]
    public void An_overlap_lists_each_collider_once_in_the_same_order()
    {
        var people = Enumerable.Range(0, 40).Select(i => _lab.Person(new Vector3(i * 0.1f, 0, 0)).Get<CapsuleCollider>()!).ToArray();
        people[7].Enabled = false;

        _lab.Physics.OverlapSphere(Vector3.Zero, 2, LayerMask.All, _found);
        var first = _found.ToArray();
        people[0].Transform.Position += new Vector3(0.01f, 0, 0);
        // The same list is passed again, so the query must clear it first. The small shift before
        // must not change the order either.
        _lab.Physics.OverlapSphere(Vector3.Zero, 2, LayerMask.All, _found);

        // The lowest point of a capsule's axis is 0.3 up, so it touches up to x = sqrt(2.3² -
        // 0.3²), about 2.28. That is numbers 0 to 22, less the disabled one.
        Assert.Equal(22, first.Length);
        Assert.Equal(first, _found);
        Assert.Equal(first.Length, first.Distinct().Count());
    }

    [Fact]
    public void A_cast_sphere_stops_at_the_first_thing_it_touches()
    {
        var wall = _lab.Box(new Vector3(0, 1, 6), new Vector3(20, 2, 0.4f));
        _lab.Ball(new Vector3(3, 1, 3), 0.5f);
        _lab.Box(new Vector3(0, 1, -20), Vector3.One);

        Assert.True(_lab.Physics.SphereCast(new Vector3(0, 1, 0), 1, Vector3.UnitZ * 5, 100, LayerMask.All, out var hit));
        Assert.Same(wall, hit.Collider);
        // The wall's face is at 5.8, and the sphere's centre stops one radius earlier. The ball is
        // 3 to the side, more than the 1.5 of both radii.
        Assert.Equal(4.8f, hit.Distance, 0.01f);
        Assert.Equal(5.8f, hit.Point.Z, 0.01f);
        Assert.True(hit.Normal.Z < -0.99f);

        Assert.False(_lab.Physics.SphereCast(new Vector3(0, 1, 0), 1, Vector3.UnitZ, 4.7f, LayerMask.All, out _));
        Assert.True(_lab.Physics.SphereCast(new Vector3(0, 1, 5), 1, -Vector3.UnitZ, 10, LayerMask.All, out hit));
        // Unlike a ray, a sphere that already touches something at the start reports it at
        // distance 0, even when it is cast away from it.
        Assert.Equal((wall, 0), (hit.Collider, hit.Distance));
    }

    [Fact]
    public void A_cast_sphere_meets_what_it_would_touch_in_small_steps()
    {
        var random = new Random(2);
        Collider[] colliders =
        [
            _lab.Put(new CapsuleCollider { Radius = 0.35f, Height = 1.8f }, Vector3.Zero),
            _lab.Put(new BoxCollider { Size = new Vector3(2, 0.3f, 1) }, Vector3.Zero),
            _lab.Put(new SphereCollider { Radius = 0.6f }, Vector3.Zero),
        ];

        for (var i = 0; i < 300; i++)
        {
            foreach (var collider in colliders)
                collider.Transform.SetPose(Anywhere(3), Quaternion.Normalize(new Quaternion(Anywhere(1), random.NextSingle())));

            var (start, way, radius) = (Anywhere(6), Anywhere(6), random.NextSingle() * 0.5f);
            var length = way.Length();
            var touched = 0f;

            // Finds the first touch by brute force; if there is none, touched ends up beyond
            // length.
            while (touched <= length && !_lab.Physics.Touches(start + (way / length * touched), radius, LayerMask.All))
                touched += 0.01f;

            var isHit = _lab.Physics.SphereCast(start, radius, way, length, LayerMask.All, out var hit);

            // Small steps may miss what is merely grazed.
            Assert.True(isHit || touched > length, $"cast {i} went through something at {touched}");
            // The cast may hit earlier than the steps, which can skip a brief touch, but not
            // later. The next check makes sure that an early hit is a real one.
            Assert.True(!isHit || hit.Distance <= touched + 0.001f, $"cast {i} hit at {hit.Distance} instead of {touched}");
            Assert.True(!isHit || _lab.Physics.Touches(start + (way / length * hit.Distance), radius + 0.01f, LayerMask.All), $"cast {i} hit nothing");
        }

        Vector3 Anywhere(float size) => new Vector3(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f, random.NextSingle() - 0.5f) * size;
    }

    [Fact]
    public void Queries_allocate_nothing()
    {
        var hits = new List<RayHit>();
        var thing = _lab.Ball(new Vector3(0, 0, 5), 1);
        _lab.Box(new Vector3(0, 0, 8), Vector3.One);

        Assert.Equal(0, Garbage.Of(Ask));

        void Ask()
        {
            for (var i = 0; i < 100; i++)
            {
                // Moving the ball each time makes the queries deal with a changed pose, so the
                // cost of that is measured too.
                thing.Transform.Position += new Vector3(0, 0, 0.001f);
                _lab.Physics.OverlapSphere(new Vector3(0, 0, 5), 3, LayerMask.All, _found);
                _lab.Physics.RayAll(Vector3.Zero, Vector3.UnitZ, 100, LayerMask.All, hits);
                _lab.Physics.SphereCast(Vector3.Zero, 0.5f, Vector3.UnitZ, 100, LayerMask.All, out _);
            }
        }
    }

    public void Dispose() => _lab.Dispose();
}
