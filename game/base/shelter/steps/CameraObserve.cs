namespace Game.Shelter;

/// <summary>A step of an action chain: the camera flies to a target and back, and the player waits meanwhile.</summary>
public sealed class CameraObserve : Component, IAction
{
    /// <summary>This object, if left out.</summary>
    [Authored] private readonly Transform? target;

    private readonly CameraTour _tour = new();

    public void Observe() => DoAction();

    public void DoAction() => _tour.Show(target ?? Transform);

    public void DoActionImmediately() { }

    protected override void OnDestroy() => _tour.Cancel();
}
