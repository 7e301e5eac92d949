using Game.Events;

namespace Game.Entity;

/// <summary>Bring the tool to the level that is the task's target.</summary>
public sealed class UpgradeToolTask : BaseUpgradeTask
{
    protected override int Level => CharacterSaveHandler.ToolLevel;

    protected override UpgradeProgressType Progression => CharacterSaveHandler.ToolProgression;

    protected override IReadOnlyList<ResourceCapacity> GetPrice() =>
        GameConfig.Instance.Tool.ToolLevelContainer.TryGetToolBy(Level + 1, out var next) ? Perks.ModifyToolPriceByPerks(next.Resources) : [];

    protected override void Listen(Listeners listeners) => base.Listen(listeners
        .On<UpgradeToolEvents.OnEarlyUpgradeApplyClick>(_ => OnApplied())
        .On<UpgradeToolEvents.OnBlendComplete>(_ => ShowNeedsSoon())
        .On<TaskEvents.Task.OnToolUpgraded>(_ => OnUpgraded()));
}
