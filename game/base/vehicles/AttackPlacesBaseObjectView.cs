/*
 * Answers the vehicle model's two questions about attack places: whether one is free, and which
 * free one lies nearest to a position.
 */
using Game.Entity.Motorbike;

namespace Game.Entity;

/// <summary>Hands out the places beside the vehicle.</summary>
public sealed class AttackPlacesBaseObjectView : GeneralVehicleView
{
    [Authored, FillsItself] private readonly List<AttackPlace> _attackPlaces = [];

    /// <summary>
    /// Assigned rather than added, as each question takes a single answer. Once they are null
    /// again, the model reports no free place.
    /// </summary>
    public override void OnSubscribeEvents() => (Model.IsFreeAttackPlaceExist, Model.OnAttackPlacesRequest) = (HasFreePlace, FindNearestFree);

    public override void OnUnsubscribeEvents() => (Model.IsFreeAttackPlaceExist, Model.OnAttackPlacesRequest) = (null, null);

    private bool HasFreePlace() => _attackPlaces.Exists(static place => !place.IsBusy);

    /// <summary>Of two at the same distance, the first in the list.</summary>
    private AttackPlace? FindNearestFree(Vector3 position)
    {
        AttackPlace? nearest = null;
        var shortest = float.PositiveInfinity;

        foreach (var place in _attackPlaces)
        {
            var distance = Vector3.DistanceSquared(place.GetPosition, position);

            // Squared distances rank like real ones and spare the root. If each place is busy, the
            // result stays null.
            if (!place.IsBusy && distance < shortest)
                (nearest, shortest) = (place, distance);
        }

        return nearest;
    }
}
