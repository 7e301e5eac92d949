namespace Game.MiniGame;

/// <summary>Hands a figure over from its animator to the bodies and colliders of its limbs, and back.</summary>
public sealed class RagdollController : Component
{
    [Authored, FillsItself] private readonly Animator _animator = null!;

    /// <summary>Metres per second in the figure's own space with which it leaves the ground. Shots from above alone would only flatten it.</summary>
    [Authored] private readonly Vector3 _leap;

    private readonly List<Body> _rigidbodies = [];
    private readonly List<Collider> _colliders = [];

    public void Enable()
    {
        Switch(isLoose: true);

        foreach (var body in _rigidbodies)
            body.Push(Transform.DirectionToWorld(_leap));
    }

    public void Disable() => Switch(isLoose: false);

    /// <summary>Pulls at every limb for one physics step.</summary>
    public void AddForce(Vector3 force)
    {
        foreach (var body in _rigidbodies)
            body.AddForce(force);
    }

    protected override void OnCreate()
    {
        Object.GetAllInChildren(_rigidbodies, includeInactive: true);
        Object.GetAllInChildren(_colliders, includeInactive: true);
    }

    private void Switch(bool isLoose)
    {
        _animator.Enabled = !isLoose;

        // PERF: a body that is switched off costs the physics step nothing, unlike a kinematic one.
        foreach (var body in _rigidbodies)
            (body.IsKinematic, body.UsesGravity, body.Enabled) = (!isLoose, isLoose, isLoose);

        foreach (var collider in _colliders)
            collider.Enabled = isLoose;
    }
}
