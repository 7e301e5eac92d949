namespace Game.Data;

/// <summary>Refuses a wave with a type of enemy that the settings don't list, since its announcement would leave that type out.</summary>
internal sealed class AnnouncedEnemies : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        foreach (var config in content.Assets<EnemyConfig>())
        {
            var missing = content.Assets<WaveSequenceData>()
                .SelectMany(wave => wave.WaveCondition.EnemyWaves)
                .SelectMany(wave => wave.EnemyBundle)
                .Select(bundle => bundle.Data.Type)
                .Distinct()
                .Where(type => config.General.GetEnemyBy(type) is null);

            foreach (var type in missing)
                check.Report(config, "General.EnemiesContainer", $"has no {type}, so nobody is warned of them. Add an enemy of this type.");
        }
    }
}
