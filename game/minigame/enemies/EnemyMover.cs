namespace Game.MiniGame;

/// <summary>Runs the faster the further behind it is, so that it keeps a steady distance to what it chases.</summary>
public sealed class EnemyMover : Component
{
    /// <summary>Metres.</summary>
    private const float ArrivalDistance = 0.01f;

    [Authored, FillsItself] private readonly NavAgent _navMeshAgent = null!;

    /// <summary>The near and the far distance from the destination, in metres.</summary>
    [Authored] private readonly Vector2 _minMaxArriveDistance;

    /// <summary>Metres per second at those two distances.</summary>
    [Authored] private readonly Vector2 _minMaxSpeed;

    private Vector3 _destination;

    public bool HasDestination { get; private set; }

    public Vector3 Velosity => _navMeshAgent.Velocity;

    public float Speed => Velosity.Length();

    public bool IsArrived => HasDestination && Vector3.Distance(Transform.Position.Flat(), _destination.Flat()) < ArrivalDistance;

    public void SetDestination(Vector3 position)
    {
        HasDestination = true;
        _navMeshAgent.Destination = _destination = position;
    }

    public void Stop() => (HasDestination, _navMeshAgent.IsStopped) = (false, true);

    public void DisableNavMesh() => _navMeshAgent.Enabled = false;

    public void HandleSpeed()
    {
        if (HasDestination)
        {
            _navMeshAgent.MaxSpeed = Vector3.Distance(Transform.Position, _destination)
                .Remap(_minMaxArriveDistance.X, _minMaxArriveDistance.Y, _minMaxSpeed.X, _minMaxSpeed.Y);
        }
    }
}
