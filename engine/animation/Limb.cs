namespace Engine;

/// <summary>
/// Lets an object with a <see cref="Body"/> stand for a bone of the animated figure above it. It waits until the
/// <see cref="Animator"/> is switched off; then it takes the bone's place, and the bone goes wherever physics throws it.
/// </summary>
public sealed class Limb : Component
{
    private Animator? _animator;

    /// <summary>Called like the object unless content says otherwise.</summary>
    [Authored]
    public string? Bone { get; set; }

    protected internal override void OnEnable()
    {
        _animator = Object.GetInParents<Animator>(includeInactive: true);

        if (_animator is null)
            World.Log.Error($"{this} has no Animator above it. Hang it below an animated figure.");
        else
            _animator.Limbs.Add(this);
    }

    protected internal override void OnDisable() => _animator?.Limbs.Remove(this);
}
