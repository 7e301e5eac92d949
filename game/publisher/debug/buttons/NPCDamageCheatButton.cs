/*
 * Each press raises the NPC damage event through CheatSettings; its listeners do the rest.
 */
namespace Game.UI;

public sealed class NPCDamageCheatButton : CheatButton
{
    protected override void Cheat() => CheatSettings.CallNPCDamageEvent();
}
