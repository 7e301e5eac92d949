/*
 * Answers the helicopter model's two questions, whether an attack place is free and which free one
 * is nearest, with the list methods of VehicleParts. Both are assigned, not added, so the model
 * has one answerer at a time.
 */
using Game.Entity.Motorbike;

namespace Game.Entity.Helicopter;

/// <inheritdoc cref="Motorbike.AttackPlacesBaseObjectView"/>
public sealed class AttackPlacesBaseObjectView : HelicopterView
{
    [Authored, FillsItself] private readonly List<AttackPlace> _attackPlaces = [];

    public override void OnSubscribeEvents()
    {
        Model.IsFreeAttackPlaceExist = _attackPlaces.HasFreePlace;
        Model.OnAttackPlacesRequest = _attackPlaces.FindNearestFree;
    }

    public override void OnUnsubscribeEvents() => (Model.IsFreeAttackPlaceExist, Model.OnAttackPlacesRequest) = (null, null);
}
