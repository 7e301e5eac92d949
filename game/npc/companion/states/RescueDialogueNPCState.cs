using Game.Events;

namespace Game.NPCs;

/// <summary>The first talk with a companion. After it he adds his power to the player's and sets out for his post.</summary>
public class RescueDialogueNPCState(NPCModel model, CompanionServices services, Transform npcTr)
    : DialogueNPCState<NPCModel>(model, services.DialogueCanvas, npcTr, services.Character)
{
    protected CompanionServices Services { get; } = services;

    protected override void OnDialogueOver()
    {
        var power = Services.Perks.ModifyNPCPowerByPerks(model.UpgradeData.Power);
        model.CallStateSwitchEvent(NPCState.Move);
        CharacterSaveHandler.AddAwaitedPower(model.NPCData.ID, power);
        EventHolder<NPCEvents.OnRescue>.CallEvent(new(model.NPCData.ID));
    }
}
