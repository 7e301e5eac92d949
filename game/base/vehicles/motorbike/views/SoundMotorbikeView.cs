namespace Game.Entity;

/// <summary>Plays the motorbike's engine, the blows it takes, its alarm and its explosion.</summary>
public sealed class SoundMotorbikeView : MotorbikeView
{
    [Authored] private readonly AudioSource _engine = null!;
    [Authored] private readonly AudioSource _voice = null!;

    /// <summary>Blows have a voice of their own, or each would cut off the alarm.</summary>
    [Authored] private readonly AudioSource _frame = null!;

    [Authored] private readonly SoundPackData _hit = null!;
    [Authored] private readonly SoundPackData _alarm = null!;
    [Authored] private readonly SoundPackData _blast = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnMotionStart += _engine.Play;
        Model.OnMotionStop += _engine.Stop;
        Model.OnDamaged += OnDamaged;
        Model.OnStageChanged += OnStageChanged;
        Model.OnExplosion += OnExplosion;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnMotionStart -= _engine.Play;
        Model.OnMotionStop -= _engine.Stop;
        Model.OnDamaged -= OnDamaged;
        Model.OnStageChanged -= OnStageChanged;
        Model.OnExplosion -= OnExplosion;
    }

    private void OnDamaged() => _hit.PlayAny(_frame);

    private void OnStageChanged(int stage) => _alarm.PlayAny(_voice);

    private void OnExplosion() => _blast.PlayAny(_voice);
}
