namespace Game.Core;

public interface IExperienceSpawner
{
    ExperienceEntity SpawnAt(Vector3 worldPosition);

    void Despawn(ExperienceEntity experienceEntity);
}

/// <summary>Takes experience orbs from the pool of their template, and gives them back.</summary>
public sealed class ExperienceEntitySpawner(Pools pools, ExperienceEntity experienceEntityPrefab) : IExperienceSpawner
{
    public ExperienceEntity SpawnAt(Vector3 worldPosition) => pools.Take(experienceEntityPrefab, worldPosition, Quaternion.Identity);

    public void Despawn(ExperienceEntity experienceEntity) => pools.GiveBack(experienceEntity);
}
