/*
 * Drives the beams and particles of a turret's preview from its model's events. A clip calls
 * TurretEventPreviewObjectView, which raises the appear and disappear events on the model, and
 * this view answers them. The switch to building mode also ends the show.
 */
namespace Game.Entity;

/// <summary>Shows by beams or particles what a turret does, while its preview's clip says so.</summary>
public sealed class LazerPreviewObjectView : PreviewObjectView
{
    [Authored, FillsItself] private readonly List<TurretLazerVFX> _turretLazer = [];
    [Authored] private readonly ParticleSystem? _particles;

    public override void OnInitializing()
    {
        // The beams are set up first and then switched off, so none shows until Appear.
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
        // Building mode may be set while a beam still shows, before the clip has called for its
        // end.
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
        _particles?.Play();

        foreach (var beam in _turretLazer)
        {
            beam.Activate();
            beam.Appear();
            beam.PreviewLazerMotion();
        }
    }

    private void Disappear()
    {
        _particles?.Stop();
        _turretLazer.ForEach(beam => beam.Disappear());
    }
}
