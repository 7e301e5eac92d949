/*
 * Shows the state of the motorbike's body, each view handling one aspect on its own. They share
 * nothing but the model and its events, so one can be left out without harm to the others, except
 * that MeshReplacerBaseView also raises the stage event that SoundMotorbikeView answers. Health
 * updates pick the mesh, the explosion swaps in the wreck, and restore or repair brings back the
 * whole look.
 */
namespace Game.Entity;

/// <summary>Shakes under every blow.</summary>
public sealed class AnimationBaseObjectView : MotorbikeView
{
    private Tween _punchSeq;

    public override void OnSubscribeEvents() => Model.OnDamaged += OnDamaged;

    public override void OnUnsubscribeEvents() => Model.OnDamaged -= OnDamaged;

    private void OnDamaged()
    {
        // The shake uses the same settings as the lootable objects, so tuning those changes the
        // motorbike as well.
        var settings = GameConfig.Instance.LootableObject.Tween;
        // Brings the body back to its resting place before the next blow. Shakes that start from a
        // displaced pose would let it drift.
        _punchSeq.Complete();
        _punchSeq = World.Tweens.Sequence()
            .Append(Transform.PunchPosition(settings.HitPunchDirection * settings.HitPunchForce, settings.HitDuration).Ease(settings.HitCurve))
            .Join(Transform.PunchRotation(settings.HitRotationDirection * settings.HitRotationForce, settings.HitDuration).Ease(settings.HitCurve));
    }
}

/// <summary>Looks as broken as it is. Stage 0 is the first look of the sequence.</summary>
public sealed class MeshReplacerBaseView : MotorbikeView
{
    [Authored, FillsItself] private readonly ModelRenderer _meshReceiver = null!;
    [Authored] private readonly DestructionSequence _sequence = null!;

    /// <summary>
    /// The level on show, or null before the first. It spares a new lookup while the health stays
    /// within the same range.
    /// </summary>
    private DestructionLevel? _currentDestructionLevel;

    public override void OnSubscribeEvents()
    {
        Model.OnHealthInit += ShowWhole;
        Model.OnHealthUpdate += OnHealthUpdate;
        Model.OnRepair += ShowWhole;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnHealthInit -= ShowWhole;
        Model.OnHealthUpdate -= OnHealthUpdate;
        Model.OnRepair -= ShowWhole;
    }

    /// <summary>
    /// Raises no stage event, so a repair or a fresh start sounds no alarm.
    /// </summary>
    private void ShowWhole()
    {
        if (_sequence.TryGetDestructionLevel(100, out var found))
            Show(found.Level!);
    }

    private void OnHealthUpdate(float percentage)
    {
        // Drops the fraction, so 0.6 percent already counts as 0 and shows the last level.
        var whole = (int)percentage;

        if (whole == 0)
        {
            // Taken straight from the end of the sequence, without a stage event.
            Show(_sequence.GetLastLevel);
        }
        else if (_currentDestructionLevel?.IsInRange(whole) != true && _sequence.TryGetDestructionLevel(whole, out var found))
        {
            Show(found.Level!);
            // Raised only when a health update leads into another level, not for each blow within
            // one.
            Model.CallStageChangedEvent(found.Index);
        }
    }

    private void Show(DestructionLevel level)
    {
        _currentDestructionLevel = level;
        _meshReceiver.Model = level.LevelMesh;
    }
}

/// <summary>Only a wreck remains after the explosion.</summary>
public sealed class ModelSwitcherMotorbikeView : MotorbikeView
{
    [Authored] private readonly SceneObject _defaultMororbike = null!;
    [Authored] private readonly SceneObject _brokenMotorbike = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnExplosion += OnExplosion;
        Model.OnRestore += OnRestore;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnExplosion -= OnExplosion;
        Model.OnRestore -= OnRestore;
    }

    private void OnExplosion() => Show(isBroken: true);

    /// <summary>
    /// The wreck goes away whether or not the restore is a revival.
    /// </summary>
    private void OnRestore(bool isReview) => Show(isBroken: false);

    private void Show(bool isBroken)
    {
        // Exactly one of the two objects is on after this, whichever was on before.
        _brokenMotorbike.SetActive(isBroken);
        _defaultMororbike.SetActive(!isBroken);
    }
}

/// <summary>A part that is gone with the last of the health.</summary>
public sealed class VisualizerBaseObjectView : MotorbikeView
{
    [Authored, FillsItself] private readonly DestructableBody _destructableBody = null!;

    public override void OnSubscribeEvents()
    {
        // Follows the health, not the explosion, and comes back with the repair, not with the
        // restore.
        Model.OnHealthOver += _destructableBody.Deactivate;
        Model.OnRepair += _destructableBody.Activate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnHealthOver -= _destructableBody.Deactivate;
        Model.OnRepair -= _destructableBody.Activate;
    }
}

/// <summary>Enemies and everybody else keep away from it while it rides.</summary>
public sealed class LayerMotorbikeView : MotorbikeView
{
    public override void OnSubscribeEvents()
    {
        Model.OnMotionStart += OnMotionStart;
        Model.OnMotionStop += OnMotionStop;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnMotionStart -= OnMotionStart;
        Model.OnMotionStop -= OnMotionStop;
    }

    /// <summary>
    /// The layer belongs to this object alone here; its children aren't touched. Both names must
    /// exist among the layers of the world.
    /// </summary>
    private void OnMotionStart() => Object.Layer = World.Layers["AIObstacle"];

    private void OnMotionStop() => Object.Layer = World.Layers["Moto"];
}
