/*
 * Translates the model's events into animator parameters. Attack and reload each hold a flag from
 * their start to their end, and a trigger also marks the moment a reload begins.
 */
namespace Game.Entity;

/// <summary>Animates a ray turret: it shakes for as long as it attacks.</summary>
public abstract class BaseRayAnimationTurretView : GeneralTurretView
{
    private const string _isAttackKey = "IsAttack";
    private const string _isReloadKey = "IsReload";
    private const string _reloadKey = "Reload";

    [Authored, FillsItself] private readonly Animator _ray = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnAttackStart += () => _ray.Set(_isAttackKey, true);
        Model.OnAttackOver += () => _ray.Set(_isAttackKey, false);
        Model.OnReloadStart += OnReloadStart;
        // Follows OnReloaded, so the flag falls before the completion delay that precedes
        // OnReloadCompleted.
        Model.OnReloaded += () => _ray.Set(_isReloadKey, false);
    }

    private void OnReloadStart()
    {
        _ray.Set(_isReloadKey, true);
        _ray.Trigger(_reloadKey);
    }
}

/// <summary>
/// Adds nothing to the base, like the two below, so a change there reaches all three.
/// </summary>
public sealed class AnimationLazerTurretView : BaseRayAnimationTurretView;

public sealed class AnimationFreezerTurretView : BaseRayAnimationTurretView;

public sealed class AnimationFlamethrowerView : BaseRayAnimationTurretView;
