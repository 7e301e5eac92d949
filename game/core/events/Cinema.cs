namespace Game.Events;

/// <summary>Exchanges the HUD for the black bars of a film, and back.</summary>
internal static class Cinema
{
    /// <param name="onEntered">Runs when the HUD has faded, as the bars begin to come in.</param>
    public static void Enter(Action onEntered) => EventHolder<UIEvents.OnFadeDisappear>.CallEvent(new(() =>
    {
        ShowBars(isImmediate: false);
        onEntered();
    }));

    /// <summary>The HUD goes and the bars are there at once. For a film that begins behind a covered screen.</summary>
    public static void ShowBars(bool isImmediate = true)
    {
        EventHolder<UIEvents.OnCutsceneUIActivate>.CallEvent(new());
        EventHolder<UIEvents.OnCinematicModeEnter>.CallEvent(new(isImmediate));
    }

    /// <summary>The player can steer at once; the HUD and the way arrows come back when the bars have gone.</summary>
    public static void Leave(Action? onLeft = null)
    {
        EventHolder<InputEvents.OnActivateInput>.CallEvent(new());
        EventHolder<UIEvents.OnCinematicModeExit>.CallEvent(new(() =>
        {
            EventHolder<UIEvents.OnCutsceneUIDeactivate>.CallEvent(new());
            EventHolder<UIEvents.OnFadeRestore>.CallEvent(new());
            EventHolder<TaskEvents.WayPoint.OnActivateLoop>.CallEvent(new());
            onLeft?.Invoke();
        }));
    }
}
