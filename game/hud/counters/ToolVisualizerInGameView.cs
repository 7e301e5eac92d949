/*
 * Chooses whether ToolVisualizer shows the tool or the weapon, with _isFighting as the record of
 * that choice. Entering the defence or reviving selects the weapon, and leaving the defence or
 * restarting selects the tool; both read the saved level. These listeners stay from OnInitializing
 * to OnDestroy, while the Model's events are heard only between OnSubscribeEvents and
 * OnUnsubscribeEvents.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Shows the tool, and the gun while the camp is attacked.</summary>
public sealed class ToolVisualizerInGameView : InGameView
{
    [Authored, FillsItself] private readonly ToolVisualizer _toolVisualizer = null!;

    private Listeners? _listeners;
    private bool _isFighting;

    public override void OnInitializing()
    {
        ShowTool();

        _listeners = new Listeners()
            .On<WaveEvents.OnLevelDefenceEnter>(_ => ShowWeapon())
            .On<LevelEvents.OnReviveComplete>(_ => ShowWeapon())
            .On<TaskEvents.Task.OnWeaponUpgraded>(_ => _isFighting, _ => ShowWeapon())
            .On<WaveEvents.OnLevelDefenceExit>(_ => ShowTool())
            .On<LevelEvents.OnRestartComplete>(_ => ShowTool());

        // A wave may end behind another screen.
        _listeners.Add();
    }

    public override void OnSubscribeEvents()
    {
        Model.OnToolActivate += _toolVisualizer.Activate;
        Model.OnToolDeactivate += _toolVisualizer.Deactivate;
        Model.OnToolUpgraded += OnToolUpgraded;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnToolActivate -= _toolVisualizer.Activate;
        Model.OnToolDeactivate -= _toolVisualizer.Deactivate;
        Model.OnToolUpgraded -= OnToolUpgraded;
    }

    /// <summary>
    /// The listeners are null if the view is destroyed before OnInitializing.
    /// </summary>
    protected override void OnDestroy() => _listeners?.Remove();

    private void ShowTool()
    {
        // The flag changes even when no tool is found; the picture then stays as it was.
        _isFighting = false;

        if (GameConfig.Instance.Tool.ToolLevelContainer.TryGetBestToolUpTo(CharacterSaveHandler.ToolLevel, out var tool))
            _toolVisualizer.Set(tool.Icon, tool.Level);
    }

    private void ShowWeapon()
    {
        _isFighting = true;

        if (GameConfig.Instance.Weapon.LevelWeaponContainer.TryGetBestWeaponUpTo(CharacterSaveHandler.WeaponLevel, out var weapon))
            _toolVisualizer.Set(weapon.Icon, weapon.Level);
    }

    private void OnToolUpgraded(ToolData tool)
    {
        // Keeps the gun in view. ShowTool reads the saved tool level when the fight is over.
        if (_isFighting)
            return;

        _toolVisualizer.Set(tool.Icon, tool.Level);
        _toolVisualizer.PlayLvlAnimation();
    }
}
