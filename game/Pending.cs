// Names that others already use. Each one moves to a file of its own, in its folder, when its turn comes.
namespace Engine
{
    public sealed class AudioClip : Asset;
}

namespace Game
{
    public sealed record ResourcesSaveData;
}

namespace Game.Data
{
    public sealed record ResourceLeftSaveData;
    public sealed class BodyPartID : Asset;
    public sealed class BakingPreset : Asset;
}

namespace Game.Entity
{
    public enum BulletType { Weapon, Ballistic, Colt, Missile }

    public enum EnemyType { DefaultZombie, QuickZombie, HugeZombie }

    public enum TutorialType { }

    public interface IBulletSpawnable;

    public interface IWaveSpawner;

    public interface IWeapon;

    public sealed class Timer;
    public sealed class LootableHealthBar : Component;
    public sealed class UpgradePointModel : BaseModel;
    public sealed class UpgradePointController : Component;
    public sealed record RepairableProgression;
    public sealed record TaskInfo;
    public sealed record TaskProgression;
    public sealed record TaskActivationRequest;

    public sealed class WeaponBulletController : Component, IBulletSpawnable;
    public sealed class BallisticBulletController : Component, IBulletSpawnable;
    public sealed class ColtBulletController : Component, IBulletSpawnable;
    public sealed class MissileBulletController : Component, IBulletSpawnable;
    public sealed class ForwardBulletController : Component;
    public sealed class BallisticMinesBulletController : Component;
    public sealed class ZombieController : Component, IWaveSpawner;
    public sealed class EnemyWarningController : Component;
    public sealed class ResourceVisualizerController : Component;
    public sealed class FXSystem : Component;
    public sealed class WayPoint : Component;
    public sealed class PreviewObjectController : Component;
    public sealed class RepairedObject : Component;
    public sealed class DamageVisualizer : Component;
    public sealed class ArrowPointer : Component;
}
