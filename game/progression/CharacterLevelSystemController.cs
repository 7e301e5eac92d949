namespace Game.Core;

/// <summary>The character's experience, and the perks that it has earned.</summary>
public interface ICharacterLevelSystem;

public sealed class CharacterLevelSystemController : Component, ICharacterLevelSystem;
