namespace Game.Core;

/// <summary>Tells panels on the screen when to follow their point of the world: once everything in a frame has moved.</summary>
public sealed class ScreenUIPositioner(CoroutineHandler coroutineHandler)
{
    private Routine? _upgradePanelPositioning;

    public event Action? OnUpdate;

    public void StartUIPositioning()
    {
        coroutineHandler.KillCoroutine(_upgradePanelPositioning);
        _upgradePanelPositioning = coroutineHandler.LoopEndFrameCoroutine(() => OnUpdate?.Invoke());
    }

    public void StopUIPositioning(Action? onComplete = null)
    {
        coroutineHandler.KillCoroutine(_upgradePanelPositioning);
        coroutineHandler.World.Log.Guard(onComplete, static onComplete => onComplete?.Invoke());
    }
}
