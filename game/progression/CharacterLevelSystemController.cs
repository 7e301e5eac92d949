namespace Game.Core;

/// <summary>The character's experience, and the perks that it has earned.</summary>
public interface ICharacterLevelSystem
{
    IPerkBonusProvider PerkBonusProvider { get; }

    int CurrentLevel { get; }

    /// <summary>Gathered towards the next level.</summary>
    int CurrentExperience { get; }

    /// <summary>What the next level asks for.</summary>
    int TargetExperience { get; }

    /// <summary>Drops what a killed enemy is worth.</summary>
    void SpawnExperience(EnemyType enemyType, Vector3 worldPosition);
}

/// <summary>Changes values by the perks that the player has chosen.</summary>
public interface IPerkBonusProvider
{
    /// <summary>Other perks count from now on.</summary>
    event Action? OnPerksReInitialized;

    int ModifyToolDamageByPerks(int damage);

    int ModifyMaxCharacterHPByPerks(int maxHP);

    int ModifyMaxTransportHPByPerks(int maxHP);

    int ModifyGunPowerByPerks(int power);

    ResourceCapacity ModifyResourceExtraDropByPerks(ResourceCapacity resourceCapacity);

    int ModifyGunDamageByPerks(int damage);

    /// <summary>Seconds from shot to shot.</summary>
    float ModifyGunShootingSpeedByPerks(float shootPerBullet);
}

public sealed class CharacterLevelSystemController : Component, ICharacterLevelSystem
{
    [Authored] private readonly CharacterLevelSystemSettings _container = null!;

    [Inject] private readonly ISaveLoadSystem _saveLoadSystem = null!;

    public IPerkBonusProvider PerkBonusProvider { get; } = new NoPerks();

    public int CurrentLevel => _saveLoadSystem.Data.CharacterLevelSaveData.CurrentLevel;

    public int CurrentExperience => _saveLoadSystem.Data.CharacterLevelSaveData.CurrentExperience;

    public int TargetExperience => _container.GetTarget(CurrentLevel + 1);

    public void SpawnExperience(EnemyType enemyType, Vector3 worldPosition) { }

    private sealed class NoPerks : IPerkBonusProvider
    {
        public event Action? OnPerksReInitialized
        {
            add { }
            remove { }
        }

        public int ModifyToolDamageByPerks(int damage) => damage;

        public int ModifyMaxCharacterHPByPerks(int maxHP) => maxHP;

        public int ModifyMaxTransportHPByPerks(int maxHP) => maxHP;

        public int ModifyGunPowerByPerks(int power) => power;

        public ResourceCapacity ModifyResourceExtraDropByPerks(ResourceCapacity resourceCapacity) => resourceCapacity;

        public int ModifyGunDamageByPerks(int damage) => damage;

        public float ModifyGunShootingSpeedByPerks(float shootPerBullet) => shootPerBullet;
    }
}
