/*
 * Starts the reload on the UI and the model, fills the magazine only when the model reports
 * completion, and then returns to guard.
 */
using Game.UI;

namespace Game.NPCs;

/// <summary>Lasts as long as the reload clip.</summary>
public sealed class ReloadNPCState(ShooterNPCModel model, Weapon weapon, ReloadUI reloadUI) : BaseGuardNPCState<ShooterNPCModel>(model)
{
    public override void Enter()
    {
        base.Enter();
        model.OnReloadCompleted += OnReloadCompleted;
        reloadUI.Reload();
        model.CallReloadEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnReloadCompleted -= OnReloadCompleted;
    }

    private void OnReloadCompleted()
    {
        // Comes before the switch, so that he stands guard with a full magazine.
        weapon.Reload();
        model.CallStateSwitchEvent(NPCState.Guard);
    }
}
