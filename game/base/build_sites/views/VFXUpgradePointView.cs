/*
 * Ties four model events directly to the Play methods of four authored particle systems, with no
 * handler or state in between. OnProgressComplete and OnPreviewTurretSet start the dust, OnReplace
 * and OnUpgradeComplete the confetti. OnPaidRestore is not heard, so a restore by itself plays
 * nothing here.
 */
namespace Game.Entity;

/// <summary>Plays dust when the clutter goes or another kind is shown, and confetti at each claim.</summary>
public sealed class VFXUpgradePointView : UpgradePointView
{
    [Authored] private readonly ParticleSystem _removeObjectsVFX = null!;
    [Authored] private readonly ParticleSystem _buildVFX = null!;
    [Authored] private readonly ParticleSystem _claimedFX = null!;
    [Authored] private readonly ParticleSystem _upgradeFX = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnProgressComplete += _removeObjectsVFX.Play;
        Model.OnPreviewTurretSet += _buildVFX.Play;
        Model.OnReplace += _claimedFX.Play;
        Model.OnUpgradeComplete += _upgradeFX.Play;
    }

    public override void OnUnsubscribeEvents()
    {
        // A delegate equals another with the same target and method, so these take out the ones
        // added on subscribing.
        Model.OnProgressComplete -= _removeObjectsVFX.Play;
        Model.OnPreviewTurretSet -= _buildVFX.Play;
        Model.OnReplace -= _claimedFX.Play;
        Model.OnUpgradeComplete -= _upgradeFX.Play;
    }
}
