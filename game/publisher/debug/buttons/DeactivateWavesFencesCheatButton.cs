/*
 * Each press raises the fence switch event through CheatSettings; no state is kept here.
 */
namespace Game.UI;

public sealed class DeactivateWavesFencesCheatButton : CheatButton
{
    protected override void Cheat() => CheatSettings.CallWavesFencesSwitchEvent();
}
