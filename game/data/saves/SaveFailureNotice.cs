namespace SaveLoadSystem;

/// <summary>Shows a warning beside the saved indicator for as long as the progress can't be written, and keeps trying to write it.</summary>
public sealed class SaveFailureNotice : Component
{
    [Authored] private readonly SceneObject _warning = null!;

    /// <summary>Real seconds between two tries. A player who stands still causes no save of his own.</summary>
    [Authored] private readonly float _retryDelay = 2;

    [Inject] private readonly ISaveLoadSystem _saveLoadSystem = null!;

    protected override void OnStart() => Run(Retry());

    protected override void OnFrame() => _warning.SetActive(_saveLoadSystem.IsSavingFailed);

    private IEnumerator<Wait> Retry()
    {
        while (true)
        {
            yield return Wait.RealSeconds(_retryDelay);

            if (!_saveLoadSystem.IsSavingFailed)
                continue;

            _saveLoadSystem.Save();
            World.Preferences.Flush();
        }
    }
}
