/*
 * Keeps the level badge of a site hidden until a turret has been claimed, then shows it with the
 * current level. A fresh claim shows it after a delay, and a restored site with a finished or
 * upgrading turret shows it at once. Later changes of level go straight to the visualizer.
 */
namespace Game.Entity;

/// <summary>Shows the turret's level from the first claim on.</summary>
public sealed class LevelTurretBuilderView : UpgradePointView
{
    [Authored, FillsItself] private readonly TurretLevelVisualizer _levelVisualizer = null!;

    /// <summary>Seconds from the claim of the build.</summary>
    [Authored] private readonly float _buildDelayAppearance = 1;

    public override void OnInitializing() => _levelVisualizer.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnReplace += OnReplace;
        Model.OnCompleteRestore += InitializeActivation;
        Model.OnUpgradeRestore += InitializeActivation;
        Model.OnUpgradeClaimRestore += InitializeActivation;
        // This sets only the number and colours and does not switch the badge on.
        Model.OnUpgradeLevelVisualize += _levelVisualizer.SetLevel;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnReplace -= OnReplace;
        Model.OnCompleteRestore -= InitializeActivation;
        Model.OnUpgradeRestore -= InitializeActivation;
        Model.OnUpgradeClaimRestore -= InitializeActivation;
        Model.OnUpgradeLevelVisualize -= _levelVisualizer.SetLevel;
    }

    private void OnReplace() => Run(AppearLater());

    private IEnumerator<Wait> AppearLater()
    {
        yield return Wait.Seconds(_buildDelayAppearance);
        InitializeActivation();
    }

    private void InitializeActivation()
    {
        _levelVisualizer.Activate();
        // The index is read after the delay, so the badge shows the level of that moment. Index 0
        // shows as level 1.
        _levelVisualizer.SetLevel(Model.UpgradeIndex);
    }
}
