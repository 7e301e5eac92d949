using Game.Core;
using Game.Data;
using Tests.Core;

namespace Tests.Progression;

/// <summary>Puts choices into the saved game, as if the player had made them.</summary>
public static class ChosenPerks
{
    /// <summary>The perks count from now on, whatever level the character has.</summary>
    public static IPerkBonusProvider Grant(this GameRun run, params IEnumerable<string> perks)
    {
        var levels = run.Get<ICharacterLevelSystem>();
        var offers = Enumerable.Range(2, 30).Select(levels.GetVirtualLevel).OfType<VirtualCharacterLevel>().ToList();

        foreach (var perk in perks.Select(run.World.Assets.Get<Perk>))
        {
            // A perk that no level offers at present counts as one of the first.
            if (offers.Find(level => level.Perks.Contains(perk)) is not { } level)
                (level = offers[0]).Perks.Add(perk);

            run.Saved.CharacterLevelSaveData.AddPerkSaveBundle(new(level.Level, perk.ID));
        }

        levels.PerkBonusProvider.ReInitializePerkBonuses();
        return levels.PerkBonusProvider;
    }

    /// <summary>Gives a perk a bonus of the test's own: per cent, or points of health.</summary>
    public static void SetBonus(this GameRun run, string perk, int bonus)
    {
        TaskYard.Author(run.World.Assets.Get<Perk>(perk), "_bonusPercentage", (float)bonus);
        TaskYard.Author(run.World.Assets.Get<Perk>(perk), "_bonusValue", bonus);
    }

    /// <summary>Gives a preset level a target and perks of the test's own.</summary>
    public static void Offer(this GameRun run, int level, int experience, params string[] perks)
    {
        var preset = run.World.Assets.Get<CharacterLevelSystemSettings>("levels").CharacterLevels.Single(preset => preset.Level == level);
        preset.SetExperienceTarget(experience);
        preset.Perks.Clear();
        preset.Perks.AddRange(perks.Select(run.World.Assets.Get<Perk>));
    }

    /// <summary>With the left perk of every level on the way.</summary>
    public static void RiseTo(this GameRun run, int level)
    {
        var (levels, saved) = (run.Get<ICharacterLevelSystem>(), run.Saved.CharacterLevelSaveData);

        while (saved.CurrentLevel < level)
            saved.AddPerkSaveBundle(new(++saved.CurrentLevel, levels.CurrentVirtualLevel!.Perks[0].ID));

        levels.PerkBonusProvider.ReInitializePerkBonuses();
    }
}
