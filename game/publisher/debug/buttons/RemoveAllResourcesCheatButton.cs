/*
 * Each press clears the resources through ResourcesSaveHandler, without asking first.
 */
namespace Game.UI;

public sealed class RemoveAllResourcesCheatButton : CheatButton
{
    protected override void Cheat() => ResourcesSaveHandler.RemoveAllResources();
}
