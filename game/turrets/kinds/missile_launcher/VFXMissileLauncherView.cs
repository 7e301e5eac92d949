namespace Game.Entity;

/// <summary>Plays the launch effect of one tube after the other, from the first in each salvo.</summary>
public sealed class VFXMissileLauncherView : MissileTurretView
{
    [Authored] private readonly List<ParticleSystem> _fireFX = [];

    private int _attackIndex;

    // The first missile leaves within the attack's start, perhaps before this view has heard of it: count from the preparation.
    public override void OnSubscribeEvents()
    {
        Model.OnAttackPreparationEnd += OnSalvo;
        Model.OnAttacked += OnAttacked;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAttackPreparationEnd -= OnSalvo;
        Model.OnAttacked -= OnAttacked;
    }

    private void OnSalvo() => _attackIndex = 0;

    private void OnAttacked()
    {
        if (_fireFX.Count > 0)
            _fireFX[_attackIndex++ % _fireFX.Count].Play();
    }
}
