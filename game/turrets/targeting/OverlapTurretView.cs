namespace Game.Entity;

/// <summary>Makes the nearest enemy the target, also in place of the one that is held.</summary>
public sealed class OverlapTurretView : GeneralTurretView
{
    private readonly TargetSearch _search = new();

    public override void OnSubscribeEvents() => Model.OnOverlapUpdate += OnOverlapUpdate;

    private void OnOverlapUpdate()
    {
        _search.Run(Transform, Model.GeneralData.Overlap, Model.Range);

        if (_search.Nearest is { } nearest)
        {
            if (nearest.TryGet<IEnemyDamageable>(out var enemy) && !Model.IsTargetSame(enemy))
                Model.CallTargetCatchedEvent(enemy);
        }
        else if (Model.IsTargetCatched)
        {
            Model.CallTargetLostEvent();
        }
    }
}
