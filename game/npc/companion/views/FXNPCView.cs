namespace Game.NPCs;

/// <summary>Plays the particles of a hit and of a claimed training.</summary>
public sealed class FXNPCView(NPCModel model, NPCInspector inspector) : NPCView<NPCModel>(model)
{
    protected override void OnSubscribeEvents()
    {
        Model.OnDamaged += OnDamaged;
        Model.OnUpgradeComplete += inspector.UpgradeFX.Play;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnDamaged -= OnDamaged;
        Model.OnUpgradeComplete -= inspector.UpgradeFX.Play;
    }

    private void OnDamaged(int current, int max) => inspector.DamageFX.Play();
}
