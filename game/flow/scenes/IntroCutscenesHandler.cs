namespace Game.Core;

/// <summary>Raises an event a second before the intro ends, so that its last picture hides the change of scenes.</summary>
public sealed class IntroCutscenesHandler : Component
{
    private const float LastPictureSeconds = 1;

    [Authored, FillsItself] private readonly Timeline _cutsceneController = null!;

    private SoundHandler _soundHandler = null!;

    public event Action? OnIntroComplete;

    [Inject]
    public void Construct(SoundHandler soundHandler) => _soundHandler = soundHandler;

    protected override void OnEnable() => Run(WaitForEnd());

    private IEnumerator<Wait> WaitForEnd()
    {
        _soundHandler.MuteMusic();
        yield return Wait.Seconds((float)_cutsceneController.Duration - LastPictureSeconds);
        OnIntroComplete?.Invoke();
    }
}
