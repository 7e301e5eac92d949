/*
 * Holds the search for attack places and the wiring of a health bar as extension methods, so that
 * views of different vehicles can share them without a common base. The place methods only read
 * the list and reserve nothing. Follow and Leave belong together and must get the same bar and
 * vehicle.
 */
using Game.Entity.Motorbike;

namespace Game.Entity;

/// <summary>What the views of all defended vehicles have in common.</summary>
internal static class VehicleParts
{
    extension(List<AttackPlace> places)
    {
        // False for an empty list too.
        public bool HasFreePlace()
        {
            foreach (var place in places)
            {
                if (!place.IsBusy)
                    return true;
            }

            return false;
        }

        /// <summary>Of two at the same distance, the first in the list.</summary>
        public AttackPlace? FindNearestFree(Vector3 position)
        {
            AttackPlace? nearest = null;
            // Any finite distance beats this, so the first free place is taken whatever its
            // distance.
            var shortest = float.PositiveInfinity;

            foreach (var place in places)
            {
                // Squares keep the order of distances, so the root can be spared: 3 and 4 compare
                // just as 9 and 16 do.
                var distance = Vector3.DistanceSquared(place.GetPosition, position);

                // The strict comparison keeps the earlier place on a tie.
                if (!place.IsBusy && distance < shortest)
                    (nearest, shortest) = (place, distance);
            }

            return nearest;
        }
    }

    extension(BaseHealthBar bar)
    {
        /// <summary>Shows the health of a vehicle while a wave goes on.</summary>
        public void Follow(VehicleModel vehicle)
        {
            vehicle.OnRestore += bar.RestoreAfterWave;
            vehicle.OnHealthActivate += bar.Activate;
            vehicle.OnHealthUpdate += bar.ShowHealth;
            vehicle.OnHealthOver += bar.SmoothDeactivate;
            vehicle.OnRepair += bar.SmoothDeactivate;
        }

        // Must mirror Follow line by line. Removal works because delegates to the same method and
        // the same bar are equal.
        public void Leave(VehicleModel vehicle)
        {
            vehicle.OnRestore -= bar.RestoreAfterWave;
            vehicle.OnHealthActivate -= bar.Activate;
            vehicle.OnHealthUpdate -= bar.ShowHealth;
            vehicle.OnHealthOver -= bar.SmoothDeactivate;
            vehicle.OnRepair -= bar.SmoothDeactivate;
        }

        private void RestoreAfterWave(bool isFightGoingOn)
        {
            // The values are restored in both cases; the flag only decides whether the bar then
            // shows or fades.
            bar.Restore();

            if (isFightGoingOn)
                bar.Activate();
            else
                bar.SmoothDeactivate();
        }

        private void ShowHealth(float percentage)
        {
            // The model counts in percent and the bar in shares, so 45 becomes 0.45.
            var share = percentage / 100;
            bar.UpdateHealthValue(share);
            bar.DelayedUpdateDamageValue(share);
        }
    }
}
