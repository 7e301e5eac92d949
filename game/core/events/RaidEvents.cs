/*
 * Announces the end of a raid and drives the panels for loading and unloading. Each panel has its
 * own show and hide types, so listeners of one don't hear the other.
 */
namespace Game.Events;

public static class RaidEvents
{
    /// <summary>The closing film of a rescue begins.</summary>
    public sealed record OnRaidComplete;

    public static class RaidLoader
    {
        public sealed record OnShowUI(Transform uiAnchor, Action onLoadClick);
        public sealed record OnHideUI;
    }

    public static class RaidUnloader
    {
        public sealed record OnShowUI(Transform uiAnchor, Action onUnloadClick);
        public sealed record OnHideUI;
    }
}
