using Game.Components;
using Game.MVC;

namespace Game.UI;

/// <summary>The screen of all levels and their perks, where the player reviews, switches and resets his choices.</summary>
public sealed class LevelsRoadmapController : Controller<LevelsRoadmapModel>
{
    [Authored] private readonly LevelsRoadmapInspector _inspector = null!;

    [Inject] private readonly ICharacterLevelSystem _characterLevelSystem = null!;
    [Inject] private readonly InjectFabricaMethod _injectFabrica = null!;

    private LevelsRoadmapModel Model => model!;

    /// <summary>Asks the player whether he pays for the switch.</summary>
    public void SwitchPerk(VirtualCharacterLevel level, Perk perk) => Model.CallSwitchPerkEvent(level, perk);

    public void ReInitialize() => Model.CallReInitializeEvent();

    public void SwitchedPerkEffect(VirtualCharacterLevel level, Perk perk) => Model.CallSwitchedPerkEffectEvent(level, perk);

    protected override void ModelInitialize() => model = new LevelsRoadmapModel();

    protected override void ViewsInitialize()
    {
        InitializeView(new BackLevelsRoadmapView(Model, _inspector.ExitButton));
        InitializeView(new PerksSectionsLevelsRoadmapView(Model, _inspector, _characterLevelSystem, _injectFabrica));
        InitializeView(new ResetLevelsRoadmapView(Model, _characterLevelSystem, _inspector.ResetButton));
        InitializeView(new SwitchSkillsLevelsRoadmapView(Model, _characterLevelSystem, _inspector));
        InitializeView(new ResetSkillsLevelsRoadmapView(Model, _characterLevelSystem, _inspector));
        InitializeView(new ScrollDownButtonLevelsRoadmapView(Model, _inspector.ScrollUpButton, _inspector.ScrollDownButton));
    }

    protected override void OnEnable()
    {
        // The last orb may arrive in the very frame in which the screen opens. The choice of a perk then lies over it.
        _characterLevelSystem.OnNextLevel += ReInitialize;
        _characterLevelSystem.OnMaxLevel += ReInitialize;
        Model.CallInitializeEvent();
    }

    protected override void OnDisable()
    {
        _characterLevelSystem.OnNextLevel -= ReInitialize;
        _characterLevelSystem.OnMaxLevel -= ReInitialize;
        Model.CallClearEvent();
    }
}

/// <summary>The parts of the roadmap's screen.</summary>
[Authored]
public sealed class LevelsRoadmapInspector
{
    /// <summary>The start marker below the lowest level.</summary>
    public required UiRect DefaultPerk { get; init; }
    public required ScrollView ScrollRect { get; init; }
    public required PerksSection PerksSectionPrefab { get; init; }
    public required GeneralButton ExitButton { get; init; }
    public required GeneralButton ResetButton { get; init; }
    public required GeneralButton ScrollUpButton { get; init; }
    public required GeneralButton ScrollDownButton { get; init; }
    public required AudioSource ResetAudio { get; init; }

    /// <summary>Dims the list behind either window.</summary>
    public required Image WindowsFade { get; init; }
    public required SwitchSkillsWindow SwitchSkillsWindow { get; init; }
    public required ResetSkillsWindow ResetSkillsWindow { get; init; }
}
