/*
 * Decides which screen is shown. Construct receives the screens, Init wraps them in states and
 * starts with None, and from then on global events or the states themselves ask for the next
 * UIType. The leader of the scene has to call Init before IntroFading, as RaidSMController does.
 * The listeners follow enabling and disabling, not Init.
 */
using Game.Events;
using Game.UI;

namespace Game.Core;

/// <summary>
/// Shows one screen at a time. It hears of the level's start before the tutorials do, since they point at what the
/// HUD shows.
/// </summary>
[Priority(-10)]
public sealed class UISMController : BaseController<BaseUIState, UIStateBundles, UIType>
{
    private IntroUIController _intro = null!;
    private InGameUIController _inGame = null!;
    private UpgradeUIConroller _upgrade = null!;
    private CutsceneUIController _cutscene = null!;
    private LoseUIController _lose = null!;
    private ShopUIController _shop = null!;
    private NoAdsProposeController _noAdsPropose = null!;
    private CoroutineHandler _coroutineHandler = null!;
    private LevelsRoadmapController _levelsRoadmap = null!;

    /// <summary>The player sees the HUD, and nothing over it.</summary>
    public bool IsInGame => currentState == UIType.InGame;

    /// <summary>
    /// Has to run before Init, which hands these fields to the states; the states keep the
    /// references they get there.
    /// </summary>
    [Inject]
    public void Construct(
        IntroUIController intro,
        InGameUIController inGame,
        UpgradeUIConroller upgrade,
        CutsceneUIController cutscene,
        LoseUIController lose,
        ShopUIController shop,
        NoAdsProposeController noAdsPropose,
        CoroutineHandler coroutineHandler,
        LevelsRoadmapController levelsRoadmap)
    {
        (_intro, _inGame, _upgrade, _cutscene, _lose) = (intro, inGame, upgrade, cutscene, lose);
        (_shop, _noAdsPropose, _coroutineHandler, _levelsRoadmap) = (shop, noAdsPropose, coroutineHandler, levelsRoadmap);
    }

    public override void Init()
    {
        base.Init();
        stateMachine = new StateMachine();

        // The states are made once and used again at each visit, so what a state remembers, such
        // as a postponed offer, lasts as long as this list.
        bundles =
        [
            new(new NoneUIState(this), UIType.None),
            new(new IntroUIState(this, _intro), UIType.Intro),
            new(new InGameUIState(this, _inGame, _coroutineHandler), UIType.InGame),
            new(new UpgradeUIState(this, _upgrade), UIType.Upgrade),
            new(new CutsceneUIState(this, _cutscene), UIType.Cutscene),
            new(new LoseUIState(this, _lose), UIType.Lose),
            new(new ShopUIState(this, _shop), UIType.Shop),
            new(new NoAdsProposeUIState(this, _noAdsPropose), UIType.NoAdsPropose),
            new(new LevelsRoadmapUIState(this, _levelsRoadmap), UIType.LevelsRoadmap),
        ];

        // None has no screen, so nothing is shown from here until the intro or the level's start.
        SetState(UIType.None);
    }

    /// <summary>Shows the intro screen. Its end starts the level.</summary>
    public void IntroFading() => SetState(UIType.Intro);

    protected override void OnEnableEnter()
    {
        EventHolder<LevelEvents.OnLevelStart>.AddListener(OnLevelStart);
        EventHolder<TurretEvents.OnUpgradeProcessStart>.AddListener(OnUpgradeProcessStart);
        EventHolder<TurretEvents.OnUpgradeProcessComplete>.AddListener(OnUpgradeProcessComplete);
        EventHolder<LevelEvents.OnLoseEnter>.AddListener(OnLoseEnter);
        EventHolder<UIEvents.OnCutsceneUIActivate>.AddListener(OnCutsceneUIActivate);
        EventHolder<UIEvents.OnCutsceneUIDeactivate>.AddListener(OnCutsceneUIDeactivate);
    }

    protected override void OnDisableEnter()
    {
        // Mirrors OnEnableEnter: an event that is added there and forgotten here would still
        // change the screen while the controller is disabled.
        EventHolder<LevelEvents.OnLevelStart>.RemoveListener(OnLevelStart);
        EventHolder<TurretEvents.OnUpgradeProcessStart>.RemoveListener(OnUpgradeProcessStart);
        EventHolder<TurretEvents.OnUpgradeProcessComplete>.RemoveListener(OnUpgradeProcessComplete);
        EventHolder<LevelEvents.OnLoseEnter>.RemoveListener(OnLoseEnter);
        EventHolder<UIEvents.OnCutsceneUIActivate>.RemoveListener(OnCutsceneUIActivate);
        EventHolder<UIEvents.OnCutsceneUIDeactivate>.RemoveListener(OnCutsceneUIDeactivate);
    }

    /// <summary>
    /// Levels and raids raise the same event, so the HUD opens alike in both.
    /// </summary>
    private void OnLevelStart(LevelEvents.OnLevelStart e) => SetState(UIType.InGame);

    /// <summary>
    /// UpgradeProcessLevelState raises this before it stops time, and the order matters: if the
    /// shop is open, leaving it sets the scale to 1, and only then does the level set 0. The other
    /// way round, the world would run during the choice.
    /// </summary>
    private void OnUpgradeProcessStart(TurretEvents.OnUpgradeProcessStart e) => SetState(UIType.Upgrade);

    /// <summary>
    /// Raised when the level has already set the scale back to 1, so the HUD comes up in a running
    /// world.
    /// </summary>
    private void OnUpgradeProcessComplete(TurretEvents.OnUpgradeProcessComplete e) => SetState(UIType.InGame);

    private void OnLoseEnter(LevelEvents.OnLoseEnter e) => SetState(UIType.Lose);

    private void OnCutsceneUIActivate(UIEvents.OnCutsceneUIActivate e) => SetState(UIType.Cutscene);

    /// <summary>
    /// Leads to the HUD whatever was shown before the cutscene, since the earlier screen is not
    /// remembered.
    /// </summary>
    private void OnCutsceneUIDeactivate(UIEvents.OnCutsceneUIDeactivate e) => SetState(UIType.InGame);
}
