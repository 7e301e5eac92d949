namespace Game.MiniGame;

using StateMachineSpace;

/// <summary>Records whether a vehicle is under way. What moves it is a <see cref="SplineFollower"/>, which cutscene actions switch.</summary>
public abstract class FlightVehicle : StateDriven
{
    [Authored] private readonly bool _isMove = true;

    private readonly Locomotion_VehicleState _locomotion = new();
    private bool _isDisabledUI;

    public bool IsUnderWay => _locomotion.IsCurrent;

    [Inject]
    public void Construct()
    {
        var idle = new Idle_VehicleState();

        Any(idle, () => _isDisabledUI);
        At(idle, _locomotion, () => _isMove && !_isDisabledUI);
        At(_locomotion, idle, () => !_isMove && !_isDisabledUI);
        stateMachine.SetState(idle);
    }

    public void EnableAI() => _isDisabledUI = false;

    public void DisableAI() => _isDisabledUI = true;

    private sealed class Idle_VehicleState : BaseState;

    private sealed class Locomotion_VehicleState : BaseState
    {
        public bool IsCurrent { get; private set; }

        public override void OnEnter() => IsCurrent = true;

        public override void OnExit() => IsCurrent = false;
    }
}

[NamedInFull]
public sealed class HelicopterController : FlightVehicle;

/// <summary>What the enemies look for. Nothing can hurt it.</summary>
public sealed class MotorcycleController : FlightVehicle, IVisible
{
    public Component Owner => this;
}
