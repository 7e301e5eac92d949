/*
 * Starts the particles and the sound on the model's repair event. An object repaired in an earlier
 * game raises a different event, so neither plays for it.
 */
namespace Game.Entity;

/// <summary>Plays the effect and the hammering of a repair.</summary>
public sealed class FXRepairableView : RepairableView
{
    [Authored] private readonly ParticleSystem _repairFX = null!;
    [Authored, FillsItself] private readonly AudioSource _sound = null!;

    public override void OnSubscribeEvents() => Model.OnRepair += Play;

    public override void OnUnsubscribeEvents() => Model.OnRepair -= Play;

    private void Play()
    {
        _repairFX.Play();
        _sound.Play();
    }
}
