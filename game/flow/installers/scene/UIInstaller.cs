/*
 * Makes each authored screen of a scene available by its concrete type, so that other components
 * can have it injected instead of searching for it. It does nothing but bind: no screen is opened,
 * closed or initialised here. What only a raid needs is bound by RaidUIInstaller, which works on
 * the same container.
 */
using Game.UI;

namespace Game.Core;

/// <summary>Binds the screens below its object in the scene's container.</summary>
public sealed class UIInstaller : Component, IInstaller
{
    /// <summary>
    /// Declared as never null, unlike the two leading machines in SMControllersInstaller: a scene
    /// with this installer is expected to hold all of these screens, even those it seldom shows.
    /// </summary>
    [Authored, FillsItself] private readonly IntroUIController _introUIController = null!;
    [Authored, FillsItself] private readonly InGameUIController _inGameController = null!;
    [Authored, FillsItself] private readonly UpgradeUIConroller _upgradeUIController = null!;
    [Authored, FillsItself] private readonly CutsceneUIController _cutsceneUIController = null!;
    [Authored, FillsItself] private readonly LoseUIController _loseUIController = null!;
    [Authored, FillsItself] private readonly ShopUIController _shopController = null!;
    [Authored, FillsItself] private readonly NoAdsProposeController _noAdsProposeController = null!;
    [Authored, FillsItself] private readonly SkipTimerController _skipTimer = null!;
    [Authored, FillsItself] private readonly GameSettingsController _gameSettings = null!;
    [Authored, FillsItself] private readonly UpgradeNPCCanvas _npcUpgrade = null!;
    [Authored, FillsItself] private readonly DialogueNPCCanvas _dialogueNPCCanvas = null!;
    [Authored, FillsItself] private readonly LeaveVerificationCanvas _leaveVerificationCanvas = null!;
    [Authored, FillsItself] private readonly LevelsRoadmapController _levelsRoadmap = null!;

    /// <summary>
    /// A new screen needs two entries, a field above and a binding here. With the field alone it
    /// would sit in the scene, but nobody could have it injected.
    /// </summary>
    public void InstallBindings(Container container)
    {
        container.Bind<IntroUIController>().To(_introUIController);
        container.Bind<InGameUIController>().To(_inGameController);
        container.Bind<UpgradeUIConroller>().To(_upgradeUIController);
        container.Bind<CutsceneUIController>().To(_cutsceneUIController);
        container.Bind<LoseUIController>().To(_loseUIController);
        container.Bind<ShopUIController>().To(_shopController);
        container.Bind<NoAdsProposeController>().To(_noAdsProposeController);
        container.Bind<SkipTimerController>().To(_skipTimer);
        container.Bind<GameSettingsController>().To(_gameSettings);
        container.Bind<UpgradeNPCCanvas>().To(_npcUpgrade);
        container.Bind<DialogueNPCCanvas>().To(_dialogueNPCCanvas);
        container.Bind<LeaveVerificationCanvas>().To(_leaveVerificationCanvas);
        container.Bind<LevelsRoadmapController>().To(_levelsRoadmap);
    }
}
