/*
 * Reports how turrets are built, claimed and upgraded. The building messages from the timer to the
 * claim carry an ID, by which a listener picks out its own turret. The messages of the upgrade
 * panel have no such ID; where they need a turret, they carry its build data.
 */
namespace Game.Events;

public static class TurretEvents
{
    public sealed record OnTurretInit(TurretBuildData BuildData, Timer? Timer, Sprite Icon);
    public sealed record OnBuildingProgressionTimer(int ID, float Duration);
    /// <summary>
    /// Brings the whole duration along with the rest, since the finished share can't be worked out
    /// from the rest alone.
    /// </summary>
    public sealed record OnTimerRestoredInit(int ID, float Duration, float LeftDuration, Timer Timer);
    public sealed record OnBuildingTimerUpdate(int ID, TimeSpan CurrentTime);
    public sealed record OnTimerSkipUpdate(int ID, float Duration, float LeftDuration);
    public sealed record OnBuildingTimeComplete(int ID);
    public sealed record OnBuildingProgressPosition(int ID, Vector3 WorldPosition);
    public sealed record OnTimerActivateSkip(int ID);
    public sealed record OnTimerDeactivateSkip(int ID);
    public sealed record OnTimerSkip(int ID);
    /// <summary>
    /// The answer comes through OnRequest, which may be null and stays uncalled if no listener
    /// knows the ID.
    /// </summary>
    public sealed record OnTimeSkipRequest(int ID, Action<int>? OnRequest);
    public sealed record OnBuildingClaimed(int ID);
    public sealed record OnTurretBuilded(int ID);
    public sealed record OnTurretUpgraded(int ID);
    public sealed record OnTurretBuildGet(int ID, Action<UpgradePointController>? OnGet);
    public sealed record OnUIUpgradeShow;
    public sealed record OnUIUpgradeSet(TurretBuildData Data, Sprite Icon, int Level, int PreviousPower, int NextPower, IReadOnlyList<ResourceCapacity> Resources, Vector3 AnchorPoint);
    public sealed record OnUIUpgradeHide;
    public sealed record OnUpgradePress(TurretBuildData Data);
    public sealed record OnPreUpgrade;
    public sealed record OnUpgradeProcessStart;
    public sealed record OnUpgradeProcessComplete;
}
