/*
 * Connects the triggers with the model in both directions: what they notice becomes a call on the
 * model, and a reload request from the model restarts them. Enemies are passed on only when they
 * enter, the player also when he leaves.
 */
namespace Game.NPCs;

/// <summary>Passes on to the model what a person's triggers notice.</summary>
/// <param name="enemyTrigger">People who never fight need none.</param>
public sealed class InteractionsNPCView(InteractionNPCModel model, CharacterNPCTrigger characterTrigger, EnemyNPCTrigger? enemyTrigger)
    : NPCView<InteractionNPCModel>(model)
{
    protected override void OnSubscribeEvents()
    {
        Model.OnInteractionsReload += OnInteractionsReload;
        characterTrigger.OnEnter += Model.CallCharacterEnterEvent;
        characterTrigger.OnExit += Model.CallCharacterExitEvent;
        enemyTrigger?.OnEnter += Model.CallEnemyEnterEvent;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnInteractionsReload -= OnInteractionsReload;
        characterTrigger.OnEnter -= Model.CallCharacterEnterEvent;
        characterTrigger.OnExit -= Model.CallCharacterExitEvent;
        enemyTrigger?.OnEnter -= Model.CallEnemyEnterEvent;
    }

    private void OnInteractionsReload()
    {
        // Reloading switches the trigger's object off and on, so the model's enter call can come
        // again for a player who never left.
        characterTrigger.Reload();
        enemyTrigger?.Reload();
    }
}
