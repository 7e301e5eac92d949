/*
 * Waits for the character's death during a raid and then moves the raid to Lose. It listens from
 * Enter to Exit, so a death that is heard in another raid state does not start a second defeat
 * from here.
 */
using Game.Events;

namespace Game.Core;

public sealed class ProcessRaidState(RaidSMController levelController) : BaseRaidState(levelController)
{
    public override void Enter() => EventHolder<CharacterEvents.OnCharacterHealthOver>.AddListener(OnCharacterHealthOver);

    public override void Exit() => EventHolder<CharacterEvents.OnCharacterHealthOver>.RemoveListener(OnCharacterHealthOver);

    private void OnCharacterHealthOver(CharacterEvents.OnCharacterHealthOver e) => levelController.SetState(RaidType.Lose);
}
