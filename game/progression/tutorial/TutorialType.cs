namespace Game.Entity;

/// <summary>Saved games know these by their numbers.</summary>
public enum TutorialType { None, Welcome, OpenGate, Turret }
