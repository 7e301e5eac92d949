namespace Game.Core;

/// <summary>
/// Splits a crowd into groups that stand together. Each group forms in one forward pass: whoever a pass has set aside isn't asked
/// again for that group. The lists are kept, so that a search in every frame leaves no garbage.
/// </summary>
public sealed class CrowdGroups<T>
{
    /// <summary>Metres from any member within which another one joins a group.</summary>
    private const float Reach = 3;

    private readonly List<(T Member, Vector3 Position)> _pending = new(64);
    private readonly List<Vector3> _group = new(64);

    /// <summary>How many belong to no group yet.</summary>
    public int Pending => _pending.Count;

    /// <summary>Where the members of the last group stand.</summary>
    public IReadOnlyList<Vector3> Group => _group;

    public void Clear() => _pending.Clear();

    public void Add(T member, Vector3 position) => _pending.Add((member, position));

    /// <summary>Moves the first one who is pending, and all that join him, into a new group. Returns the first.</summary>
    public T TakeGroup()
    {
        var (first, position) = _pending[0];
        var setAside = 0;
        _group.Clear();
        _group.Add(position);

        for (var i = 1; i < _pending.Count; i++)
        {
            if (IsNearGroup(_pending[i].Position))
                _group.Add(_pending[i].Position);
            else
                _pending[setAside++] = _pending[i];
        }

        _pending.RemoveRange(setAside, _pending.Count - setAside);
        return first;
    }

    private bool IsNearGroup(Vector3 position)
    {
        // PERF: neighbours come one after the other, so the latest member is the likeliest.
        for (var i = _group.Count - 1; i >= 0; i--)
        {
            if (Vector3.DistanceSquared(_group[i], position) <= Reach * Reach)
                return true;
        }

        return false;
    }
}
