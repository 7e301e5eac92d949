using Game.Events;

namespace Game.Core;

/// <summary>Hides a new beginning from the player. He can't steer until he sees again.</summary>
internal static class Blackout
{
    /// <param name="whenDark">Puts everything in its new place.</param>
    public static void Begin(Action whenDark)
    {
        EventHolder<InputEvents.OnDeactivateInput>.CallEvent(new());
        EventHolder<UIEvents.OnJoysticHide>.CallEvent(new());

        EventHolder<UIEvents.OnFadeIn>.CallEvent(new(() =>
        {
            whenDark();
            EventHolder<UIEvents.OnFadeOut>.CallEvent(new(static () => EventHolder<InputEvents.OnActivateInput>.CallEvent(new())));
        }));
    }
}
