/*
 * Turns the launcher's two "has left" events into flashes: one at the grenade's muzzle, and one
 * for each rocket at the next parent in the list.
 */
namespace Game.Entity;

/// <summary>Shows pooled flashes at the grenade's muzzle, and at the rocket tubes in turn.</summary>
public sealed class VFXGasLauncherMuzzleView : GasLauncherTurretView
{
    [Authored] private readonly ParticleSystem _granadeMuzzleFXPrefab = null!;
    [Authored] private readonly Transform _granadeMuzzleFXParent = null!;
    [Authored] private readonly ParticleSystem _rocketMuzzleFXPrefab = null!;
    [Authored] private readonly List<Transform> _rocketMuzzleFXParent = [];

    /// <summary>
    /// Counts on from volley to volley and is not reset. With 3 parents and volleys of 2 rockets,
    /// the first volley flashes at 0 and 1, the second at 2 and 0.
    /// </summary>
    private int _rocketAttackIndex;

    public override void OnSubscribeEvents()
    {
        Model.OnMainAttacked += OnMainAttacked;
        Model.OnAditionalAttacked += OnAditionalAttacked;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnMainAttacked -= OnMainAttacked;
        Model.OnAditionalAttacked -= OnAditionalAttacked;
    }

    private void OnMainAttacked() => VFXMuzzleView.Flash(_granadeMuzzleFXPrefab, _granadeMuzzleFXParent);

    private void OnAditionalAttacked()
    {
        // An empty list would make the remainder below divide by zero.
        if (_rocketMuzzleFXParent.Count > 0)
            VFXMuzzleView.Flash(_rocketMuzzleFXPrefab, _rocketMuzzleFXParent[_rocketAttackIndex++ % _rocketMuzzleFXParent.Count]);
    }
}
