namespace Game.Data;

/// <summary>A level of the character, and the perks to choose from when it is reached.</summary>
[NotBelow0]
public sealed class CharacterLevel : Asset, IChecked
{
    /// <summary>The screens that offer perks have room for this many.</summary>
    private const int MostPerks = 2;

    [Authored]
    public int Level { get; private set; }

    /// <summary>Experience from the level before to this one.</summary>
    [Authored]
    public int LevelExperienceTarget { get; private set; }

    [Authored]
    public List<Perk> Perks { get; private set; } = [];

    public void SetExperienceTarget(int value) => LevelExperienceTarget = value;

    /// <summary>Numbers the perks by ten times the level, plus their place in it.</summary>
    public void SetPerksIDs()
    {
        foreach (var (index, perk) in Perks.Index())
            perk.SetID(index + (Level * 10));
    }

    void IChecked.Check(ContentCheck check)
    {
        check.That(Perks.Count > 0, nameof(Perks), "has to offer something, or the game stands still when the level is reached.");
        check.That(Perks.Count <= MostPerks, nameof(Perks), $"are more than the {MostPerks} that a level offers. Move the others to another level.");
        check.That(Perks.DistinctBy(perk => perk.ID).Count() == Perks.Count, nameof(Perks), "have the same id, so a saved game can't tell which was chosen.");
    }
}

/// <summary>A preset level, or one turn of a repeating level. The perks are the asset's own list.</summary>
public sealed record VirtualCharacterLevel(int Level, int LevelExperienceTarget, List<Perk> Perks)
{
    public Perk? PerkBy(int id) => Perks.Find(perk => perk.ID == id);
}
