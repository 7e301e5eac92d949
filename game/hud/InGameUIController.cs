namespace Game.UI;

/// <summary>The HUD.</summary>
public sealed class InGameUIController : Component;
