using Game.Events;

namespace Game.UI;

/// <summary>A button of the debug menu that does its work by itself.</summary>
public abstract class CheatButton : BaseButton
{
    protected abstract void Cheat();

    protected override void OnEnable() => Subscribe(Cheat);

    protected override void OnDisable()
    {
        base.OnDisable();
        UnsubscribeAll();
    }
}

public sealed class RemoveAllResourcesCheatButton : CheatButton
{
    protected override void Cheat() => ResourcesSaveHandler.RemoveAllResources();
}

public sealed class CompleteTaskCheatButton : CheatButton
{
    protected override void Cheat() => EventHolder<TaskEvents.Progression.OnCompleteImmediately>.CallEvent(new());
}

public sealed class AdamActivationCheatButton : CheatButton
{
    protected override void Cheat() => EventHolder<NPCEvents.Soha.OnActivate>.CallEvent(new());
}

public sealed class NPCDamageCheatButton : CheatButton
{
    protected override void Cheat() => CheatSettings.CallNPCDamageEvent();
}

public sealed class DeactivateWavesFencesCheatButton : CheatButton
{
    protected override void Cheat() => CheatSettings.CallWavesFencesSwitchEvent();
}
