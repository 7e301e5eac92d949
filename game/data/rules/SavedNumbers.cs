/*
 * Groups the assets of each kind by ID and reports a number that occurs more than once.
 */
namespace Game.Data;

/// <summary>Saved games know many things by a number, so no two of a kind may share one.</summary>
internal sealed class SavedNumbers : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        Compare(content.Assets<ResourceData>(), resource => resource.ID);
        Compare(content.Assets<TurretBuildData>(), site => site.ID);
        Compare(content.Assets<CraftData>(), station => station.ID);
        Compare(content.Assets<NPCData>(), npc => npc.ID);
        Compare(content.Assets<TradeData>(), trade => trade.ID);
        Compare(content.Assets<Perk>(), perk => perk.ID);

        // Kinds are compared apart: a resource and a trade may both have 3, but two trades may
        // not.
        void Compare<T>(IEnumerable<T> all, Func<T, int> idOf) where T : Asset
        {
            // Three assets with one number give a single report, which names the first and the
            // last.
            foreach (var same in all.GroupBy(idOf).Where(same => same.Count() > 1))
                check.Report(same.Last(), "ID", $"{same.First().Name} has {same.Key} already. Saved games would mix them up: choose another number.");
        }
    }
}
