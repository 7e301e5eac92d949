namespace Game.Entity;

/// <summary>
/// Runs a turret's state machine. Most kinds go round like this, each with keys and small differences of its own:
/// <code>
/// Idle    target caught: Aim
/// Aim     aimed: Attack         target lost: Idle
/// Attack  empty: Reload         target lost: Reload, or Idle with a full magazine
/// Reload  target held: Aim      else Idle
/// </code>
/// </summary>
public abstract class BaseStateSwitchView : GeneralTurretView
{
    private readonly StateMachine _stateMachine = new();
    private List<TurretStateBundle> _bundles = [];

    /// <summary>Nothing before the end of the frame in which the turret was switched on.</summary>
    public BaseState? CurrentState => _stateMachine.CurrentState;

    /// <summary>Changes the state at once, also from within another change.</summary>
    public BaseState SetState(TurretState match)
    {
        foreach (var bundle in _bundles)
        {
            if (bundle.Type != match)
                continue;

            _stateMachine.SetState(bundle.State);
            return bundle.State;
        }

        throw new ArgumentOutOfRangeException(nameof(match), match, $"{this} has no such state. Add it in {nameof(CreateStates)}.");
    }

    public override void OnInitedEnable() => Run(DelayedInitializing());

    /// <summary>Leaves the state, so that no slow-down, boost or damage loop outlives the turret.</summary>
    public override void OnInitedDisable()
    {
        // Leaving idle would show range and indicator of a turret that is going.
        if (CurrentState is IIdleTurretState idle)
            idle.StopListening();
        else
            CurrentState?.Exit();

        _stateMachine.CurrentState = null;
    }

    /// <summary>The kind's states, the initial one first. They live as long as the turret.</summary>
    protected abstract List<TurretStateBundle> CreateStates();

    protected virtual void InitializeStateSwitcher()
    {
        if (_bundles.Count == 0)
        {
            _bundles = CreateStates();
            SetState(_bundles[0].Type);
        }
        else
        {
            Resume();
        }
    }

    protected override void OnFrame() => CurrentState?.LogicUpdate();

    /// <summary>The build site hands over the level's data later in the frame in which it creates the turret.</summary>
    private IEnumerator<Wait> DelayedInitializing()
    {
        yield return Wait.EndOfFrame;
        InitializeStateSwitcher();
    }

    /// <summary>Switching the turret off has ended its reload, and its target is stale.</summary>
    private void Resume()
    {
        Model.CallTargetLostEvent();
        SetState(Model.Ammo < Model.GeneralData.Reload.AmmoCapacity && _bundles.Count > 1 ? TurretState.Reload : _bundles[0].Type);
    }
}

/// <summary>An idle state that can be dropped without announcing that the turret wakes.</summary>
public interface IIdleTurretState
{
    void StopListening();
}
