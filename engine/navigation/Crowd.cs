using System.Numerics;

namespace Engine;

/// <summary>
/// All agents. In each step every agent follows its way, slows down or steps aside for those ahead, and is moved apart
/// from those it touches. Their order doesn't matter: all look at the places and velocities from before the step.
/// </summary>
internal sealed class Crowd
{
    private const int Columns = 32;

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
            Avoid(ref _walkers[i], seconds);

        for (var i = 0; i < _count; i++)
            _walkers[i].Agent.Walk(_walkers[i].Next, _walkers[i].Shift, ways, seconds);

        // Last, since listeners may switch agents on and off.
        for (var i = 0; i < _count; i++)
            _walkers[i].Agent.TellArrival();
    }

    private void Gather(Ways? ways, float seconds)
    {
        // An agent that stayed in the array would keep its scene in memory.
        Array.Clear(_walkers, 0, _count);
        _count = 0;

        if (_walkers.Length < _agents.Count)
        {
            Array.Resize(ref _walkers, _agents.Count * 2);
            Array.Resize(ref _sorted, _agents.Count * 2);
        }

        foreach (var agent in _agents)
        {
            var position = agent.Position.Flat();
            var isWalking = agent is { MayMove: true, IsStopped: false };
            var wish = isWalking ? agent.Route.Follow(agent, position, ways, seconds) : Vector3.Zero;

            _walkers[_count] = new Walker
            {
                Number = _count++,
                Agent = agent,
                Position = position,
                Velocity = agent.Velocity,
                Wish = wish,
                Radius = agent.Radius,
                Firmness = agent.Body is { IsKinematic: true } ? 1000 : agent.GivesWay ? 0.2f : isWalking ? 1 : 4,
                GivesWay = agent.GivesWay,
                IsInNobodysWay = agent.Body is { Colliders.Count: 0 },
            };
        }
    }

    /// <summary>Puts the agents in order of the square they stand in. Squares far apart share a number, which does no harm.</summary>
    private void Sort()
    {
        var widest = 0.3f;

        for (var i = 0; i < _count; i++)
            widest = Math.Max(widest, _walkers[i].Radius);

        _cellSize = (widest * 2) + Walker.Notice;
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

        // A counting sort: these are the end indices now, and filling from behind turns them into start indices.
        for (var i = _count - 1; i >= 0; i--)
            _sorted[--_cellStarts[_walkers[i].Column + (_walkers[i].Row * Columns)]] = i;
    }

    private void Avoid(ref Walker walker, float seconds)
    {
        // Agents speed up and turn gradually.
        walker.Next = Vector3.Lerp(walker.Velocity, walker.Wish, Math.Min(seconds * 10, 1));
        FindNeighbours(walker);

        foreach (var neighbour in _neighbours)
            walker.Shift += walker.MakeRoom(_walkers[neighbour]);

        // In a dense crowd an agent is pushed from all sides at once; going all the way would make the crowd jitter.
        walker.Shift = Maths.MoveTowards(Vector3.Zero, walker.Shift * 0.4f, FastestShift * seconds);

        // Two rounds, because stepping aside for one neighbour can lead into another.
        foreach (var neighbour in _neighbours)
            walker.Restrain(_walkers[neighbour], stepsAside: true);

        foreach (var neighbour in _neighbours)
        {
            if (_walkers[neighbour].Wish == Vector3.Zero)
                walker.Restrain(_walkers[neighbour], stepsAside: false);
        }

        var speed = walker.Next.Length();

        if (speed > walker.Agent.MaxSpeed)
            walker.Next *= walker.Agent.MaxSpeed / speed;
    }

    private void FindNeighbours(in Walker walker)
    {
        _neighbours.Clear();

        if (walker.IsInNobodysWay)
            return;

        for (var row = -1; row <= 1; row++)
        {
            for (var column = -1; column <= 1; column++)
            {
                var cell = ((walker.Column + column) & (Columns - 1)) + (((walker.Row + row) & (Columns - 1)) * Columns);

                for (var place = _cellStarts[cell]; place < _cellStarts[cell + 1]; place++)
                {
                    if (walker.Minds(_walkers[_sorted[place]]))
                        _neighbours.Add(_sorted[place]);
                }
            }
        }
    }
}
