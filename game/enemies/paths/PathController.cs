using System.Diagnostics.CodeAnalysis;

namespace Game.Entity;

/// <summary>
/// The ways of a level that lead enemies to what they attack. They join the nearest one. Side paths lead to other paths,
/// and only the main path leads to the end.
/// </summary>
public sealed class PathController : Component, IChecked
{
    [Authored] private readonly Path _mainPath = new();
    [Authored] private readonly List<Path> _subPathes = [];

    [Inject] private readonly IPathTarget _brain = null!;

    public Path GetPath(Vector3 position) => FindNearest(position, except: null)!;

    /// <summary>The path to take after another one.</summary>
    public bool TryGetNextPath(Vector3 position, Path previousPath, [NotNullWhen(true)] out Path? nextPath)
    {
        nextPath = previousPath == _mainPath ? null : FindNearest(position, previousPath);
        return nextPath is not null;
    }

    void IChecked.Check(ContentCheck check)
    {
        check.That(_mainPath.Points.Count > 1, nameof(_mainPath), "needs two points or more.");
        check.That(_subPathes.TrueForAll(path => path.Points.Count > 1), nameof(_subPathes), "need two points or more each.");
    }

    protected override void OnCreate()
    {
        _mainPath.Initialize(_brain.GetTransform());

        foreach (var path in _subPathes)
            path.Initialize(_brain.GetTransform());
    }

    private Path? FindNearest(Vector3 position, Path? except)
    {
        var nearest = _mainPath == except ? null : _mainPath;
        var shortest = nearest?.GetNearestPointDistance(position) ?? float.PositiveInfinity;

        foreach (var path in _subPathes)
        {
            if (path == except)
                continue;

            var distance = path.GetNearestPointDistance(position);

            if (distance < shortest)
                (nearest, shortest) = (path, distance);
        }

        return nearest;
    }
}
