namespace Game.Entity;

/// <summary>Fires one homing missile from each tube in turn, and then ends the attack.</summary>
public sealed class AttackMissileLaucherView : MissileTurretView, IChecked
{
    [Authored, FillsItself] private readonly List<FirePoint> _firePoints = [];

    private readonly BulletSupply<MissileBulletController> _missiles = new();

    public override void OnSubscribeEvents() => Model.OnAttackStart += OnAttackStart;

    public override void OnUnsubscribeEvents() => Model.OnAttackStart -= OnAttackStart;

    void IChecked.Check(ContentCheck check) => check.That(_firePoints.Count > 0, nameof(_firePoints), "needs a tube, or the launcher never fires.");

    private void OnAttackStart() => Run(AttackRoutine());

    private IEnumerator<Wait> AttackRoutine()
    {
        var missile = Model.TurretData.Missile;

        foreach (var tube in _firePoints)
        {
            // No search runs during a salvo, so the target may be back in its pool by now.
            if (Model.Target?.GetTransform() is { Object.IsActive: true } target)
            {
                _missiles.Load(missile.BulletType, tube, Model.Damage)?.Fire(target);
                Model.CallAttackedEvent();
            }

            yield return Wait.Seconds(missile.DelayBetweenAttack);
        }

        Model.CallAttackOverEvent();
    }
}
