namespace Game.Core;

/// <summary>Catches the orbs that touch its trigger, and pulls them in one after the other.</summary>
public sealed class ExperienceEntityCollector : Component
{
    /// <summary>Seconds from one pick-up to the next.</summary>
    [Authored] private readonly float _collectDelay = 0.1f;

    private readonly Queue<ExperienceEntity> _catchedExperienceEntities = [];
    private float _waited;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Get<ExperienceEntity>() is { } orb && !_catchedExperienceEntities.Contains(orb))
            _catchedExperienceEntities.Enqueue(orb);
    }

    protected override void OnFrame()
    {
        // An orb whose life has ended in the queue is on its way back to the pool.
        while (_catchedExperienceEntities.TryPeek(out var first) && !first.IsCatchable)
            _catchedExperienceEntities.Dequeue();

        _waited = _catchedExperienceEntities.Count > 0 ? _waited + World.Time.Delta : 0;

        if (_waited < _collectDelay || !_catchedExperienceEntities.TryDequeue(out var orb))
            return;

        _waited = 0;
        orb.PickUp(this);
    }

    // Orbs fly in this object's space, and would swing round the character whenever he turns.
    protected override void OnAfterFrame() => Transform.Rotation = Quaternion.Identity;

    protected override void OnDisable() => _catchedExperienceEntities.Clear();
}
