namespace Game.Shelter;

/// <summary>A step of an action chain: the camera flies to a target and back, and the player waits meanwhile.</summary>
public sealed class CameraObserve : Component, IAction
{
    /// <summary>Without a target, the camera flies to this object.</summary>
    [Authored] private readonly Transform? target;

    public void Observe() => DoAction();

    public void DoAction() => CameraTour.Show(target ?? Transform);

    public void DoActionImmediately() { }
}
