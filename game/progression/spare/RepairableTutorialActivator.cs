namespace Game.Entity;

/// <summary>Starts its group when the repairable on its object is repaired.</summary>
public sealed class RepairableTutorialActivator : BaseTutorialActivator
{
    [Authored, FillsItself] private readonly RepairableController _repairable = null!;

    protected override void OnEnable() => _repairable.OnRepaired += ActivateTutorial;

    protected override void OnDisable() => _repairable.OnRepaired -= ActivateTutorial;
}
