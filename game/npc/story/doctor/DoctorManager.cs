using Game.Events;

namespace Game.NPCs;

/// <summary>Starts the doctor captive or free, as he was left, and tells his task which it is.</summary>
public sealed class DoctorManager : Component
{
    private const string _saveKey = "DoctorRescueKey";

    [Authored] private readonly DoctorNPCController _doctorController = null!;

    private CustomNPCProgressSave _save = null!;
    private Listeners _listeners = null!;

    public void SaveAsRescued() => _save.SaveAsRescued();

    /// <summary>For debugging.</summary>
    public void CleanSaves() => _save.Clean();

    protected override void OnCreate()
    {
        // Not later: the task may ask before this component has started.
        _save = new CustomNPCProgressSave(World.Preferences, _saveKey);
        _save.Initialize();
        _listeners = new Listeners().On<NPCEvents.Doctor.ReleaseCheck>(OnReleaseCheck);
    }

    protected override void OnEnable() => _listeners.Add();

    protected override void OnStart()
    {
        _doctorController.Activate();

        if (_save.IsRescued)
            _doctorController.DoctorIdle(this);
        else
            _doctorController.DoctorAwaitRescue(this);
    }

    protected override void OnDisable() => _listeners.Remove();

    private void OnReleaseCheck(NPCEvents.Doctor.ReleaseCheck check)
    {
        if (_save.IsRescued)
            check.SetAsReleased();
    }
}
