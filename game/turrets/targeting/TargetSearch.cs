namespace Game.Entity;

/// <summary>Finds the colliders within a turret's range and outside its blind zone. It keeps its list, so a search leaves no garbage.</summary>
public sealed class TargetSearch
{
    private readonly List<Collider> _found = new(64);

    /// <summary>Of the last search, in the order of the physics query.</summary>
    public List<Collider> Found => _found;

    /// <summary>Along the ground; the first found among equals.</summary>
    public Collider? Nearest { get; private set; }

    public void Run(Transform turret, in OverlapTurretBlock overlap, float radius)
    {
        var origin = turret.Position;
        turret.Object.World.Physics.OverlapSphere(origin + overlap.OverlapOffset, radius, overlap.TargetLayer, _found);
        var (kept, shortest) = (0, float.PositiveInfinity);
        Nearest = null;

        for (var i = 0; i < _found.Count; i++)
        {
            var distance = (_found[i].Transform.Position - origin).Flat().Length();

            if (distance < overlap.BlindZone)
                continue;

            if (distance < shortest)
                (Nearest, shortest) = (_found[i], distance);

            _found[kept++] = _found[i];
        }

        _found.RemoveRange(kept, _found.Count - kept);
    }
}
