namespace Game.UI;

/// <summary>The way home from a raid.</summary>
public sealed class RaidReturnCanvas : Component;
