using System.Numerics;

namespace Engine;

/// <summary>A ribbon that its object draws behind it as it moves. Switched off it hides and forgets its way.</summary>
public sealed class Trail : Component
{
    private readonly List<(Vector3 Position, double At)> _way = [];

    /// <summary>How long each bit of the ribbon stays.</summary>
    [Authored]
    public float Seconds { get; set; } = 0.4f;

    /// <summary>Metres across at the object; the ribbon ends in a point.</summary>
    [Authored]
    public float Width { get; set; } = 0.3f;

    [Authored]
    public Color Color { get; set; } = Color.White;

    /// <summary>Where the object was, oldest first.</summary>
    internal IReadOnlyList<(Vector3 Position, double At)> Way => _way;

    /// <summary>Forgets the way so far. After a teleport this saves a streak across the scene.</summary>
    public void Clear() => _way.Clear();

    protected internal override void OnEnable() => World.Drawing.Trails.Add(this);

    protected internal override void OnDisable()
    {
        World.Drawing.Trails.Remove(this);
        Clear();
    }

    internal void Record()
    {
        var now = World.Time.Now;
        var faded = 0;

        while (faded < _way.Count && _way[faded].At < now - Seconds)
            faded++;

        _way.RemoveRange(0, faded);

        if (_way.Count == 0 || !_way[^1].Position.IsNear(Transform.Position))
            _way.Add((Transform.Position, now));
    }
}
