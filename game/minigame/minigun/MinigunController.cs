namespace Game.MiniGame;

using StateMachineSpace;

/// <summary>Aims and fires while the pointer is down, unless the scene has switched it off.</summary>
public sealed class MinigunController : StateDriven
{
    private AimController _aimController = null!;
    private bool _isDisabledAI;

    public bool IsAim => _aimController.IsAim;

    [Inject]
    public void Construct(AimController aimController, ShootingController shootingController)
    {
        _aimController = aimController;
        var idle = new Idle_MinigunState();
        var shooting = new Shooting_MinigunState(aimController, shootingController);

        Any(idle, () => _isDisabledAI);
        At(idle, shooting, () => IsAim && !_isDisabledAI);
        At(shooting, idle, () => !IsAim && !_isDisabledAI);
        stateMachine.SetState(idle);
    }

    public void EnableAI() => _isDisabledAI = false;

    public void DisableAI() => _isDisabledAI = true;
}

public sealed class Idle_MinigunState : BaseState;

public static class MinigunEvents
{
    /// <summary>A burst has begun.</summary>
    public sealed record OnAimShow;

    /// <summary>A burst has ended.</summary>
    public sealed record OnAimHide;

    /// <summary>Raised in every frame of a burst, always with the same payload object.</summary>
    public sealed class OnAim
    {
        /// <summary>Where the line of fire meets the ground.</summary>
        public Vector3 worldPos { get; set; }
    }
}
