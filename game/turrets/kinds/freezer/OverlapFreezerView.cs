namespace Game.Entity;

/// <summary>Catches the nearest enemy and keeps it, even if others come nearer, until it dies or leaves the range. Perks don't change that range.</summary>
public sealed class OverlapFreezerView : FreezerTurretView
{
    private readonly TargetSearch _search = new();

    public override void OnSubscribeEvents() => Model.OnOverlapUpdate += OnOverlapUpdate;

    public override void OnUnsubscribeEvents() => Model.OnOverlapUpdate -= OnOverlapUpdate;

    private void OnOverlapUpdate()
    {
        var overlap = Model.GeneralData.Overlap;
        _search.Run(Transform, overlap, overlap.OverlapRadius);

        if (IsTargetInRange())
            return;

        if (_search.Nearest?.Get<IEnemyDamageable>() is { } enemy)
            Model.CallTargetCatchedEvent(enemy);
        else if (Model.IsTargetCatched)
            Model.CallTargetLostEvent();
    }

    private bool IsTargetInRange()
    {
        var target = Model.Target?.GetTransform();

        foreach (var collider in _search.Found)
        {
            if (collider.Transform == target)
                return true;
        }

        return false;
    }
}
