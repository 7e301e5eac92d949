/*
 * Takes each health bar that the model announces into this canvas and hands it its world anchor.
 */
namespace Game.UI;

/// <summary>Gives the health bars a place on the screen.</summary>
public sealed class HealthBarsLootablesCanvasView : LootableCanvasView
{
    [Authored] private readonly UiRect _canvasRT = null!;

    public override void OnSubscribeEvents() => Model.OnLootableSet += OnLootableSet;

    public override void OnUnsubscribeEvents() => Model.OnLootableSet -= OnLootableSet;

    private void OnLootableSet(Vector3 anchorPoint, LootableHealthBar healthBar)
    {
        // Without the kept world pose the bar takes its place relative to the canvas, and the
        // scale is then set to 1.
        healthBar.Transform.SetParent(_canvasRT, keepWorldPose: false);
        healthBar.Transform.LocalScale = Vector3.One;
        healthBar.SetAnchor(anchorPoint, _canvasRT);
    }
}
