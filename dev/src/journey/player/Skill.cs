namespace Dev.Journeys;

/// <summary>How well a player fights: he looks up several times a second, he looks up now and then and often runs the wrong way, or he keeps out of it.</summary>
public enum Skill { Practised, Clumsy, Idle }
