using System.Numerics;

namespace Engine;

/// <summary>
/// All agents. In each step everybody follows his way, slows down or steps aside for those ahead, and is moved apart
/// from those he touches. Nobody's turn matters: all look at the places and velocities from before the step.
/// </summary>
internal sealed class Crowd
{
    private const int Columns = 32;

    /// <summary>How long an agent would like to keep going before it bumps into somebody.</summary>
    private const float Foresight = 0.3f;

    /// <summary>Gap within which others matter.</summary>
    private const float Notice = 0.5f;

    private const float FastestShift = 2;

    private readonly List<NavAgent> _agents = [];
    private readonly List<int> _neighbours = new(64);
    private readonly int[] _cellStarts = new int[(Columns * Columns) + 1];
    private Walker[] _walkers = [];
    private int[] _sorted = [];
    private int _count;
    private float _cellSize;

    public void Add(NavAgent agent) => _agents.Add(agent);

    public void Remove(NavAgent agent) => _agents.Remove(agent);

    public void Steer(Ways? ways, float seconds)
    {
        Gather(ways, seconds);
        Sort();

        for (var i = 0; i < _count; i++)
            Avoid(ref _walkers[i], i, seconds);

        for (var i = 0; i < _count; i++)
            _walkers[i].Agent.Walk(_walkers[i].Next, _walkers[i].Shift, ways, seconds);
    }

    private void Gather(Ways? ways, float seconds)
    {
        _count = 0;

        if (_walkers.Length < _agents.Count)
        {
            Array.Resize(ref _walkers, _agents.Count * 2);
            Array.Resize(ref _sorted, _agents.Count * 2);
        }

        // An arrival notice may switch agents on and off, so the list can change on the way.
        for (var i = 0; i < _agents.Count && _count < _walkers.Length; i++)
        {
            var agent = _agents[i];

            if (agent.Body is { Colliders.Count: 0 })
            {
                agent.Stand();
                continue;
            }

            var position = agent.Position.Flat();
            var isWalking = agent is { MayMove: true, IsStopped: false };
            var wish = isWalking ? agent.Route.Follow(agent, position, ways, seconds) : Vector3.Zero;

            _walkers[_count++] = new Walker
            {
                Agent = agent,
                Position = position,
                Velocity = agent.Velocity,
                Wish = wish,
                Radius = agent.Radius,
                Firmness = agent.Body is { IsKinematic: true } ? 1000 : isWalking ? 1 : 4,
            };
        }
    }

    /// <summary>Puts the agents in order of the square they stand in. Squares far apart share a number, which does no harm.</summary>
    private void Sort()
    {
        var widest = 0.3f;

        for (var i = 0; i < _count; i++)
            widest = Math.Max(widest, _walkers[i].Radius);

        _cellSize = (widest * 2) + Notice;
        Array.Clear(_cellStarts);

        for (var i = 0; i < _count; i++)
        {
            ref var walker = ref _walkers[i];
            walker.Column = (int)MathF.Floor(walker.Position.X / _cellSize) & (Columns - 1);
            walker.Row = (int)MathF.Floor(walker.Position.Z / _cellSize) & (Columns - 1);
            _cellStarts[walker.Column + (walker.Row * Columns)]++;
        }

        for (var cell = 1; cell < _cellStarts.Length; cell++)
            _cellStarts[cell] += _cellStarts[cell - 1];

        // So far these are the ends; filled from behind, each square ends up with its start.
        for (var i = _count - 1; i >= 0; i--)
            _sorted[--_cellStarts[_walkers[i].Column + (_walkers[i].Row * Columns)]] = i;
    }

    private void Avoid(ref Walker walker, int index, float seconds)
    {
        // Nobody starts or turns all at once.
        walker.Next = Vector3.Lerp(walker.Velocity, walker.Wish, Math.Min(seconds * 10, 1));
        FindNeighbours(walker, index);

        foreach (var neighbour in _neighbours)
            walker.Shift += MakeRoom(walker, index, _walkers[neighbour], neighbour);

        // In a dense crowd everybody is pushed from all sides at once; going all the way would make it boil.
        walker.Shift = Maths.MoveTowards(Vector3.Zero, walker.Shift * 0.4f, FastestShift * seconds);

        // The second round takes back what stepping aside for one has cost the next.
        foreach (var neighbour in _neighbours)
            walker.Next = Restrain(walker, _walkers[neighbour], stepsAside: true);

        foreach (var neighbour in _neighbours)
        {
            if (_walkers[neighbour].Wish == Vector3.Zero)
                walker.Next = Restrain(walker, _walkers[neighbour], stepsAside: false);
        }

        var speed = walker.Next.Length();

        if (speed > walker.Agent.MaxSpeed)
            walker.Next *= walker.Agent.MaxSpeed / speed;
    }

    private void FindNeighbours(in Walker walker, int index)
    {
        _neighbours.Clear();

        for (var row = -1; row <= 1; row++)
        {
            for (var column = -1; column <= 1; column++)
            {
                var cell = ((walker.Column + column) & (Columns - 1)) + (((walker.Row + row) & (Columns - 1)) * Columns);

                for (var place = _cellStarts[cell]; place < _cellStarts[cell + 1]; place++)
                {
                    var other = _sorted[place];
                    var reach = walker.Radius + _walkers[other].Radius + Notice;

                    if (other != index && Vector3.DistanceSquared(walker.Position, _walkers[other].Position) < reach * reach)
                        _neighbours.Add(other);
                }
            }
        }
    }

    /// <summary>The way out of an overlap. The firmer of the two goes less of it.</summary>
    private static Vector3 MakeRoom(in Walker walker, int index, in Walker other, int otherIndex)
    {
        var between = other.Position - walker.Position;
        var distance = between.Length();
        var overlap = walker.Radius + other.Radius - distance;

        if (overlap <= 0)
            return Vector3.Zero;

        // Two on the very same spot part in opposite directions.
        var away = distance > 1e-4f
            ? -between / distance
            : Vector3.Transform(Vector3.UnitX, Quaternion.CreateFromAxisAngle(Vector3.UnitY, Math.Min(index, otherIndex)))
                * (index < otherIndex ? 1 : -1);

        return away * (overlap * other.Firmness / (walker.Firmness + other.Firmness));
    }

    /// <summary>Takes away what would lead into somebody soon. Stepping aside turns half of it into a way round him.</summary>
    private static Vector3 Restrain(in Walker walker, in Walker other, bool stepsAside)
    {
        var between = other.Position - walker.Position;
        var distance = between.Length();
        var towards = distance > 1e-4f ? between / distance : Vector3.Zero;
        var room = Math.Max(distance - walker.Radius - other.Radius, 0) / Foresight;
        var closing = Vector3.Dot(walker.Next, towards);
        var excess = Math.Min(closing, closing - Vector3.Dot(other.Velocity, towards) - room);

        if (excess <= 0)
            return walker.Next;

        var next = walker.Next - (towards * excess);

        if (!stepsAside)
            return next;

        // On the side where the way leads anyhow.
        var aside = new Vector3(-towards.Z, 0, towards.X);
        return next + (aside * (Vector3.Dot(walker.Wish, aside) >= 0 ? excess / 2 : -excess / 2));
    }

    private struct Walker
    {
        public NavAgent Agent;
        public Vector3 Position;
        public Vector3 Velocity;
        public Vector3 Wish;
        public Vector3 Next;
        public Vector3 Shift;
        public float Radius;
        public float Firmness;
        public int Column;
        public int Row;
    }
}
