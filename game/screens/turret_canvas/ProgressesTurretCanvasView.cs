namespace Game.UI;

/// <summary>Lends each site a progress panel from the start of its timer until the claim.</summary>
public sealed class ProgressesTurretCanvasView : TurretCanvasView
{
    /// <summary>Switched off; its copies stand beside it.</summary>
    [Authored, FillsItself] private readonly BuildingProgressController _turretsProgress = null!;

    [Inject] private readonly InjectFabricaMethod _injectFabricaMethod = null!;

    public override void OnSubscribeEvents() => Model.OnProgressionInit += Lend;

    public override void OnUnsubscribeEvents() => Model.OnProgressionInit -= Lend;

    private void Lend(TurretBuildData site, Timer? timer, Sprite icon)
    {
        var panel = World.Pools.Take(_turretsProgress, _turretsProgress.Transform.Parent);
        _injectFabricaMethod.ResolveLinks(panel);
        Model.Progresses.Add(panel);
        panel.Initialize(site, timer, icon);
        panel.OnComplete += TakeBack;
    }

    private void TakeBack(BuildingProgressController panel)
    {
        Model.Progresses.Remove(panel);
        World.Pools.GiveBack(panel);
    }
}
