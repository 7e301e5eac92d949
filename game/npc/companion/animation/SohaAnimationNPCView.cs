/*
 * Stands at ease in a dialogue, where the base class would take the guard pose.
 */
namespace Game.NPCs;

public sealed class SohaAnimationNPCView(SohaNPCModel model, NPCInspector inspector) : ShooterAnimationNPCView(model, inspector)
{
    protected override void OnDialogueMode() => PlayAnimation("IdleStand", cancelIfRepeat: true);
}
