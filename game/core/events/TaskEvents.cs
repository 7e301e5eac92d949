/*
 * Connects tasks with the world objects that advance them. Progression holds the state changes of
 * a task and the questions it asks, Task reports what happened in the world, and Observe and
 * WayPoint steer the camera and the marker. Questions are answered in two ways: a listener either
 * writes into the payload object, which the asker reads after the raise, or calls the delegate the
 * payload carries. Both need the listener to answer during the raise if the asker reads at once.
 */
namespace Game.Events;

public static class TaskEvents
{
    public static class Progression
    {
        /// <summary>Every matching object in the world adds one; the asking task reads the sum right after the raise.</summary>
        public sealed class ProgressCheckCallback
        {
            /// <summary>
            /// Starts at zero and is never reset, so each question needs a new callback object.
            /// Three matching objects leave 3, and none leave 0.
            /// </summary>
            public int ProgressValue { get; private set; }

            public void AddProgress() => ProgressValue++;
        }

        public sealed record OnInit(TaskInfo TaskInfo, TaskProgression TaskProgression);
        public sealed record OnUpdate(TaskProgression TaskProgression);
        public sealed record OnComplete;
        public sealed record OnAddProgression(int ToAdd);
        public sealed record OnCompleteImmediately;
        public sealed record OnReInit;
        public sealed record OnRenew;
        public sealed record OnDefenceTaskInit(int Target);
        /// <summary>
        /// One callback object goes to every listener, so a listener must compare TaskID before it
        /// adds, or it would count for a foreign task.
        /// </summary>
        public sealed record OnProgressCheck(TaskID TaskID, ProgressCheckCallback ProgressCallback);
        /// <summary>
        /// The callback may be null, and it doesn't run at all if nobody answers, so the asker
        /// needs a starting value of its own.
        /// </summary>
        public sealed record OnRepairableProgressCheck(TaskID ID, Action<IReadOnlyList<ResourceLeftSaveData>>? OnRequestCallback);
        public sealed record OnTurretBuildCheck(TurretBuildData TurretData, Action<bool>? OnCallback);

        /// <summary>Asks a build site what it still needs. The asking task reads the answer right after the raise.</summary>
        public abstract class TurretResourcesRequest(TurretBuildData turretData)
        {
            public TurretBuildData TurretData { get; } = turretData;

            /// <summary>
            /// Empty until a site answers, and also empty when a site answers that nothing is left.
            /// </summary>
            public IReadOnlyList<ResourceCapacity> ResourcesLeft { get; private set; } = [];

            /// <summary>
            /// Copies the list, so later payments at the site don't change an answer already given.
            /// A second call replaces the first answer instead of adding to it.
            /// </summary>
            public void SetResources(IReadOnlyList<ResourceCapacity> resources) => ResourcesLeft = [.. resources];
        }

        /// <summary>
        /// Shares its content with OnTurretUpgradeResourceRequest but is a type of its own, because
        /// EventHolder keeps listeners by payload type.
        /// </summary>
        public sealed class OnTurretProgressionCheck(TurretBuildData turretData) : TurretResourcesRequest(turretData);

        public sealed class OnTurretBuyZoneInteraction(TurretBuildData turretData)
        {
            public TurretBuildData TurretData { get; } = turretData;

            public IReadOnlyList<ResourcePayProgression> PayProgression { get; private set; } = [];

            /// <summary>
            /// Copies the list as SetResources does, though the entries themselves are not cloned
            /// by the spread. The last answer wins.
            /// </summary>
            public void SetProgress(IReadOnlyList<ResourcePayProgression> progress) => PayProgression = [.. progress];
        }

        public sealed class OnTurretUpgradeResourceRequest(TurretBuildData turretData) : TurretResourcesRequest(turretData);

        public sealed record OnTurretProgressionUpdate(TurretBuildData TurretData, IReadOnlyList<ResourceCapacity> LeftResources);
        public sealed record OnWaveCompleteCheck(WaveSequenceData Data, Action<bool>? Callback);
        public sealed record OnShelterBuildedCheck(ShelterLevelData ShelterLevel, Action<bool>? OnCallback);
        public sealed record OnHelicopterLandCheck(Action<bool>? OnCallback);
        /// <summary>
        /// Here the callback is required, so a listener can call it without a null check.
        /// </summary>
        public sealed record OnLandingPriceCheck(Action<ResourceCapacity> OnCallback);
    }

    public static class Task
    {
        public sealed record OnTurretClaimed(TurretBuildData Data);
        public sealed record OnEnemyWaveComplete;
        public sealed record OnRepaired(TaskID TaskID);
        public sealed record OnObjectDestroyed(TaskID ID);
        public sealed record OnLootableDestroyed(TaskID TaskID);
        public sealed record OnToolUpgraded(ToolData Tool);
        public sealed record OnWeaponUpgraded(WeaponData Data);
        public sealed record OnCraftResourcesCollected(ResourceData Resource, int Count);
        public sealed record OnPistolPickedUp;
        public sealed record OnResourcePickedUp(TaskID ID);
        public sealed record OnLootableCleaned(TaskID ID);

        public sealed class OnLootalbeCleaningRequest(TaskID id)
        {
            public TaskID ID { get; } = id;

            /// <summary>
            /// A running sum, read by the asker after the raise.
            /// </summary>
            public int ProgressValue { get; private set; }

            /// <summary>
            /// Adds to what others have answered: calls with 2 and 3 leave 5, whereas SetResources
            /// would keep only the last.
            /// </summary>
            public void AddProgress(int value) => ProgressValue += value;
        }

        public sealed record OnShelterBuilded(ShelterLevelData ShelterLevel);
        public sealed record OnHelicopterLanded;

        public static class Investigate
        {
            /// <summary>
            /// Gives the three steps a common TaskID, so code can treat them alike. Records of
            /// different steps are never equal, even with the same TaskID.
            /// </summary>
            public abstract record BaseInvestigateTask(TaskID TaskID);

            public sealed record OnStart(TaskID TaskID) : BaseInvestigateTask(TaskID);
            public sealed record OnInvestigated(TaskID TaskID) : BaseInvestigateTask(TaskID);
            public sealed record OnComplete(TaskID TaskID) : BaseInvestigateTask(TaskID);
        }
    }

    public static class Observe
    {
        public sealed record OnTaskObserve;
        public sealed record OnCameraTargetRequest(TaskID TaskID);
        public sealed record OnTaskObserveStart;
        public sealed record OnCameraTargetFocus(Transform Target);
        public sealed record OnTaskObserveComplete;
        public sealed record OnTaskTargetHighlight(TaskID TaskID);
    }

    public static class WayPoint
    {
        public sealed record OnLoopTargetRequest(TaskID TaskID);
        public sealed record OnStartLoop(Transform Target);
        public sealed record OnStopLoop;
        public sealed record OnStopAndDeactivateLoop;
        public sealed record OnActivateLoop;
        public sealed record OnLoopActivated;
    }

    public sealed record OnTaskShowingComplete;
    public sealed record OnTaskPanelActivated;
    public sealed record OnResourceInf(IReadOnlyList<ResourceCapacity> Resources);
    public sealed record OnToolInf(ToolData Tool, bool IsSatisfied);
    public sealed record OnTutorialArrow(TaskID ID);
    public sealed record OnTaskActivationRequest(TaskActivationRequest ActivationRequest);
    public sealed record OnTaskPressNotify;
}
