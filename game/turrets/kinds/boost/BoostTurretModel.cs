/*
 * Extends the zone model with an event that ProcessBoostState raises on entry and TweensBoostView
 * answers with its tweens.
 */
namespace Game.Entity;

public sealed class BoostTurretModel : ZoneTurretModel<BoostTurretData>
{
    /// <summary>The station begins to work.</summary>
    public event Action? OnTweenProcess;

    public BoostTurretData BoostData => Data;

    public void CallTweenProcessEvent() => OnTweenProcess?.Invoke();
}
