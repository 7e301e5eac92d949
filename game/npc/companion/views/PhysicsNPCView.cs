namespace Game.NPCs;

/// <summary>Takes a companion's body out of the way while he stands at ease.</summary>
public sealed class PhysicsNPCView(NPCModel model, NPCInspector inspector) : NPCView<NPCModel>(model)
{
    protected override void OnSubscribeEvents()
    {
        Model.OnIdleEnter += OnIdleEnter;
        Model.OnIdleExit += OnIdleExit;

        // A companion who joins a running wave goes on guard without the clip that leaves idle.
        Model.OnGuardMode += OnIdleExit;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnIdleEnter -= OnIdleEnter;
        Model.OnIdleExit -= OnIdleExit;
        Model.OnGuardMode -= OnIdleExit;
    }

    private void OnIdleEnter() => inspector.CharacterCollider.Enabled = false;

    private void OnIdleExit() => inspector.CharacterCollider.Enabled = true;
}
