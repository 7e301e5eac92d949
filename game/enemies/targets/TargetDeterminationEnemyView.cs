/*
 * Tells an enemy whether the main target has a free place, by reporting it as a determinated or a
 * null target. For enemies that wait, a routine asks again at intervals and reports through
 * CallAwaitTargetSeekedEvent, until the end of the waiting stops it.
 */
namespace Game.Entity;

/// <summary>Decides between an attack on the vehicle and waiting for room beside it.</summary>
public sealed class TargetDeterminationEnemyView : GeneralEnemyView
{
    private const float SecondsBetweenTries = 1;

    /// <summary>Places where only guards live have none.</summary>
    [Inject] private readonly IMainEnemyTarget? _mainTarget;

    private Routine? _seekingProcess;

    public override void OnSubscribeEvents()
    {
        Model.OnTargetDetermination += OnTargetDetermination;
        Model.OnAwaitSeekingStart += OnAwaitSeekingStart;
        Model.OnAwaitSeekingComplete += OnAwaitSeekingComplete;
    }

    private void OnTargetDetermination()
    {
        // Checked at the request and not earlier, since a scene with guards alone may do without a
        // target.
        if (_mainTarget is null)
            throw new InvalidOperationException($"{Object} has nothing to attack. Add a {nameof(MainEnemyTargetInstaller)} to the scene.");

        if (_mainTarget.IsFreePlaceExist())
            Model.CallTargetDeterminatedEvent(_mainTarget);
        else
            Model.CallNullTargetDeterminatedEvent(_mainTarget);
    }

    private void OnAwaitSeekingStart()
    {
        // A second start replaces the running routine, or two of them would report.
        Stop(_seekingProcess);
        _seekingProcess = Run(Seek());
    }

    private void OnAwaitSeekingComplete() => Stop(_seekingProcess);

    private IEnumerator<Wait> Seek()
    {
        // Runs until it is stopped, even after a success. The wait comes first, so the first try
        // is one second after the start.
        while (true)
        {
            yield return Wait.Seconds(SecondsBetweenTries);

            if (_mainTarget?.IsFreePlaceExist() == true)
                Model.CallAwaitTargetSeekedEvent();
        }
    }
}
