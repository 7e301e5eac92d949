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
    /// <summary>
    /// The screens that the game's flow asks for. The level holds the clock until the first two are answered, so a screen that
    /// took their place would leave it frozen for good: it waits its turn instead.
    /// </summary>
    private static readonly UIType[] ByUrgency = [UIType.Lose, UIType.Upgrade, UIType.Cutscene];

    private readonly HashSet<UIType> _wanted = [];
    private IntroUIController _intro = null!;
    private InGameUIController _inGame = null!;
    private UpgradeUIConroller _upgrade = null!;
    private CutsceneUIController _cutscene = null!;
    private LoseUIController _lose = null!;
    private ShopUIController _shop = null!;
    private NoAdsProposeController _noAdsPropose = null!;
    private CoroutineHandler _coroutineHandler = null!;
    private LevelsRoadmapController _levelsRoadmap = null!;
    private Listeners _listeners = null!;

    /// <summary>The player sees the HUD, and nothing over it.</summary>
    public bool IsInGame => currentState == UIType.InGame;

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

        SetState(UIType.None);
    }

    /// <summary>Shows the intro screen. Its end starts the level.</summary>
    public void IntroFading() => SetState(UIType.Intro);

    /// <summary>Ends a screen that the game's flow has asked for. Another one that is still wanted takes its place, or else the HUD.</summary>
    public void Close(UIType screen)
    {
        _wanted.Remove(screen);
        ShowMostUrgent();
    }

    protected override void OnAwake() => _listeners = new Listeners()
        .On<LevelEvents.OnLevelStart>(_ => ShowMostUrgent())
        .On<TurretEvents.OnUpgradeProcessStart>(_ => Open(UIType.Upgrade))
        .On<TurretEvents.OnUpgradeProcessComplete>(_ => Close(UIType.Upgrade))
        .On<LevelEvents.OnLoseEnter>(_ => Open(UIType.Lose))
        .On<UIEvents.OnCutsceneUIActivate>(_ => Open(UIType.Cutscene))
        .On<UIEvents.OnCutsceneUIDeactivate>(_ => Close(UIType.Cutscene));

    protected override void OnEnableEnter() => _listeners.Add();

    protected override void OnDisableEnter() => _listeners.Remove();

    private void Open(UIType screen)
    {
        _wanted.Add(screen);
        ShowMostUrgent();
    }

    private void ShowMostUrgent() => SetState(ByUrgency.FirstOrDefault(_wanted.Contains, UIType.InGame));
}
