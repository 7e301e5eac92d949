namespace Game.MiniGame;

public static class PooledEffects
{
    /// <summary>A copy of an effect that goes back to the pool after the template's duration, which has to cover its particles' lives.</summary>
    public static ParticleSystem Borrow(this Pools pools, ParticleSystem template, Vector3 place, Vector3 forward, Transform? parent = null)
    {
        var effect = pools.Take(template, place, Maths.LookRotation(forward), parent);
        pools.GiveBack(effect, template.Duration);
        return effect;
    }
}
