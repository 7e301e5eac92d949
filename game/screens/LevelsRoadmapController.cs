namespace Game.UI;

/// <summary>The character's levels and perks.</summary>
public sealed class LevelsRoadmapController : Component;
