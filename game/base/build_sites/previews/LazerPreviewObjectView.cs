namespace Game.Entity;

/// <summary>Lets the preview of a beam turret fire when its clip says so.</summary>
public sealed class LazerPreviewObjectView : PreviewObjectView
{
    [Authored, FillsItself] private readonly List<TurretLazerVFX> _turretLazer = [];

    public override void OnInitializing()
    {
        foreach (var beam in _turretLazer)
        {
            beam.Init();
            beam.Deactivate();
        }
    }

    public override void OnSubscribeEvents()
    {
        Model.OnLazerAppear += Appear;
        Model.OnLazerDisappear += Disappear;
        Model.OnBuildingModeSet += Disappear;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnLazerAppear -= Appear;
        Model.OnLazerDisappear -= Disappear;
        Model.OnBuildingModeSet -= Disappear;
    }

    private void Appear()
    {
        foreach (var beam in _turretLazer)
        {
            beam.Activate();
            beam.Appear();
            beam.PreviewLazerMotion();
        }
    }

    private void Disappear() => _turretLazer.ForEach(beam => beam.Disappear());
}
