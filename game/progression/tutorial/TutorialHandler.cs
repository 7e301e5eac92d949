namespace Game.Core;

/// <summary>Leads the player through what is new.</summary>
public sealed class TutorialHandler : Component;
