using System.Numerics;

namespace Engine;

/// <summary>
/// The way to one goal from every cell that is connected to it. However many agents share the goal, it is worked out once.
/// </summary>
internal sealed class FlowField(NavGrid grid)
{
    private const byte None = 255;
    private const int Straight = 5;
    private const int Diagonal = 7;

    private readonly byte[] _directions = new byte[grid.Count];

    public int Goal { get; private set; } = -1;

    /// <summary>The state of the ground for which the field was worked out.</summary>
    public int Version { get; private set; } = -1;

    /// <summary>When the field was last asked for.</summary>
    public long LastUse { get; set; }

    /// <summary>The next cell on the way, the cell itself at the goal, or -1 where no way leads there.</summary>
    public int Next(int cell)
    {
        if (cell == Goal)
            return cell;

        var direction = _directions[cell];
        return direction == None ? -1 : cell + grid.Steps[direction];
    }

    /// <summary>Works out the ways to a goal, in rings of equal distance.</summary>
    public void Lead(int goal, int version, Workspace workspace)
    {
        (Goal, Version) = (goal, version);
        Array.Fill(_directions, None);
        var distances = workspace.Distances;
        Array.Fill(distances, int.MaxValue);
        distances[goal] = 0;
        workspace.Push(0, goal);

        for (var (distance, emptyRings) = (0, 0); emptyRings < Workspace.Rings; distance++)
        {
            var ring = workspace.Take(distance);
            emptyRings = ring.Count == 0 ? emptyRings + 1 : 0;

            foreach (var cell in ring)
            {
                if (distances[cell] == distance)
                    Spread(cell, distance, workspace);
            }

            ring.Clear();
        }
    }

    private void Spread(int cell, int distance, Workspace workspace)
    {
        for (int open = grid.OpenSteps(cell); open != 0; open &= open - 1)
        {
            var direction = BitOperations.TrailingZeroCount(open);
            var next = cell + grid.Steps[direction];
            var far = distance + (direction < 4 ? Straight : Diagonal);

            if (far >= workspace.Distances[next])
                continue;

            workspace.Distances[next] = far;
            _directions[next] = (byte)(direction ^ 1);
            workspace.Push(far, next);
        }
    }

    /// <summary>What all fields of a ground need while they are worked out.</summary>
    public sealed class Workspace(NavGrid grid)
    {
        public const int Rings = 8;

        private readonly List<int>[] _rings = [.. Enumerable.Range(0, Rings).Select(_ => new List<int>(1024))];

        public int[] Distances { get; } = new int[grid.Count];

        public void Push(int distance, int cell) => _rings[distance % Rings].Add(cell);

        public List<int> Take(int distance) => _rings[distance % Rings];
    }
}
