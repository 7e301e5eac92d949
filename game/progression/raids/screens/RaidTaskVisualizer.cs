using Game.Events;

namespace Game.UI;

/// <summary>Lists on the HUD how much of each goal is still missing. In a raid without goals, the exit button takes its place.</summary>
public sealed class RaidTaskVisualizer : Switchable
{
    [Authored] private readonly UiRect _raidExitButton = null!;
    [Authored] private readonly UiRect _fullRaidVisualizer = null!;
    [Authored, FillsItself] private readonly List<ResourceInfIcon> _resourceCounters = [];

    [Inject] private readonly RaidController _raidController = null!;

    private Listeners _listeners = null!;

    protected override void OnCreate() => _listeners = new Listeners()
        .On<ResourceEvents.OnResourcesUpdated>(IsStillDue, _ => Initialize())
        .On<TaskEvents.OnTaskShowingComplete>(_ => Initialize()) // Only now is it known what an earlier start has left in the place.
        .On<RaidEvents.OnRaidComplete>(_ => Deactivate());

    // The wallet may have changed while the HUD was hidden.
    protected override void OnEnable()
    {
        Initialize();
        _listeners.Add();
    }

    protected override void OnDisable() => _listeners.Remove();

    private bool IsStillDue(ResourceEvents.OnResourcesUpdated e) => _raidController.LeftResources?.Exists(left => left.Data.ID == e.Data.ID) == true;

    private void Initialize()
    {
        var hasGoals = _raidController.NeedResources is not null;
        _raidExitButton.Object.SetActive(!hasGoals);
        _fullRaidVisualizer.Object.SetActive(hasGoals);
        _resourceCounters.ForEach(icon => icon.Deactivate());

        foreach (var (icon, goal) in _resourceCounters.Zip(_raidController.GetGoals()))
        {
            icon.Activate();

            if (goal.IsMet)
                icon.InitializeComplete(goal.Resource);
            else
                icon.InitializeUpdate(goal.Resource, goal.Missing);
        }
    }
}
