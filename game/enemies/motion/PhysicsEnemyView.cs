namespace Game.Entity;

/// <summary>Gives the enemy a body that can be hit and pushed, except on the fence and after its death.</summary>
public sealed class PhysicsEnemyView : GeneralEnemyView
{
    private const float SecondsBetweenPushes = 0.1f;

    [Authored, FillsItself] private readonly Body _physics = null!;
    [Authored, FillsItself] private readonly Collider _collider = null!;

    private double _nextPush;

    public override void OnSubscribeEvents()
    {
        Model.OnInit += ActivatePhysics;
        Model.OnClimbFence += DeactivatePhysics;
        Model.OnClimbFenceOver += ActivatePhysics;
        Model.OnDead += DeactivatePhysics;
        Model.OnPushVector += OnPushVector;
        Model.OnSinglePushVector += OnSinglePushVector;
    }

    private void ActivatePhysics()
    {
        // An enemy that dies on the fence still ends its climb.
        if (!Model.IsDead)
            Switch(true);
    }

    private void DeactivatePhysics() => Switch(false);

    private void Switch(bool isOn)
    {
        _collider.Enabled = isOn;
        _physics.IsKinematic = !isOn;
        _physics.Velocity = Vector3.Zero;
    }

    private void OnPushVector(Vector3 push)
    {
        if (!_physics.IsKinematic)
            _physics.Push(push);
    }

    /// <summary>The pellets of one shot push together only once.</summary>
    private void OnSinglePushVector(Vector3 push)
    {
        if (World.Time.Now < _nextPush)
            return;

        _nextPush = World.Time.Now + SecondsBetweenPushes;
        OnPushVector(push);
    }
}
