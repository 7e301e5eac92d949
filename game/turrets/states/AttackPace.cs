namespace Game.Entity;

/// <summary>Spaces a turret's shots in game time. A state keeps it between visits, so losing a target never buys an early shot.</summary>
public sealed class AttackPace
{
    private double _nextAttackTime = -1;

    /// <summary>Whether a shot is due. If so, the next one is due after the delay.</summary>
    public bool TakeTurn(double now, float delayBetweenAttack)
    {
        if (now <= _nextAttackTime)
            return false;

        _nextAttackTime = now + delayBetweenAttack;
        return true;
    }
}
