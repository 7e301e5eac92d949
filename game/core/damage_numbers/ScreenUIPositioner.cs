namespace Game.Core;

/// <summary>Raises an event at the end of each frame, when everything has moved, for panels that follow a point of the world.</summary>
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
