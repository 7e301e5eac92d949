namespace Game.Entity;

/// <summary>One thing that the character does or shows. Views hear of each other by the model alone.</summary>
public abstract class CharacterView : Initiable<CharacterModel>;
