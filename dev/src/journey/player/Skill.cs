namespace Dev.Journeys;

/// <summary>How well a player fights: he looks up several times a second, now and then, or not at all.</summary>
public enum Skill { Practised, Clumsy, Idle }
