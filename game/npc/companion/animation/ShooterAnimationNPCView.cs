/*
 * Adds the reload clip to a shooter's animations.
 */
namespace Game.NPCs;

public class ShooterAnimationNPCView(ShooterNPCModel model, NPCInspector inspector) : CombatAnimationNPCView<ShooterNPCModel>(model, inspector)
{
    protected override void OnSubscribeEvents()
    {
        base.OnSubscribeEvents();
        Model.OnReload += OnReload;
    }

    protected override void OnUnsubscribeEvents()
    {
        base.OnUnsubscribeEvents();
        Model.OnReload -= OnReload;
    }

    /// <summary>
    /// Goes past the repeat check, so the last key stays: Guard after Guard and Reload still counts
    /// as a repeat.
    /// </summary>
    private void OnReload() => SetTrigger("Reload");
}
