namespace Game.Events;

public static class InputEvents
{
    public sealed record OnDeactivateInput;
    public sealed record OnActivateInput;
    public sealed record OnPress;
    public sealed record OnDrag;
    public sealed record OnUnpress;
    public sealed record OnInputCheck(Action<bool> Callback);

    /// <summary>
    /// Whether the player may steer now. A screen or advert that interrupts him asks first: if a cutscene, a camera flight or the
    /// tutorial has switched the input off, it is theirs to switch on again.
    /// </summary>
    public static bool IsInputOn()
    {
        var isOn = true;
        EventHolder<OnInputCheck>.CallEvent(new(answer => isOn = answer));
        return isOn;
    }
}
