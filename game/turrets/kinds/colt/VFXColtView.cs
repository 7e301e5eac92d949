/*
 * Answers each attacked event, which AttackColtView raises once per muzzle, with one flash.
 */
namespace Game.Entity;

/// <summary>Flashes the left and the right muzzle in turn, across salvos.</summary>
public sealed class VFXColtView : ColtTurretView
{
    [Authored] private readonly ParticleSystem _leftMuzzleFX = null!;
    [Authored] private readonly ParticleSystem _rightMuzzleFX = null!;

    /// <summary>
    /// Stays 0 or 1, since 1 - 0 is 1 and 1 - 1 is 0. It starts with the left muzzle.
    /// </summary>
    private int _muzzleIndex;

    public override void OnSubscribeEvents() => Model.OnAttacked += OnAttacked;

    public override void OnUnsubscribeEvents() => Model.OnAttacked -= OnAttacked;

    private void OnAttacked()
    {
        (_muzzleIndex == 0 ? _leftMuzzleFX : _rightMuzzleFX).Play();
        _muzzleIndex = 1 - _muzzleIndex;
    }
}
