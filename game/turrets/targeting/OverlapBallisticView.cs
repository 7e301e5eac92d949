namespace Game.Entity;

/// <summary>Makes the first member of the largest group of enemies the target, anew in every search. The mortar and the missile launcher use it.</summary>
public sealed class OverlapBallisticView : GeneralTurretView
{
    private readonly TargetSearch _search = new();
    private readonly EnemyGrouping _grouping = new();
    private readonly List<IEnemyDamageable> _enemies = new(64);

    public override void OnSubscribeEvents() => Model.OnOverlapUpdate += OnOverlapUpdate;

    private void OnOverlapUpdate()
    {
        _search.Run(Transform, Model.GeneralData.Overlap, Model.Range);
        _enemies.Clear();

        foreach (var collider in _search.Found)
        {
            if (collider.TryGet<IEnemyDamageable>(out var enemy))
                _enemies.Add(enemy);
        }

        if (_grouping.GroupTargetOvelap(_enemies) is { } seed)
            Model.CallTargetCatchedEvent(seed);
        else if (Model.IsTargetCatched)
            Model.CallTargetLostEvent();
    }
}
