/*
 * Collects the types of all enemy assets, then holds each warning list, experience list and pool
 * provider against them through one local function, which reports every type that is missing.
 */
namespace Game.Data;

/// <summary>Refuses a type of enemy that some list leaves out: nobody would see it, be warned of it, or learn from beating it.</summary>
internal sealed class EnemyTypes : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        // Only types that some enemy asset uses are demanded, so an enum value without an enemy
        // raises nothing.
        var types = content.Assets<EnemyData>().Select(enemy => enemy.Type).Distinct().ToList();

        foreach (var config in content.Assets<EnemyConfig>())
            MustKnow(config, "General.EnemiesContainer", type => config.General.GetEnemyBy(type) is not null, "so nobody is warned of them");

        foreach (var levels in content.Assets<CharacterLevelSystemSettings>())
            MustKnow(levels, nameof(levels.EnemyExperienceRewards), type => levels.EnemyExperienceRewards.Exists(reward => reward.IsType(type)), "so beating them teaches nothing");

        // Each provider has to know all types by itself: two that complement one another are both
        // reported.
        foreach (var pools in content.Everywhere<PoolProvider>())
            MustKnow(pools, "zombiePoolDatas", pools.Has, "so none ever comes, and a wave with them never ends");

        void MustKnow(object owner, string field, Func<EnemyType, bool> knows, string harm)
        {
            foreach (var type in types.Where(type => !knows(type)))
                check.Report(owner, field, $"has no {type}, {harm}. Add one for this type.");
        }
    }
}
