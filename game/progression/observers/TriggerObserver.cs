namespace Game.Entity;

/// <summary>A vista: shows its target when the player first walks into its trigger. If he fights there, it waits until he has a moment.</summary>
public sealed class TriggerObserver : BaseSaveObserver
{
    private const float LookSeconds = 0.5f;

    [Inject] private readonly CameraSMController _camera = null!;

    private Routine? _visit;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Get<CharacterController>() is not null)
            _visit = Run(Visit());
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Get<CharacterController>() is not null)
            Stop(_visit);
    }

    private IEnumerator<Wait> Visit()
    {
        while (!_camera.IsCameraFree)
            yield return Wait.Seconds(LookSeconds);

        Observe();
    }
}
