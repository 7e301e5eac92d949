namespace Game.UI;

/// <summary>The character's levels and perks.</summary>
public sealed class LevelsRoadmapController : Component;

public sealed class GameSettingsController : Component
{
    public void EnterSettings() => Object.SetActive(true);
}
