namespace SaveLoadSystem;

/// <summary>Shows a warning beside the saved indicator for as long as the progress can't be written.</summary>
public sealed class SaveFailureNotice : Component
{
    [Authored] private readonly SceneObject _warning = null!;

    [Inject] private readonly ISaveLoadSystem _saveLoadSystem = null!;

    protected override void OnFrame() => _warning.SetActive(_saveLoadSystem.IsSavingFailed);
}
