namespace Game.Events;

public static class InputEvents
{
    public sealed record OnDeactivateInput;
    public sealed record OnActivateInput;
    public sealed record OnPress;
    public sealed record OnDrag;
    public sealed record OnUnpress;
}
