/*
 * Answers three events of the model by setting the animator's trigger and the cage together, so
 * that figure and doors match.
 */
namespace Game.NPCs;

/// <summary>Moves the doctor and the door of his cage.</summary>
public sealed class DoctorAnimationsView(DoctorNPCModel model, Animator animator, Confinement cage) : NPCView<DoctorNPCModel>(model)
{
    protected override void OnSubscribeEvents()
    {
        Model.OnDoctorCaptured += OnDoctorCaptured;
        Model.OnDoctorRelease += OnDoctorRelease;
        Model.OnIdleStay += OnIdleStay;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnDoctorCaptured -= OnDoctorCaptured;
        Model.OnDoctorRelease -= OnDoctorRelease;
        Model.OnIdleStay -= OnIdleStay;
    }

    private void OnDoctorCaptured()
    {
        animator.Trigger("Captured");
        cage.Close();
    }

    private void OnDoctorRelease()
    {
        animator.Trigger("Release");
        cage.Open();
    }

    /// <summary>
    /// Raised after the release clip and also at the start for a doctor already freed, so the cage
    /// is set to its final pose at once instead of swinging open.
    /// </summary>
    private void OnIdleStay()
    {
        animator.Trigger("Idle");
        cage.StandOpen();
    }
}
