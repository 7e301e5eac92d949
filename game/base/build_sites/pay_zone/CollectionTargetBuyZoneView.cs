/*
 * Answers the model's question for the landing point with an authored transform, which the
 * controller hands on as CollectTarget.
 */
namespace Game.Entity;

/// <summary>Names the point at which paid icons land.</summary>
public sealed class CollectionTargetBuyZoneView : BuyZoneView
{
    [Authored] private readonly Transform _targetCollectionPoint = null!;

    public override void OnSubscribeEvents() => Model.OnCollectionPoint += OnCollectionPoint;

    public override void OnUnsubscribeEvents() => Model.OnCollectionPoint -= OnCollectionPoint;

    private Transform OnCollectionPoint() => _targetCollectionPoint;
}
