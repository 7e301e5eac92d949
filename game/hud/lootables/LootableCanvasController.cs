/*
 * Carries lootable requests from the global event bus to the canvas views. Each handler switches
 * the canvas on and then passes the request's data to the model, whose events the views listen to.
 */
using Game.Events;

namespace Game.UI;

public abstract class LootableCanvasView : Initiable<LootableCanvasModel>;

/// <summary>Shows over lootables how much is left of them, and which tool they take.</summary>
public sealed class LootableCanvasController : BaseController<LootableCanvasModel, LootableCanvasView>
{
    /// <summary>Off until it is needed for the first time.</summary>
    [Authored] private readonly SceneObject _canvas = null!;

    protected override void OnControllerDisable()
    {
        // The bus is static and holds its listeners independently of this controller, so each one
        // added on enabling must be removed here.
        base.OnControllerDisable();
        EventHolder<LootableEvents.OnHealthBarSet>.RemoveListener(OnHealthBarSet);
        EventHolder<LootableEvents.OnFailedMessageSet>.RemoveListener(OnFailedMessageSet);
    }

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        EventHolder<LootableEvents.OnHealthBarSet>.AddListener(OnHealthBarSet);
        EventHolder<LootableEvents.OnFailedMessageSet>.AddListener(OnFailedMessageSet);
    }

    private void OnHealthBarSet(LootableEvents.OnHealthBarSet set)
    {
        // Nothing in this class switches the canvas off, so only the first request changes its
        // state.
        _canvas.SetActive(true);
        model.CallLootableSetEvent(set.AnchorPoint, set.HealthBar);
    }

    private void OnFailedMessageSet(LootableEvents.OnFailedMessageSet set)
    {
        _canvas.SetActive(true);
        model.CallLevelFailed(set.Level, set.AnchoredPoint);
    }
}
