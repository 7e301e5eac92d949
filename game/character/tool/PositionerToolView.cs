/*
 * Moves the tool between two authored places as the model's events ask, starting on the back
 * before any event has come. Both ways go through Hang, which sets parent and scale together.
 */
namespace Game.Entity.Tool;

/// <summary>Hangs the tool on the back or puts it into the hand.</summary>
public sealed class PositionerToolView : ToolView
{
    [Authored] private readonly Transform _back = null!;
    [Authored] private readonly Transform _hand = null!;

    public override void OnInitializing() => PutToBack();

    public override void OnSubscribeEvents()
    {
        Model.OnPutToBack += PutToBack;
        Model.OnPutToHand += PutToHand;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnPutToBack -= PutToBack;
        Model.OnPutToHand -= PutToHand;
    }

    private void PutToBack() => Hang(_back, GameConfig.Instance.Tool.Animation.BackScale);

    private void PutToHand() => Hang(_hand, 1);

    private void Hang(Transform place, float scale)
    {
        Transform.SetParent(place, keepWorldPose: false);
        // Set on every move, so that the scale for the back doesn't stay on the tool in the hand,
        // where it is 1.
        Transform.LocalScale = new Vector3(scale);
    }
}
