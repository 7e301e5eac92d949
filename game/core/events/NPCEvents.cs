/*
 * Declares bus messages about NPCs. Some report a change by ID, while the checks ask a question
 * that a listener answers during the raise, through a callback or a flag on the payload.
 */
namespace Game.Events;

public static class NPCEvents
{
    public sealed record OnRescue(int ID);
    public sealed record OnRescueCheck(int ID, Action<bool>? Callback);
    public sealed record OnUpgrade(int ID, int Level);
    public sealed record OnUpgradeCheck(int ID, Action<int>? LevelCallback);

    /// <summary>A training has been paid for, or waits to be claimed.</summary>
    public sealed record OnTrainingUpdate(int ID);
    public sealed record OnTrainingCheck(int ID, Action<UpgradeProgressType>? Callback);

    public static class Soha
    {
        public sealed record OnActivate;
        public sealed record OnRescue;
        public sealed record OnLeave;

        /// <summary>
        /// The raiser keeps this object and reads the flag after the raise. It stays false if
        /// nobody answers and can't be reset, so each question needs a new one.
        /// </summary>
        public sealed class OnLeaveActivationRequest
        {
            public bool IsActivated { get; private set; }

            public void SetAsActivated() => IsActivated = true;
        }
    }

    public static class Doctor
    {
        public sealed record Release;

        public sealed class ReleaseCheck
        {
            public bool IsReleased { get; private set; }

            public void SetAsReleased() => IsReleased = true;
        }
    }
}
