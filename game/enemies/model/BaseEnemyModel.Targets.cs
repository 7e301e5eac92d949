using Game.Entity.Motorbike;

namespace Game.Entity;

public partial class BaseEnemyModel
{
    /// <summary>Request: look for a character to chase or, with a target, find out whether it got away.</summary>
    public event Action? OnCharacterOverlap;

    /// <summary>Request: look for a character to chase, even with another target.</summary>
    public event Action? OnCharacterWaveOverlap;
    public event Action<IDamagableCharacter>? OnCharacterCatched;
    public event Action<IDamagableCharacter>? OnTargetLost;

    /// <summary>Request: look for a vehicle right ahead.</summary>
    public event Action? OnObstacleOverlap;

    /// <summary>Request: the path has ended, so choose between attacking the vehicle and waiting.</summary>
    public event Action? OnTargetDetermination;
    public event Action? OnTargetDeterminated;

    /// <summary>The target was chosen, but all places beside it are taken.</summary>
    public event Action? OnNullTargetDeterminated;
    public event Action<Vector3>? OnAttackPlaceChoice;
    public event Action? OnTargetRotate;
    public event Action? OnTargetAttack;
    public event Action? OnTargetAttackOver;

    /// <summary>The character that it chases has released it: he was knocked out, began to train, or restarted.</summary>
    public event Action? OnAttackRelease;
    public event Action? OnCharacterAttackStart;

    /// <summary>The animation of a blow at a character is over, and the next one may follow.</summary>
    public event Action? OnCharacterAttackComplete;
    public event Action? OnCharacterAttackStop;
    public event Action? OnAwaitSeekingStart;
    public event Action? OnAwaitSeekingComplete;

    /// <summary>A place beside the target has become free.</summary>
    public event Action? OnAwaitTargetSeeked;
    public event Action? OnBrainDestroyed;

    /// <summary>One component answers each of these questions. Without it, the answer is nothing, zero or no.</summary>
    public Func<AimTargetPoint?>? OnAimTargetPointRequest { get; set; }

    /// <inheritdoc cref="OnAimTargetPointRequest"/>
    public Func<IEnemyDamageable>? OnEnemyRequest { get; set; }

    /// <summary>A character to chase, or the vehicle to destroy.</summary>
    public IDamagable? Target { get; private set; }

    /// <summary>The place beside the vehicle that it holds.</summary>
    public AttackPlace? AttackPlace { get; private set; }

    /// <summary>Metres within which the enemy notices characters, and beyond which they get away.</summary>
    public float OverlapRadius { get; set; }

    public AimTargetPoint? CallAimTargetPointRequestEvent() => OnAimTargetPointRequest?.Invoke();

    public IEnemyDamageable? CallEnemyRequestEvent() => OnEnemyRequest?.Invoke();

    public void CallCharacterOverlapEvent() => OnCharacterOverlap?.Invoke();

    public void CallCharacterWaveOverlapEvent() => OnCharacterWaveOverlap?.Invoke();

    public void CallCharacterCatchedEvent(IDamagableCharacter character)
    {
        Target = character;
        OnCharacterCatched?.Invoke(character);
    }

    public void CallCharacterLostEvent()
    {
        var lost = Target as IDamagableCharacter;
        Target = null;

        if (lost is not null)
            OnTargetLost?.Invoke(lost);
    }

    public void CallObstacleOverlapEvent() => OnObstacleOverlap?.Invoke();

    public void CallTargetDeterminationEvent() => OnTargetDetermination?.Invoke();

    public void CallTargetDeterminatedEvent(IDamagable target)
    {
        Target = target;
        OnTargetDeterminated?.Invoke();
    }

    public void CallNullTargetDeterminatedEvent(IDamagable target)
    {
        Target = target;
        OnNullTargetDeterminated?.Invoke();
    }

    /// <summary>Takes a place beside the vehicle, and gives up the one before.</summary>
    public void SetAttackPlace(AttackPlace attackPlace)
    {
        CleanAttackPlace();
        AttackPlace = attackPlace;
        attackPlace.SetAsBusy();
        OnAttackPlaceChoice?.Invoke(attackPlace.GetPosition);
    }

    public void CleanAttackPlace()
    {
        AttackPlace?.SetAsFree();
        AttackPlace = null;
    }

    public void CallTargetRotateEvent() => OnTargetRotate?.Invoke();

    public void CallTargetAttackEvent() => OnTargetAttack?.Invoke();

    public void CallTargetAttackOverEvent() => OnTargetAttackOver?.Invoke();

    /// <summary>Gives up the character that it hunts. The vehicle stays a target.</summary>
    public void CallAttackReleaseEvent()
    {
        if (Target is IDamagableCharacter)
            Target = null;

        OnAttackRelease?.Invoke();
    }

    public void CallCharacterAttackStartEvent() => OnCharacterAttackStart?.Invoke();

    public void CallCharacterAttackCompleteEvent() => OnCharacterAttackComplete?.Invoke();

    public void CallCharacterAttackStopEvent() => OnCharacterAttackStop?.Invoke();

    public void CallAwaitSeekingStartEvent() => OnAwaitSeekingStart?.Invoke();

    public void CallAwaitSeekingCompleteEvent() => OnAwaitSeekingComplete?.Invoke();

    public void CallAwaitTargetSeekedEvent() => OnAwaitTargetSeeked?.Invoke();

    public void CallBrainDestroyedEvent() => OnBrainDestroyed?.Invoke();
}
