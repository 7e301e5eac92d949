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

        foreach (var perk in perks.Select(run.World.Assets.Get<Perk>))
        {
            var level = Enumerable.Range(2, 20).First(level => levels.GetVirtualLevel(level)!.Perks.Contains(perk));
            run.Saved.CharacterLevelSaveData.AddPerkSaveBundle(new(level, perk.ID));
        }

        levels.PerkBonusProvider.ReInitializePerkBonuses();
        return levels.PerkBonusProvider;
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
