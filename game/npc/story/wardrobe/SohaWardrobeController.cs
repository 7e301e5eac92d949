/*
 * Assembles the wardrobe scene from one model and the views that listen to it. SohaWardrobeManager
 * activates the controller first and then calls one of the two Initialize methods, which pick the
 * starting state. That order matters: the model must exist, and the views must be listening,
 * before the first event is raised.
 */
using Game.MVC;
using Game.UI;

namespace Game.NPCs;

/// <summary>The pilot hides in a wardrobe until the player lets her out, and from then on offers to fly away.</summary>
public sealed class SohaWardrobeController : Controller<SohaWardrobeNPCModel>
{
    [Authored] private readonly SohoWardrobeNPCInspector _inspector = new();

    [Inject] private readonly CharacterController _character = null!;
    [Inject] private readonly DialogueNPCCanvas _dialogueCanvas = null!;
    [Inject] private readonly LeaveVerificationCanvas _leaveVerificationCanvas = null!;

    /// <summary>Exists once her object has been active.</summary>
    public SohaWardrobeNPCModel Model => model!;

    public void InitializeAsWardrobeLocked(SohaWardrobeManager manager)
    {
        // Set before the switch, because the dialogue state later saves the rescue through this
        // manager.
        Model.Manager = manager;
        Model.CallStateSwitchEvent(NPCState.Rescue);
    }

    public void InitializeAsRescued(SohaWardrobeManager manager)
    {
        Model.Manager = manager;
        Model.CallStateSwitchEvent(NPCState.Idle);
        // Skips the way out of the wardrobe: no clip has played, so the idle pose and open doors
        // are requested here.
        Model.CallIdleStayEvent();
    }

    protected override void ModelInitialize() => model = new SohaWardrobeNPCModel(_inspector.NPCData);

    /// <summary>
    /// The model comes first, since each view takes it in its constructor.
    /// </summary>
    protected override void ViewsInitialize()
    {
        InitializeView(new InteractionsNPCView(Model, _inspector.CharacterTrigger, _inspector.EnemyTrigger));
        InitializeView(new SohaWardrobeStateSwitcherView(Model, _character, _inspector, _dialogueCanvas, _leaveVerificationCanvas));
        InitializeView(new SohaWardrobeAnimationsView(Model, _inspector.Animator, _inspector.Confinement));
        InitializeView(new SohaWardrobeAnimationEventsView(Model, _inspector.EventsHolder));
        InitializeView(new SohaWardrobeTweenView(Model, _inspector));
    }
}
