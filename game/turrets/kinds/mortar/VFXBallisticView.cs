namespace Game.Entity;

/// <summary>Plays the mortar's smoke for each attack.</summary>
public sealed class VFXBallisticView : BallisticTurretView
{
    [Authored] private readonly ParticleSystem _fire = null!;

    public override void OnSubscribeEvents() => Model.OnAttack += _fire.Play;

    public override void OnUnsubscribeEvents() => Model.OnAttack -= _fire.Play;
}
