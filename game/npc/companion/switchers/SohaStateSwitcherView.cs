/*
 * Replaces the rescue and dialogue states by overriding the two factory methods that the base
 * class calls while it registers its states; the others stay a shooter's.
 */
namespace Game.NPCs;

/// <summary>Soha is a shooter with a rescue of her own.</summary>
public sealed class SohaStateSwitcherView(
    SohaNPCModel model, CompanionServices services, VaccineController vaccine, CameraSMController camera, ShooterInspector npcInspector)
    : ShooterStateSwitcherView(model, services, npcInspector)
{
    protected override BaseState CreateRescueState() => new RescueSohaNPCState(Model, Services.Character, Inspector.MainBody, camera);

    protected override BaseState CreateDialogueState() => new DialogueSohaNPCState(Model, Services, Inspector.MainBody, vaccine);
}
