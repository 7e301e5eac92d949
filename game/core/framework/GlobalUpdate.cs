namespace Game.Core;

/// <summary>
/// Calls every enabled <see cref="MonoUpdater"/>. The list may change under way: one that is added is called in the
/// same sweep.
/// </summary>
public sealed class GlobalUpdate : Component
{
    protected override void OnFrame()
    {
        for (var i = 0; i < MonoUpdater.Updaters.Count; i++)
            MonoUpdater.Updaters[i].CallUpdate();
    }

    protected override void OnPhysicsStep()
    {
        for (var i = 0; i < MonoUpdater.Updaters.Count; i++)
            MonoUpdater.Updaters[i].CallFixedUpdate();
    }

    protected override void OnAfterFrame()
    {
        for (var i = 0; i < MonoUpdater.Updaters.Count; i++)
            MonoUpdater.Updaters[i].CallLateUpdate();
    }
}
