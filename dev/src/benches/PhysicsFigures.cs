/*
 * Measures physics, triggers and path finding in a level that is the same in every run. Each
 * figure builds its own Level, whose constructor places ground, obstacles, zones, the player and
 * the enemies before the measuring starts. PlayFrame moves the player, lets enemies and turrets
 * search, and then steps the world, while the figures for rays and overlaps run their queries
 * without any step.
 */
namespace Dev.Benches;

/// <summary>
/// A level of 90 × 90 metres with 600 obstacles and 40 zones in which 500 enemies chase one target round the walls. Every
/// enemy looks for him in each frame, and 20 turrets look for enemies.
/// </summary>
public static class PhysicsFigures
{
    private const int Enemies = 500;
    private const int Turrets = 20;
    private const float Frame = 1f / 60;

    [Figure("siege-500-enemies-frame", "ms")]
    public static double Siege() => Measure.Milliseconds(new Level().PlayFrame);

    [Figure("siege-500-enemies-garbage", "bytes/frame")]
    public static double SiegeGarbage() => Measure.Garbage(new Level().PlayFrame);

    [Figure("rays-1000", "ms")]
    public static double Rays() => Measure.Milliseconds(new Level().CastRays);

    [Figure("overlaps-500", "ms")]
    public static double Overlaps() => Measure.Milliseconds(new Level().LookAround);

    [Figure("triggers-200-zones-500-visitors-frame", "ms")]
    public static double Triggers()
    {
        // No enemies, so that chasing and path finding don't hide the cost of the triggers.
        var level = new Level(enemies: 0);

        for (var i = 0; i < 200; i++)
            level.Put("Zone", new SphereCollider { Radius = 4, IsTrigger = true }, level.Somewhere());

        var visitors = Enumerable.Range(0, 500).Select(_ => level.Put("Enemy", new SphereCollider(), level.Somewhere()).Transform).ToArray();

        return Measure.Milliseconds(() =>
        {
            // Every visitor moves a little before each step, at most 0.05 along z, so the step
            // always has changed positions to check against the zones.
            foreach (var visitor in visitors)
                visitor.Position += new Vector3(0, 0, MathF.Sin((float)level.World.Time.Now) * 0.05f);

            level.World.Step(Frame);
        });
    }

    [Figure("ways-on-90-metres", "ms")]
    public static double Ways()
    {
        var level = new Level(enemies: 0);
        // The way leads from this corner to the opposite one, (43, 0, 43), across the whole field
        // of obstacles.
        var corner = new Vector3(-43, 0, -43);

        return Measure.Milliseconds(() =>
        {
            // Updating an area makes every planned way outdated.
            level.World.Navigation.UpdateArea(Bounds.Around(Vector3.Zero, Vector3.One));
            // The answer is ignored. The step after it belongs to the measured time.
            level.World.Navigation.Plan(corner, -corner, static _ => { });
            level.World.Step(Frame);
        });
    }

    private sealed class Level
    {
        /// <summary>
        /// One seeded sequence serves all places, so the order and number of calls to Somewhere
        /// decide the layout. One more obstacle would move every zone and enemy after it.
        /// </summary>
        private readonly Random _random = new(1);
        private readonly List<NavAgent> _enemies = [];
        /// <summary>
        /// Receives the results of all overlap searches, and has room for every enemy from the
        /// start. Nobody reads it: only the search counts.
        /// </summary>
        private readonly List<Collider> _found = new(Enemies);
        private readonly LayerMask _players;
        private readonly LayerMask _targets;
        private readonly Transform _player;

        public Level(int enemies = Enemies)
        {
            _players = World.Layers.Mask("Player");
            _targets = World.Layers.Mask("Enemy");
            Put("Ground", new BoxCollider { Size = new Vector3(90, 0, 90) }, Vector3.Zero)
                .Add(new NavGround { Size = new Vector2(90), Obstacles = World.Layers.Mask("Lootable") });

            for (var i = 0; i < 600; i++)
                Put("Lootable", new BoxCollider { Size = new Vector3(1, 2, 1) }, Somewhere());

            for (var i = 0; i < 40; i++)
                Put("Zone", new SphereCollider { Radius = 2, IsTrigger = true }, Somewhere());

            var player = Put("Player", new CapsuleCollider { Radius = 0.35f, Height = 1.8f }, Vector3.Zero);
            player.Add(new Body { Mass = 3 });
            _player = player.Transform;

            for (var i = 0; i < enemies; i++)
            {
                var enemy = Put("Enemy", new CapsuleCollider { Radius = 0.35f, Height = 1.8f, Center = new Vector3(0, 0.9f, 0) }, Somewhere());
                enemy.Add<Body>();
                _enemies.Add(enemy.Add<NavAgent>());
            }
        }

        /// <summary>
        /// Set by an initializer, which runs before the constructor's body, so the layers can be
        /// looked up there.
        /// </summary>
        public World World { get; } = new(new WorldOptions { Seed = 1 });

        /// <summary>
        /// Both coordinates lie between -43 and 43, which keeps things two metres inside the edge
        /// of the ground at 45.
        /// </summary>
        public Vector3 Somewhere() => new((_random.NextSingle() * 86) - 43, 0, (_random.NextSingle() * 86) - 43);

        /// <summary>
        /// The layer must be one that the world knows; its name also becomes the object's name.
        /// Collider and position are set before the object is placed.
        /// </summary>
        public SceneObject Put(string layer, Collider collider, Vector3 at)
        {
            var holder = new SceneObject(World, layer) { Layer = World.Layers[layer] };
            holder.Transform.Position = at;
            holder.Add(collider);
            World.Objects.Place(holder);
            return holder;
        }

        public void PlayFrame()
        {
            var angle = (float)World.Time.Now * 0.3f;
            // A circle of radius 20 round the middle, so the enemies' destination changes from
            // frame to frame.
            _player.Position = new Vector3(MathF.Sin(angle), 0, MathF.Cos(angle)) * 20;
            LookAround();

            // The turrets stand in a row from x = -20 to 18, two metres apart, and each searches
            // 12 metres around it.
            for (var turret = 0; turret < Turrets; turret++)
                World.Physics.OverlapSphere(new Vector3((turret * 2) - 20, 0, 5), 12, _targets, _found);

            World.Step(Frame);
        }

        public void LookAround()
        {
            // The destination is set whether or not the search has found the player, so all
            // enemies keep chasing him.
            foreach (var enemy in _enemies)
            {
                World.Physics.OverlapSphere(enemy.Position, 8, _players, _found);
                enemy.Destination = _player.Position;
            }
        }

        public void CastRays()
        {
            for (var i = 0; i < 1000; i++)
            {
                var direction = new Vector3(MathF.Sin(i), 0, MathF.Cos(i));
                // The remainders by 40 and 31 repeat together only after 1240 rays, so all 1000
                // start from different points, with directions spread round the circle.
                World.Physics.Ray(new Vector3((i % 40) - 20, 1, (i % 31) - 15), direction, 30, World.Layers.Visible, out _);
            }
        }
    }
}
