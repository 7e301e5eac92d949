/*
 * Turns attack requests into throws, in two steps. PrepareThrow accepts a request once the
 * interval is over, locks the rotation and puts a grenade into the hand. Throw, called by the
 * model's event, sends it to the target remembered then. PutBack closes both steps by emptying the
 * hand and unlocking the rotation, and guard mode or the end of aiming call it too if no throw
 * comes.
 */
namespace Game.NPCs;

/// <summary>Puts a grenade into a companion's hand at the pace of his level, and throws it when the clip lets go.</summary>
public sealed class GrenadeNPCView(GrenadeNPCModel model, IPerkBonusProvider perkBonusProvider, SkylerInspector inspector)
    : NPCView<GrenadeNPCModel>(model)
{
    private readonly GrenadeLauncher _grenadeLauncher = inspector.GrenadeLauncher;
    /// <summary>
    /// World time before which requests are ignored: accepted at 10 with an AttackFrequency of 2.5,
    /// the next one counts from 12.5.
    /// </summary>
    private double _nextThrowTime;
    private Transform? _target;
    private Grenade? _currentGrenade;

    protected override void OnInitialized() => _grenadeLauncher.Initialize(inspector.GrenadeTemplate);

    protected override void OnSubscribeEvents()
    {
        Model.OnAttack += PrepareThrow;
        Model.OnGrenadeThrow += Throw;
        Model.OnGuardMode += PutBack;
        Model.OnAimComplete += PutBack;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnAttack -= PrepareThrow;
        Model.OnGrenadeThrow -= Throw;
        Model.OnGuardMode -= PutBack;
        Model.OnAimComplete -= PutBack;
    }

    private void PrepareThrow(Transform target)
    {
        var now = _grenadeLauncher.World.Time.Now;

        if (now < _nextThrowTime)
            return;

        _target = target;
        _nextThrowTime = now + Model.UpgradeData.AttackFrequency;
        Model.CallAttackedEvent();
        Model.LockRotation();

        // A grenade still in the hand is kept for the new target, with the damage it was given
        // before.
        if (_currentGrenade is not null)
            return;

        _currentGrenade = _grenadeLauncher.GetGrenade();
        _currentGrenade.Initialize(perkBonusProvider.ModifyNPCDamageByPerks(Model.UpgradeData.Damage));
        _currentGrenade.PutInHand(_grenadeLauncher.Transform);
    }

    private void Throw()
    {
        // The target may have been deactivated since the preparation; the grenade then stays in
        // the hand for PutBack to return.
        if (_target is { Object.IsActive: true } && _currentGrenade is not null)
        {
            _currentGrenade.Attack(_target.Position);
            // Attack has either thrown it or given it back, so PutBack must not cancel it again.
            _currentGrenade = null;
        }

        // Also without a throw: as long as his rotation is locked, he never attacks again.
        PutBack();
    }

    private void PutBack()
    {
        _currentGrenade?.CancelAttack();
        _currentGrenade = null;
        Model.UnlockRotation();
    }
}
