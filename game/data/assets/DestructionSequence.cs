namespace Game.Data;

/// <summary>How something looks while its health goes down, from whole to destroyed.</summary>
public sealed class DestructionSequence : Asset, IChecked
{
    [Authored] private readonly List<DestructionLevel> _levelOfDestruction = [];

    public int Count => _levelOfDestruction.Count;

    public DestructionLevel GetLastLevel => _levelOfDestruction[^1];

    /// <summary>The first look for a percentage of health, and its place in the list: the number of the stage.</summary>
    public bool TryGetDestructionLevel(int percentage, out (DestructionLevel? Level, int Index) found)
    {
        var index = _levelOfDestruction.FindIndex(level => level.IsInRange(percentage));
        found = (index < 0 ? null : _levelOfDestruction[index], index);
        return index >= 0;
    }

    void IChecked.Check(ContentCheck check)
    {
        var missing = Enumerable.Range(0, 101).Where(percentage => !TryGetDestructionLevel(percentage, out _)).ToList();
        check.That(missing.Count == 0, nameof(_levelOfDestruction),
            $"nothing is shown at {string.Join(", ", missing.Take(3))} per cent of health. The ranges have to cover 0 to 100.");
    }
}

/// <summary>One look, and the percentages of health at which it is shown, both ends included.</summary>
public sealed class DestructionLevel
{
    [Authored] private readonly Vector2 _destructionLevelPercentage;

    [Authored]
    public Model LevelMesh { get; private set; } = null!;

    public bool IsInRange(int percentage) =>
        percentage >= _destructionLevelPercentage.X && percentage <= _destructionLevelPercentage.Y;
}
