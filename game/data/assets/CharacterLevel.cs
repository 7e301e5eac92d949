namespace Game.Data;

/// <summary>A level of the character, and the perks to choose from when it is reached.</summary>
public sealed class CharacterLevel : Asset
{
    [Authored]
    public int Level { get; private set; }

    /// <summary>Experience from the level before to this one.</summary>
    [Authored]
    public int LevelExperienceTarget { get; private set; }

    [Authored]
    public List<Perk> Perks { get; private set; } = [];
}
