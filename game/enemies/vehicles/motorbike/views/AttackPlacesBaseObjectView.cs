/*
 * Lends the model two functions of the authored list: one tells whether a place is free, the other
 * finds the nearest free one.
 */
namespace Game.Entity.Motorbike;

/// <summary>Hands out the places beside the vehicle.</summary>
public sealed class AttackPlacesBaseObjectView : MotorbikeView
{
    [Authored, FillsItself] private readonly List<AttackPlace> _attackPlaces = [];

    public override void OnSubscribeEvents()
    {
        Model.IsFreeAttackPlaceExist = _attackPlaces.HasFreePlace;
        Model.OnAttackPlacesRequest = _attackPlaces.FindNearestFree;
    }

    /// <summary>
    /// Both were assigned, not added, so clearing them takes no comparison.
    /// </summary>
    public override void OnUnsubscribeEvents() => (Model.IsFreeAttackPlaceExist, Model.OnAttackPlacesRequest) = (null, null);
}
