/*
 * Listens for its press only while enabled, and opens the return screen without counting any
 * rescued people.
 */
namespace Game.UI;

/// <summary>Opens the return screen from the HUD.</summary>
public sealed class RaidExitButton : BaseButton
{
    [Inject] private readonly RaidReturnCanvas _raidReturnCanvas = null!;

    protected override void OnEnable() => Subscribe(_raidReturnCanvas.InitializeWithoutPeople);

    protected override void OnDisable()
    {
        base.OnDisable();
        UnsubscribeAll();
    }
}
