using System.Numerics;

namespace Engine;

public enum ParticleShape
{
    /// <summary>A ball: smoke, fire, dust.</summary>
    Ball,

    /// <summary>A chunky bit of something broken.</summary>
    Bit,

    /// <summary>A flat ring on the ground that grows.</summary>
    Ring,

    /// <summary>A thin wedge along its flight: sparks and rain.</summary>
    Streak,

    /// <summary>A four-pointed star that faces the camera: muzzle flashes and glints.</summary>
    Star,

    /// <summary>Soft light that faces the camera.</summary>
    Glow,

    /// <summary>The system's own <see cref="ParticleSystem.Model"/>.</summary>
    Model,
}

/// <summary>One live particle, in the world, or in its object's space if the system <see cref="ParticleSystem.FollowsObject"/>.</summary>
public struct Particle
{
    public Vector3 Position;
    public Vector3 Velocity;

    /// <summary>Seconds until it vanishes.</summary>
    public float Remaining;

    public float Lifetime;
    public float Size;
    public Color Color;

    /// <summary>What it tumbles about, and by how many radians a second.</summary>
    public Vector3 SpinAxis;

    public float Spin;
    public float Angle;

    /// <summary>From 0 at its birth to 1 at its end.</summary>
    public readonly float Age => 1 - (Remaining / Lifetime);
}

/// <summary>
/// Throws out bits, balls, rings and light. Playing, stopping and clearing include the systems on child objects.
/// No emission is ever refused, and game code may read every live particle.
/// </summary>
public sealed class ParticleSystem : Component
{
    private Particle[] _particles = new Particle[16];
    private int _count;
    private float _clock;
    private float _owed;
    private bool _owesNotice;

    /// <summary>All particles have vanished after the system had played out or was stopped.</summary>
    public event Action? Stopped;

    [Authored]
    public ParticleShape Shape { get; set; }

    [Authored]
    public Model? Model { get; set; }

    /// <summary>Tints the particles; a piece of wood and one of iron differ in nothing else.</summary>
    [Authored]
    public Material? Material { get; set; }

    /// <summary>Begins by itself each time its object becomes active.</summary>
    [Authored]
    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>Seconds of emission in one round.</summary>
    [Authored]
    public float Duration { get; set; } = 1;

    [Authored]
    public bool Loops { get; set; }

    /// <summary>Seconds before the first round.</summary>
    [Authored]
    public float Delay { get; set; }

    /// <summary>Particles thrown at once at the beginning of each round.</summary>
    [Authored]
    public int Burst { get; set; }

    /// <summary>Particles a second during a round.</summary>
    [Authored]
    public float Rate { get; set; }

    [Authored]
    public FloatRange Lifetime { get; set; } = 1;

    [Authored]
    public FloatRange Speed { get; set; } = 1;

    [Authored]
    public FloatRange Size { get; set; } = 0.2f;

    /// <summary>Where the particles fly, in the object's space.</summary>
    [Authored]
    public Vector3 Direction { get; set; } = Vector3.UnitY;

    /// <summary>Degrees by which particles may stray from <see cref="Direction"/>; 180 is every way.</summary>
    [Authored]
    public float Spread { get; set; } = 30;

    /// <summary>Particles begin within a ball of this size, flattened by <see cref="Area"/>.</summary>
    [Authored]
    public float Radius { get; set; }

    /// <summary>Stretches the ball in which particles begin: (1, 0, 1) is a disc on the ground.</summary>
    [Authored]
    public Vector3 Area { get; set; } = Vector3.One;

    /// <summary>Particles begin on the rim of that ball or disc and fly away from its middle, instead of along <see cref="Direction"/>.</summary>
    [Authored]
    public bool Outward { get; set; }

    [Authored]
    public Color StartColor { get; set; } = Color.White;

    /// <summary>Colours from birth to end, evenly spaced; each is multiplied by the start colour.</summary>
    [Authored]
    public Color[] Colors { get; set; } = [];

    /// <summary>Shares of the start size from birth to end, evenly spaced.</summary>
    [Authored]
    public float[] Sizes { get; set; } = [];

    /// <summary>How much the particles shine by themselves, from 0 to 1.</summary>
    [Authored]
    public float Glow { get; set; }

    /// <summary>Metres a second by which particles fall faster each second; below 0 they rise.</summary>
    [Authored]
    public float Gravity { get; set; }

    /// <summary>Share of the speed that the air takes each second.</summary>
    [Authored]
    public float Drag { get; set; }

    /// <summary>Turns a second, either way.</summary>
    [Authored]
    public FloatRange Spin { get; set; }

    /// <summary>Particles come to rest on the ground instead of falling through it.</summary>
    [Authored]
    public bool Lands { get; set; }

    /// <summary>Particles stay with the moving object instead of being left behind.</summary>
    [Authored]
    public bool FollowsObject { get; set; }

    [Authored]
    public bool UsesRealTime { get; set; }

    /// <summary>In a round: throwing particles, or about to.</summary>
    public bool IsEmitting { get; private set; }

    /// <summary>Emitting, or with particles left in the air.</summary>
    public bool IsPlaying => IsEmitting || _count > 0;

    /// <summary>The live particles; good until the next frame.</summary>
    public ReadOnlySpan<Particle> Particles => _particles.AsSpan(0, _count);

    /// <summary>Begins the first round anew.</summary>
    public void Play() => ForAll(static system => system.Begin());

    /// <summary>Throws no more particles. Live ones fade, or vanish at once if asked to.</summary>
    public void Stop(bool clear = false) => ForAll(clear ? static system => system.End(true) : static system => system.End(false));

    /// <summary>Throws exactly so many particles now, playing or not.</summary>
    public void Emit(int count)
    {
        for (; count > 0; count--)
            EmitOne();
    }

    protected internal override void OnEnable()
    {
        World.Particles.Add(this);

        if (PlaysOnEnable)
            Begin();
    }

    protected internal override void OnDisable()
    {
        World.Particles.Remove(this);
        (_count, IsEmitting, _owesNotice) = (0, false, false);
    }

    internal void Advance(float seconds)
    {
        Age(seconds);

        if (IsEmitting)
            AdvanceRound(seconds);

        if (!_owesNotice || IsPlaying)
            return;

        _owesNotice = false;
        World.Log.Guard(this, static system => system.Stopped?.Invoke());
    }

    private void ForAll(Action<ParticleSystem> action)
    {
        var all = World.Particles.SpareLists.Take();
        Object.GetAllInChildren(all);

        foreach (var system in all)
        {
            if (system.IsRunning)
                action(system);
        }

        World.Particles.SpareLists.GiveBack(all);
    }

    private void Begin()
    {
        (IsEmitting, _clock, _owed, _owesNotice) = (true, -Delay, 0, true);

        if (Delay <= 0)
            Emit(Burst);
    }

    private void End(bool clear)
    {
        IsEmitting = false;

        if (clear)
            _count = 0;
    }

    private void AdvanceRound(float seconds)
    {
        var before = _clock;
        _clock += seconds;

        if (before < 0 && _clock >= 0)
            Emit(Burst);

        // A loop goes straight on into its next round.
        var emitted = (Loops ? _clock : Math.Min(_clock, Duration)) - Math.Max(before, 0);
        _owed += Math.Max(emitted, 0) * Rate;
        Emit((int)_owed);
        _owed -= (int)_owed;

        if (_clock < Duration)
            return;

        if (!Loops)
        {
            IsEmitting = false;
            return;
        }

        _clock = Duration <= 0 ? 0 : _clock % Duration;
        Emit(Burst);
    }

    private void EmitOne()
    {
        if (_count == _particles.Length)
            Array.Resize(ref _particles, _count * 2);

        var random = World.Particles.Random;
        var place = InBall(random) * Area;

        if (Outward)
            place = place.Direction();

        var way = (Outward ? place : Stray(Direction.Direction())) * Speed.Pick(random);
        place *= Radius;
        var lifetime = Math.Max(Lifetime.Pick(random), 1e-3f);
        var tumble = InBall(random).Direction();

        _particles[_count++] = new Particle
        {
            Position = FollowsObject ? place : Transform.PointToWorld(place),
            Velocity = FollowsObject ? way : Transform.DirectionToWorld(way),
            Lifetime = lifetime,
            Remaining = lifetime,
            Size = Size.Pick(random),
            Color = StartColor,

            // Models have no undersides, so they stay upright.
            SpinAxis = Shape == ParticleShape.Model || tumble == Vector3.Zero ? Vector3.UnitY : tumble,
            Spin = Spin.Pick(random) * MathF.Tau,
            Angle = random.Range(0, MathF.Tau),
        };
    }

    /// <summary>A direction within the spread, with equal chances for equal patches of the sphere.</summary>
    private Vector3 Stray(Vector3 direction)
    {
        if (Spread <= 0 || direction == Vector3.Zero)
            return direction;

        var along = World.Particles.Random.Range(MathF.Cos(Math.Min(Spread, 180) * Angles.ToRadians), 1);
        var around = World.Particles.Random.Range(0, MathF.Tau);
        var side = Vector3.Normalize(Vector3.Cross(direction, MathF.Abs(direction.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
        var third = Vector3.Cross(direction, side);
        return (direction * along) + (((side * MathF.Cos(around)) + (third * MathF.Sin(around))) * MathF.Sqrt(1 - (along * along)));
    }

    private static Vector3 InBall(RandomSource random)
    {
        while (true)
        {
            var point = new Vector3(random.Range(-1, 1), random.Range(-1, 1), random.Range(-1, 1));

            if (point.LengthSquared() <= 1)
                return point;
        }
    }

    private void Age(float seconds)
    {
        var kept = 0;
        var slowing = MathF.Exp(-Drag * seconds);

        for (var i = 0; i < _count; i++)
        {
            ref var particle = ref _particles[i];
            particle.Remaining -= seconds;

            if (particle.Remaining <= 0)
                continue;

            particle.Velocity = (particle.Velocity * slowing) - new Vector3(0, Gravity * seconds, 0);
            particle.Position += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;

            if (Lands && particle.Velocity.Y < 0 && particle.Position.Y < particle.Size / 2)
                Land(ref particle);

            _particles[kept++] = particle;
        }

        _count = kept;
    }

    private static void Land(ref Particle particle)
    {
        particle.Position.Y = particle.Size / 2;
        particle.Velocity = new Vector3(particle.Velocity.X * 0.5f, particle.Velocity.Y * -0.35f, particle.Velocity.Z * 0.5f);
        particle.Spin *= 0.5f;

        if (particle.Velocity.Y < 0.5f)
            (particle.Velocity, particle.Spin) = (Vector3.Zero, 0);
    }
}
