// Names that the events already use. Each one moves to a file of its own, in its folder, when its turn comes.
namespace Game
{
    public sealed record ResourceCapacity;
    public sealed record ResourcePayProgression;
    public sealed record ResourcesSaveData;
}

namespace Game.Data
{
    public sealed class TaskID : Asset;
    public sealed class ResourceData : Asset;
    public sealed class TurretBuildData : Asset;
    public abstract class BaseTurretData : Asset;
    public sealed class ToolData : Asset;
    public sealed class WeaponData : Asset;
    public sealed class WaveSequenceData : Asset;
    public sealed class RepairableData : Asset;
    public sealed class CraftData : Asset;
    public sealed class ShelterLevelData : Asset;
    public sealed class TradeData : Asset;
    public sealed record ResourceLeftSaveData;
    public sealed record ZombieGroup;
}

namespace Game.Entity
{
    public enum BulletType { Weapon, Ballistic, Colt, Missile }

    public enum EnemyType { DefaultZombie, QuickZombie, HugeZombie }

    public enum TutorialType { }

    public interface IBulletSpawnable;

    public interface IWaveSpawner;

    public sealed class Timer;
    public sealed class LootableHealthBar : Component;
    public sealed class LocalizationTextSetter;
    public sealed class UpgradePointModel : BaseModel;
    public sealed class UpgradePointController : Component;
    public sealed record RepairableProgression;
    public sealed record TaskInfo;
    public sealed record TaskProgression;
    public sealed record TaskActivationRequest;
}
