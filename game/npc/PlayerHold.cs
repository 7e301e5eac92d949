using Game.Events;

namespace Game.NPCs;

/// <summary>Keeps the player standing, without joystick and way arrows, until the end of a dialogue gives them back.</summary>
internal static class PlayerHold
{
    public static void Begin()
    {
        EventHolder<TaskEvents.WayPoint.OnStopAndDeactivateLoop>.CallEvent(new());
        EventHolder<InputEvents.OnDeactivateInput>.CallEvent(new());
        EventHolder<UIEvents.OnJoysticHide>.CallEvent(new());
    }

    /// <summary>For a film that ends in another scene. The level stops, so that no death can interrupt the fade.</summary>
    public static void BeginLeaving()
    {
        EventHolder<LevelEvents.OnLevelLeave>.CallEvent(new());
        Begin();
    }
}
