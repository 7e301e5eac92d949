/*
 * Gives the shared controller a grenade model and the views that go with it. The clip's release
 * call reaches the model through the animation events view, and the model's event passes it on.
 */
namespace Game.NPCs;

/// <summary>A companion who throws grenades.</summary>
public sealed class SkylerNPCController : NPCController<GrenadeNPCModel, SkylerInspector>
{
    protected override void ModelInitialize() => model = new GrenadeNPCModel(Data);

    protected override void ViewsInitialize()
    {
        base.ViewsInitialize();
        InitializeView(new GrenadeStateSwitcherView(Model, Services, npcInspector));
        InitializeView(new GrenadeAnimationNPCView(Model, npcInspector));
        InitializeView(new GrenadeNPCView(Model, Services.Perks, npcInspector));
        InitializeView(new GrenadeAnimationEventsNPCView(Model, npcInspector));
    }
}
