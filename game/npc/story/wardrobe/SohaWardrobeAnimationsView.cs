/*
 * Turns three model events into animator triggers and door positions: locked in and closed, coming
 * out with the doors opening, and standing idle before an open wardrobe.
 */
namespace Game.NPCs;

/// <summary>Moves the pilot and the doors of her wardrobe.</summary>
public sealed class SohaWardrobeAnimationsView(SohaWardrobeNPCModel model, Animator animator, Confinement wardrobe)
    : NPCView<SohaWardrobeNPCModel>(model)
{
    protected override void OnSubscribeEvents()
    {
        Model.OnWardobeTweenStart += OnLockedIn;
        Model.OnWardrobeExit += OnWardrobeExit;
        Model.OnIdleStay += OnIdleStay;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnWardobeTweenStart -= OnLockedIn;
        Model.OnWardrobeExit -= OnWardrobeExit;
        Model.OnIdleStay -= OnIdleStay;
    }

    private void OnLockedIn()
    {
        animator.Rebind();
        wardrobe.Close();
    }

    private void OnWardrobeExit()
    {
        animator.Trigger("Open");
        wardrobe.Open();
    }

    private void OnIdleStay()
    {
        // Reached after the clip, but also directly when a saved game starts with the pilot freed,
        // so it sets the doors itself.
        animator.Trigger("Idle");
        wardrobe.StandOpen();
    }
}
