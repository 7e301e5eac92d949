namespace Game.Entity;

/// <summary>A beam that swells each time its preview is shown.</summary>
public sealed class PreviewLazer : Component
{
    [Authored, FillsItself] private readonly TurretLazerVFX _turretLazerVFXs = null!;

    protected override void OnCreate() => _turretLazerVFXs.Init();

    protected override void OnEnable() => _turretLazerVFXs.Appear();
}
