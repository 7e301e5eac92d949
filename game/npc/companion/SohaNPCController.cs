/*
 * Adds a dialogue-capable state switcher, with the vaccine and the camera, to the views of a
 * shooter, and starts this companion from her own OnStart instead of the scene manager's pass.
 */
namespace Game.NPCs;

/// <summary>A shooter who starts herself as soon as her object is switched on, speaks first, and hands over the vaccine.</summary>
public sealed class SohaNPCController : NPCController<SohaNPCModel, ShooterInspector>
{
    [Inject] private readonly VaccineController _vaccine = null!;
    [Inject] private readonly CameraSMController _camera = null!;

    protected override void ModelInitialize() => model = new SohaNPCModel(Data);

    protected override void ViewsInitialize()
    {
        base.ViewsInitialize();
        InitializeView(new SohaStateSwitcherView(Model, Services, _vaccine, _camera, npcInspector));
        InitializeView(new SohaAnimationNPCView(Model, npcInspector));
        InitializeView(new WeaponNPCView(Model, Services.Perks, npcInspector));
        InitializeView(new ShooterAnimationEventsNPCView(Model, npcInspector));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // The manager's loop passes over presets that start themselves, so she switches her own
        // object on its event.
        Services.SceneManager.OnNPCActivationStatusUpdate += Object.SetActive;
    }

    protected override void OnStart()
    {
        base.OnStart();

        // The manager looks up her preset by ID and starts her as she was saved. Without a setter
        // she isn't started from here.
        if (TryGet<NPCSetter>(out var setter))
            Services.SceneManager.InitializeNPC(setter);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Services.SceneManager.OnNPCActivationStatusUpdate -= Object.SetActive;
    }
}
