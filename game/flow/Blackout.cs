using Game.Events;

namespace Game.Core;

/// <summary>Fades to black while the level is reset after a death. Input is off until the picture is back.</summary>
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

    /// <summary>Heals the character and the vehicle, and puts the character at his last checkpoint.</summary>
    public static void WakeUp(CharacterController character)
    {
        EventHolder<LevelEvents.OnRestart>.CallEvent(new(IsReviev: false));

        // The checkpoint lies at home, and waits there for his return. A raid only knows the place where it began.
        if (LevelSMController.IsRaid)
            character.SetLocationDefaultPosition();
        else
            character.SetCheckointPosition();
    }
}
