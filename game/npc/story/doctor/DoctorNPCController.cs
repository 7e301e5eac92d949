/*
 * Builds the doctor's model and the views that share it, and offers two ways to start him: captive
 * or already freed. The views talk to each other through the model's events, so the model is
 * needed before either start is called.
 */
using Game.MVC;
using Game.UI;

namespace Game.NPCs;

/// <summary>The doctor waits in a cage until the player frees him, thanks him, and stays where he is.</summary>
public sealed class DoctorNPCController : Controller<DoctorNPCModel>
{
    [Authored] private readonly DoctorNPCInspector _inspector = new();

    [Inject] private readonly CharacterController _character = null!;
    [Inject] private readonly DialogueNPCCanvas _dialogueCanvas = null!;

    /// <summary>Exists once his object has been active.</summary>
    public DoctorNPCModel Model => model!;

    public void DoctorAwaitRescue(DoctorManager manager)
    {
        // Set before the switch, because the dialogue state later saves the rescue through it. The
        // captive pose needs no call here: the rescue state raises that event on entry.
        Model.Manager = manager;
        Model.CallStateSwitchEvent(NPCState.Rescue);
    }

    public void DoctorIdle(DoctorManager manager)
    {
        Model.Manager = manager;
        // The idle state doesn't pose him itself, so this event sets the animator and opens the
        // cage.
        Model.CallIdleStayEvent();
        Model.CallStateSwitchEvent(NPCState.Idle);
    }

    protected override void ModelInitialize() => model = new DoctorNPCModel(_inspector.NPCData);

    protected override void ViewsInitialize()
    {
        InitializeView(new InteractionsNPCView(Model, _inspector.CharacterTrigger, _inspector.EnemyTrigger));
        InitializeView(new DoctorStateSwitcher(Model, _character, _inspector, _dialogueCanvas));
        InitializeView(new DoctorAnimationsView(Model, _inspector.Animator, _inspector.Confinement));
        InitializeView(new DoctorAnimationEventsView(Model, _inspector.EventsHolder));
    }
}
