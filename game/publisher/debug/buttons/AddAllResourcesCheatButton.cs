/*
 * Each press walks the configured resource list and adds 100 of each through ResourcesSaveHandler.
 */
namespace Game.UI;

public sealed class AddAllResourcesCheatButton : CheatButton
{
    private const int Amount = 100;

    protected override void Cheat()
    {
        foreach (var resource in GameConfig.Instance.ResourceData.Resources)
            ResourcesSaveHandler.AddResource(resource, Amount);
    }
}
