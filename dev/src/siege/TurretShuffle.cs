namespace Dev;

/// <summary>Builds, upgrades, replaces and removes turrets of random kinds in the midst of a fight.</summary>
public sealed class TurretShuffle : Component
{
    private const int HighestLevel = 3;

    [Authored, FillsItself] private readonly List<TurretStand> _stands = [];
    [Authored] private readonly float _secondsPerChange = 1;

    /// <summary>Kinds are dealt like cards, so that even a short siege sees them all.</summary>
    private readonly List<BaseTurretData> _deck = [];
    private double _nextChange;

    protected override void OnFrame()
    {
        if (World.Time.Now < _nextChange)
            return;

        _nextChange = World.Time.Now + World.Random.Range(0, 2 * _secondsPerChange);
        Change(World.Random.Pick(_stands));
    }

    protected override void OnEnable() => _nextChange = 0;

    /// <summary>Switching the shuffle off takes all its turrets away.</summary>
    protected override void OnDisable() => _stands.ForEach(static stand => stand.Clear());

    private void Change(TurretStand stand)
    {
        var lot = World.Random.Whole(0, 9);

        if (stand.Kind is null || lot < 5)
            stand.Build(Deal(), level: 1).DemonstateVisionZone();
        else if (lot < 9)
            stand.Build(stand.Kind, Math.Min(stand.Level + 1, HighestLevel));
        else
            stand.Clear();
    }

    private BaseTurretData Deal()
    {
        if (_deck.Count == 0)
        {
            _deck.AddRange(World.Assets.All<BaseTurretData>());
            World.Random.Shuffle(_deck);
        }

        var kind = _deck[^1];
        _deck.RemoveAt(_deck.Count - 1);
        return kind;
    }
}
