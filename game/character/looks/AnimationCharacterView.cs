/*
 * Translates events of the character's model into animator parameters and layer weights. Lasting
 * conditions, such as motion and looting, are flags that stay until they are reset; single
 * actions, such as a shot or a reload, are triggers. The attack handlers also move weight between
 * the attack layer and the weapon handling layer. Rebind puts the animator back to its defaults,
 * so handlers that call it do so first and then set again what must survive, from the model or
 * from the fields here.
 */
namespace Game.Entity;

/// <summary>Sets the parameters of the character's animator from his model's events.</summary>
public sealed class AnimationCharacterView : CharacterView
{
    /// <summary>
    /// These names have to match the animator's parameters letter for letter.
    /// </summary>
    private const string _lootKey = "Loot";
    private const string _lookFailedKey = "LootFailed";
    private const string _obstacleAheadKey = "ObstacleAhead";
    private const string _motionKey = "Motion";
    private const string _shootingEnterKey = "ShootingEnter";
    private const string _motionEnterKey = "MotionEnter";
    private const string _motionVelocityKey = "Velocity";

    /// <summary>Forward and back; the next one is sideways.</summary>
    private const string _shootingHorizontalKey = "ShootHorizontal";
    private const string _shootingVerticalKey = "ShootVertical";
    private const string _reload = "Reload";
    private const string _weaponTakeOutKey = "WeaponTakeOut";
    private const string _weaponPutDownKey = "WeaponPutDown";
    private const string _shootingAttackEnter = "ShootingAttackEnter";
    private const string _shootKey = "Shoot";
    private const string _shootRightKey = "RightShoot";
    private const string _shootLeftKey = "LeftShoot";
    private const string _deadKey = "Dead";
    private const string _weaponIndexKey = "WeaponIndex";
    /// <summary>
    /// Layer positions in the animator; reordering its layers means changing these too.
    /// </summary>
    private const int _attackLayerIndex = 1;
    private const int _weaponHandleIndex = 2;

    [Authored, FillsItself] private readonly Animator _characterAnimator = null!;

    /// <summary>
    /// Smoothed values, kept between calls because each call goes only part of the way to the new
    /// direction.
    /// </summary>
    private float _horizontalShooting;
    private float _verticalShooting;
    private int _currentWeaponIndex;

    private static CharacterMotionConfig Motion => GameConfig.Instance.Character.Motion;

    public override void OnSubscribeEvents()
    {
        Model.OnRestore += OnRestore;
        Model.OnLootCatched += OnLootCatched;
        Model.OnLootOver += OnLootOver;
        Model.OnLootFailed += OnLootFailed;
        Model.OnStartMove += OnMotion;
        Model.OnStopMove += OnMotionOver;
        Model.OnMoveTo += OnMoveTo;
        Model.OnWeaponEventStart += OnWeaponEventStart;
        Model.OnWeaponUpdated += OnWeaponUpdated;
        Model.OnAttackStateEnter += OnAttackStateEnter;
        Model.OnAttackStageExit += OnAttackStageExit;
        Model.OnStartShoot += OnMotion;
        Model.OnStopShoot += OnMotionOver;
        Model.OnShoot += OnShoot;
        Model.OnLeftShoot += OnLeftShoot;
        Model.OnRightShoot += OnRightShoot;
        Model.OnMoveAccordingEnemy += OnMoveAccordingEnemy;
        Model.OnObstacleAhead += OnObstacleAhead;
        Model.OnObstacleDisappear += OnMotion;
        Model.OnAttackEnter += OnAttackEnter;
        Model.OnAttackStateExit += OnAttackStateExit;
        Model.OnHealthOver += OnHealthOver;
    }

    /// <summary>
    /// Mirrors OnSubscribeEvents; a handler added there needs its counterpart here, or the model
    /// goes on calling this view.
    /// </summary>
    public override void OnUnsubscribeEvents()
    {
        Model.OnRestore -= OnRestore;
        Model.OnLootCatched -= OnLootCatched;
        Model.OnLootOver -= OnLootOver;
        Model.OnLootFailed -= OnLootFailed;
        Model.OnStartMove -= OnMotion;
        Model.OnStopMove -= OnMotionOver;
        Model.OnMoveTo -= OnMoveTo;
        Model.OnWeaponEventStart -= OnWeaponEventStart;
        Model.OnWeaponUpdated -= OnWeaponUpdated;
        Model.OnAttackStateEnter -= OnAttackStateEnter;
        Model.OnAttackStageExit -= OnAttackStageExit;
        Model.OnStartShoot -= OnMotion;
        Model.OnStopShoot -= OnMotionOver;
        Model.OnShoot -= OnShoot;
        Model.OnLeftShoot -= OnLeftShoot;
        Model.OnRightShoot -= OnRightShoot;
        Model.OnMoveAccordingEnemy -= OnMoveAccordingEnemy;
        Model.OnObstacleAhead -= OnObstacleAhead;
        Model.OnObstacleDisappear -= OnMotion;
        Model.OnAttackEnter -= OnAttackEnter;
        Model.OnAttackStateExit -= OnAttackStateExit;
        Model.OnHealthOver -= OnHealthOver;
    }

    private void OnRestore() => _characterAnimator.Rebind();

    private void OnLootCatched() => _characterAnimator.Set(_lootKey, true);

    private void OnLootOver(bool isImmediately)
    {
        if (isImmediately)
        {
            // Cuts the looting short and resets its flag with all other parameters, so motion has
            // to be read from the model again.
            _characterAnimator.Rebind();
            _characterAnimator.Set(_motionKey, Model.IsMotion);
        }
        else
        {
            // Here the animator leaves the looting by its own transition, and the other parameters
            // stay.
            _characterAnimator.Set(_lootKey, false);
        }
    }

    private void OnLootFailed() => _characterAnimator.Trigger(_lookFailedKey);

    /// <summary>
    /// Also answers the start of shooting and the end of an obstacle, and sets the flag without
    /// asking Model.IsMotion.
    /// </summary>
    private void OnMotion() => _characterAnimator.Set(_motionKey, true);

    private void OnMotionOver() => _characterAnimator.Set(_motionKey, false);

    private void OnMoveTo(Vector3 direction, float pressForce, float velocityCoef)
    {
        var motion = Motion;
        // The coefficient is capped before the curve is read: with a cap of 1.5, a coefficient of
        // 2 reads the curve at 1.5.
        _characterAnimator.Set(_motionVelocityKey, motion.BlendCurve.At(Math.Min(motion.SprintBlendVelocity, velocityCoef)));
    }

    private void OnMoveAccordingEnemy(Vector3 direction, float pressForce, float velocityCoef)
    {
        // In the character's own axes, because the same world direction is a step forward or
        // sideways depending on where he faces.
        var local = Transform.DirectionFromWorld(direction);
        // With a blend value of 10 and a step of 0.02 seconds the share is 0.2, so a value going
        // from 0 to 1 becomes 0.2, then 0.36. The clamp keeps a long step from overshooting.
        var share = Math.Clamp(Motion.ShootingBlendValue * World.Time.Delta, 0, 1);
        _verticalShooting += (local.X - _verticalShooting) * share;
        _horizontalShooting += (local.Z - _horizontalShooting) * share;
        _characterAnimator.Set(_shootingHorizontalKey, _horizontalShooting);
        _characterAnimator.Set(_shootingVerticalKey, _verticalShooting);
    }

    /// <summary>
    /// The flag stays down until the obstacle disappears or another event calls OnMotion.
    /// </summary>
    private void OnObstacleAhead()
    {
        _characterAnimator.Trigger(_obstacleAheadKey);
        _characterAnimator.Set(_motionKey, false);
    }

    private void OnWeaponUpdated(WeaponData data)
    {
        // Compared with the last index heard, which starts at 0: a first weapon with index 0
        // writes nothing, a following one with index 2 writes 2.
        if (data.WeaponAnimationIndex != _currentWeaponIndex)
            _characterAnimator.Set(_weaponIndexKey, data.WeaponAnimationIndex);

        _currentWeaponIndex = data.WeaponAnimationIndex;
    }

    private void OnWeaponEventStart()
    {
        // A trigger alone wouldn't show on a layer without weight. The weight stays until an
        // attack handler lowers it.
        _characterAnimator.SetWeight(_weaponHandleIndex, 1);
        _characterAnimator.Trigger(_reload);
    }

    private void OnAttackEnter()
    {
        // Has to come first, as it would wipe the weapon index, the motion flag and the triggers
        // set below.
        _characterAnimator.Rebind();
        _characterAnimator.Set(_weaponIndexKey, _currentWeaponIndex);
        _characterAnimator.Set(_motionKey, Model.IsMotion);
        _characterAnimator.SetWeight(_weaponHandleIndex, 1);
        _characterAnimator.Trigger(_weaponTakeOutKey);
        _characterAnimator.Trigger(_shootingAttackEnter);
        _characterAnimator.Trigger(_shootingEnterKey);
    }

    private void OnAttackStateEnter()
    {
        // The weapon handling layer lies above the attack layer and could cover it, so one gives
        // way as the other comes in.
        _characterAnimator.SetWeight(_weaponHandleIndex, 0);
        _characterAnimator.SetWeight(_attackLayerIndex, 1);
    }

    private void OnAttackStateExit()
    {
        // The attack layer keeps its weight here; OnAttackStageExit is what takes it away.
        _characterAnimator.SetWeight(_weaponHandleIndex, 1);
        _characterAnimator.Trigger(_weaponPutDownKey);
        _characterAnimator.Trigger(_motionEnterKey);
    }

    private void OnAttackStageExit()
    {
        // With both layers at 0, the base layer alone shapes the pose.
        _characterAnimator.SetWeight(_attackLayerIndex, 0);
        _characterAnimator.SetWeight(_weaponHandleIndex, 0);
        _characterAnimator.Trigger(_weaponPutDownKey);
    }

    private void OnShoot() => _characterAnimator.Trigger(_shootKey);

    private void OnLeftShoot() => _characterAnimator.Trigger(_shootLeftKey);

    private void OnRightShoot() => _characterAnimator.Trigger(_shootRightKey);

    private void OnHealthOver()
    {
        // Clears flags and waiting triggers, so that none of them competes with the death. In the
        // reverse order the trigger would be wiped too.
        _characterAnimator.Rebind();
        _characterAnimator.Trigger(_deadKey);
    }
}
