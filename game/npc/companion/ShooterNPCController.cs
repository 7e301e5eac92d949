/*
 * Gives the shared controller the model and the views of a gunman. The views are built around the
 * one model and work together through its events, so the model has to exist before they do.
 */
namespace Game.NPCs;

/// <summary>A companion with a gun.</summary>
public sealed class ShooterNPCController : NPCController<ShooterNPCModel, ShooterInspector>
{
    protected override void ModelInitialize() => model = new ShooterNPCModel(Data);

    protected override void ViewsInitialize()
    {
        base.ViewsInitialize();
        InitializeView(new ShooterStateSwitcherView(Model, Services, npcInspector));
        InitializeView(new ShooterAnimationNPCView(Model, npcInspector));
        InitializeView(new WeaponNPCView(Model, Services.Perks, npcInspector));
        InitializeView(new ShooterAnimationEventsNPCView(Model, npcInspector));
    }
}
