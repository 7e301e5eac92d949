using Game.Entity.Repairable;

namespace Game.Entity;

/// <summary>Puts the repaired object in the place of the broken one.</summary>
public sealed class ReplacerRepairableView : RepairableView
{
    [Authored] private readonly Transform _spawnPoint = null!;
    [Authored] private readonly SceneObject _broken = null!;

    [Inject] private readonly InjectFabricaMethod _injectFabricaMethod = null!;

    private RepairedObject? _repaired;

    public override void OnSubscribeEvents()
    {
        Model.OnRepair += OnRepair;
        Model.OnImmediatelyRepair += OnImmediatelyRepair;
        Model.OnRepairComplete += OnRepairComplete;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnRepair -= OnRepair;
        Model.OnImmediatelyRepair -= OnImmediatelyRepair;
        Model.OnRepairComplete -= OnRepairComplete;
    }

    // The repaired object stays below the spawn point until the tween is over, so that it jumps with it.
    private void OnRepair()
    {
        Replace()?.DelayedRepair();
        Model.CallRepairTweenEvent();
    }

    private void OnImmediatelyRepair()
    {
        Replace()?.ImmediatelyRepair();
        Detach();
    }

    private void OnRepairComplete()
    {
        Detach();
        World.Tweens.Call(GameConfig.Instance.Repairable.DestroyDelay, Model.CallDestroyEvent).On(this);
    }

    /// <summary>Returns the part of the repaired object that reacts to the repair, if it has one.</summary>
    private IRepairable? Replace()
    {
        _broken.SetActive(false);
        _repaired = _injectFabricaMethod.GetObject<RepairedObject>(Model.RepairableData.Repaired)!;
        _repaired.Transform.SetParent(_spawnPoint);
        _repaired.Transform.SetPose(_spawnPoint.Position, _spawnPoint.Rotation);
        return _repaired.Get<IRepairable>();
    }

    private void Detach() => _repaired?.Transform.SetParent(null);
}
