using Game.Events;

namespace Game.NPCs;

/// <summary>Puts the pilot into the wardrobe when her task begins, or before it if she has been freed.</summary>
public sealed class SohaWardrobeManager : Component
{
    private const string _saveKey = "SohaWardrobeKey";

    [Authored] private readonly SohaWardrobeController _sohaWardrobeController = null!;

    private CustomNPCProgressSave _save = null!;
    private Listeners _listeners = null!;
    private bool _isLockedIn;

    public void SaveAsRescued() => _save.SaveAsRescued();

    /// <summary>For debugging.</summary>
    public void CleanSaves() => _save.Clean();

    protected override void OnCreate()
    {
        _save = new CustomNPCProgressSave(World.Preferences, _saveKey);
        _save.Initialize();
        _listeners = new Listeners().On<NPCEvents.Soha.OnActivate>(_ => LockIn());
    }

    protected override void OnEnable() => _listeners.Add();

    protected override void OnStart()
    {
        // Her task may have begun earlier in this frame, and it ends only with a rescue.
        if (!_save.IsRescued || _isLockedIn)
            return;

        _sohaWardrobeController.Activate();
        _sohaWardrobeController.InitializeAsRescued(this);
    }

    protected override void OnDisable() => _listeners.Remove();

    private void LockIn()
    {
        _isLockedIn = true;
        _sohaWardrobeController.Activate();
        _sohaWardrobeController.InitializeAsWardrobeLocked(this);
    }
}
