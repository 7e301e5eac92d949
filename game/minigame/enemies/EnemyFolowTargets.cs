namespace Game.MiniGame;

/// <summary>The points round the motorcycle that enemies run to.</summary>
public sealed class EnemyFolowTargets : Component, IChecked
{
    [Authored] private readonly List<Transform> _targets = [];

    /// <summary>Of equally near ones, the first.</summary>
    public Transform GetClossestTarget(Vector3 position)
    {
        var closest = _targets[0];

        foreach (var target in _targets)
        {
            if (Vector3.DistanceSquared(target.Position, position) < Vector3.DistanceSquared(closest.Position, position))
                closest = target;
        }

        return closest;
    }

    void IChecked.Check(ContentCheck check) => check.That(_targets.Count > 0, nameof(_targets), "enemies need a point to run to.");
}
