/*
 * Shows its content on OnAimShow, hides it on OnAimHide and moves it on each OnAim between them.
 * The listeners stay from creation to destruction, whether or not the content is active.
 */
using Game.Events;
using Game.UI;

namespace Game.MiniGame;

/// <summary>Marks where the line of fire meets the ground, during each burst.</summary>
public sealed class AimUI : Component
{
    [Authored] private readonly CanvasGroup _content = null!;

    private Listeners _listeners = null!;

    protected override void OnCreate()
    {
        // The position is read at once and the event isn't kept, because OnAim reuses one payload
        // object. Z is set to 0 to leave the depth out of the marker's place.
        _listeners = new Listeners()
            .On<MinigunEvents.OnAimShow>(_ => _content.SetActiveWithAnimation())
            .On<MinigunEvents.OnAimHide>(_ => _content.SetInactiveWithAnimation())
            .On<MinigunEvents.OnAim>(e => _content.Transform.Position = World.Cameras.ToScreen(e.worldPos) with { Z = 0 });
        _listeners.Add();
        _content.Object.SetActive(false);
    }

    protected override void OnDestroy() => _listeners.Remove();
}
