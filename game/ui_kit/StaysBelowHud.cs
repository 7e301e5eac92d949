namespace Game.UI;

/// <summary>Keeps a panel of a canvas in the world in sight, where it would slide under the HUD.</summary>
public sealed class StaysBelowHud : Component
{
    /// <summary>The part that has to be seen; all of it, if left out.</summary>
    [Authored] private readonly UiRect? _body;

    [Inject] private readonly RoomBelowHud _room = null!;

    private Vector2 _place;

    protected override void OnCreate() => _place = ((UiRect)Transform).AnchoredPosition;

    protected override void OnAfterFrame()
    {
        var panel = (UiRect)Transform;
        panel.AnchoredPosition = _place;
        panel.AnchoredPosition += _room.WayFrom(_body ?? panel);
    }
}
