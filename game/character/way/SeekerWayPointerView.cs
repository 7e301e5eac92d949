namespace Game.Entity;

/// <summary>Looks for a way from the character to the target, and again each time the arrows have run along it.</summary>
public sealed class SeekerWayPointerView : WayPointerView
{
    [Inject] private readonly CharacterController _character = null!;

    private Transform? _pathTarget;
    private int _lastRequest;

    public override void OnSubscribeEvents()
    {
        Model.OnStartLoop += OnStartLoop;
        Model.OnPathShowCompleted += Plan;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStartLoop -= OnStartLoop;
        Model.OnPathShowCompleted -= Plan;
    }

    private void OnStartLoop(Transform target)
    {
        _pathTarget = target;
        Plan();
    }

    private void Plan()
    {
        if (!_pathTarget.IsAlive())
        {
            Model.CallCompleteLoopEvent();
            return;
        }

        // The answer takes a frame or more. By then the task may be done, or want something else.
        var request = ++_lastRequest;

        World.Navigation.Plan(_character.GetPosition().Flat(), _pathTarget.Position, path =>
        {
            if (Model.IsLooped && request == _lastRequest)
                Model.CallPathCompletedEvent(path);
        });
    }
}
