// Names that others already use. Each one moves to a file of its own, in its folder, when its turn comes.
#pragma warning disable IDE0161 // More namespaces come and go here.
namespace Game.Entity
{
    public sealed class UpgradePointModel : BaseModel;
    public sealed class UpgradePointController : Component;
    public sealed record RepairableProgression;
    public sealed record TaskInfo;
    public sealed record TaskProgression;
    public sealed record TaskActivationRequest;

    public sealed class ZombieController : Component, IWaveSpawner
    {
        public bool IsActivateAndEnabled() => IsRunning;
        public Vector3 GetPosition() => Transform.Position;
        public void Activate() => Object.SetActive(true);
        public void Deactivate() => Object.SetActive(false);
        public void SetAt(Vector3 position, Vector3 direction) => Transform.SetPose(position, Maths.LookRotation(direction));
        public void SetAt(Transform parent, Vector3 direction) => SetAt(parent.Position, direction);
        public void WaveAttackSpawn() => Activate();
        public void WaveAwaitSpawn() => Activate();
        public void MoveTo(Vector3 position) => Transform.Position = position;
        public void ZoneIdle(Vector3 point) => Activate();
        public void ZoneAppear(Vector3 point) => Activate();
        public void SetData(EnemyData data) => _ = data;
        public void ImmediatelyRemove() => Deactivate();
    }

    public sealed class EnemyWarningController : Component;
    public sealed class ResourceVisualizerController : Component;
    public sealed class PreviewObjectController : Component;
    public sealed class RepairedObject : Component;
    public sealed class ArrowPointer : Component;
}
