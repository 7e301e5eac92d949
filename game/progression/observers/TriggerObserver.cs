namespace Game.Entity;

/// <summary>A vista: shows its target when the player first walks into its trigger. In a wave it waits for another visit.</summary>
public sealed class TriggerObserver : BaseSaveObserver
{
    [Inject] private readonly CameraSMController _camera = null!;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Get<CharacterController>() is not null && _camera.IsCameraFree)
            Observe();
    }
}
