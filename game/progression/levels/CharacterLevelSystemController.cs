using Game.Events;

namespace Game.Core;

/// <summary>Counts the character's experience, stops the game for the choice of a perk, and then raises the level.</summary>
public sealed class CharacterLevelSystemController : Component, ICharacterLevelSystem
{
    private const int MostOrbs = 5;
    private const int RoadmapLevelsAhead = 9;
    private const float GemCounterDelay = 1;

    [Authored] private readonly ExperienceEntity _experienceEntity = null!;
    [Authored] private readonly CharacterLevelSystemSettings _container = null!;

    private CharacterLevelSaveHandler _saveHandler = null!;
    private Listeners _listeners = null!;
    private bool _isLevelingUp;

    /// <summary>A film or a talk is on, which no offer may interrupt.</summary>
    private bool _isFilmOn;

    public event Action<int>? OnExperienceAdded;

    public event Action<int, int>? OnExperienceUpdated;

    public event Action<VirtualCharacterLevel>? OnLevelUp;

    public event Action<Perk, Action>? OnPerkChoosen;

    public event Action? OnNextLevel;

    public event Action? OnMaxLevel;

    public List<VirtualCharacterLevel> AllCharacterLevels => _container.AllCharacterLevels;

    public VirtualCharacterLevel? CurrentVirtualLevel => GetVirtualLevel(CurrentLevel);

    public int CurrentLevel => _saveHandler.CurrentLevel;

    public int NextLevel => CurrentLevel + 1;

    public int CurrentExperience => _saveHandler.CurrentExperience;

    public int TargetExperience => GetVirtualLevel(NextLevel)?.LevelExperienceTarget ?? 0;

    public bool IsMaxLevel => !_container.IsCharacterLevelExist(NextLevel);

    public bool IsAnyPerkReseted => _saveHandler.IsAnyReseted;

    public IPerkBonusProvider PerkBonusProvider => field ??= new PerksBonusProvider(this);

    private static bool IsAvailable => Vantrel.remoteConfig.IsLevelUpSystemAvailable;

    private IExperienceSpawner Spawner => field ??= new ExperienceEntitySpawner(World.Pools, _experienceEntity);

    /// <summary>The perk is saved, and the level has not risen yet.</summary>
    private bool IsNextPerkChosen => PerkBy(NextLevel) is not null;

    private bool IsLevelDue => !IsMaxLevel && CurrentExperience >= TargetExperience;

    [Inject]
    public void Construct(ISaveLoadSystem saveLoadSystem) => _saveHandler = new CharacterLevelSaveHandler(saveLoadSystem);

    public List<VirtualCharacterLevel> AllVirtualLevels()
    {
        var levels = AllCharacterLevels;

        for (var level = _container.MaxPresetedLevel + 1; level <= CurrentLevel + RoadmapLevelsAhead; level++)
        {
            if (_container.GetLoopLevel(level) is { } loopLevel)
                levels.Add(loopLevel);
        }

        return levels;
    }

    public VirtualCharacterLevel? GetVirtualLevel(int level)
    {
        var offer = _container.CharacterLevelBy(level);

        return offer is not null && PerkBy(level) is { } choice && offer.PerkBy(choice.PerkID) is null && _container.PerkBy(choice.PerkID) is { } moved
            ? offer with { Perks = [offer.Perks[0], moved] }
            : offer;
    }

    public List<Perk> AllSelectedPerks() =>
        [.. _saveHandler.LevelPerkSaveBundles.Select(saved => GetVirtualLevel(saved.Level)?.PerkBy(saved.PerkID) ?? _container.PerkBy(saved.PerkID)).OfType<Perk>()];

    public int AllNoneResetedPerksCount() => _saveHandler.LevelPerkSaveBundles.Count(saved => !saved.IsPerkReseted);

    public LevelPerkSaveBundle? PerkBy(int level) => _saveHandler.PerkSavesBy(level);

    public int FirstResetedLevel() => _saveHandler.LevelPerkSaveBundles.First(saved => saved.IsPerkReseted).Level;

    public void SpawnExperience(EnemyType enemyType, Vector3 worldPosition) =>
        SpawnExperience(_container.GetEnemyExperienceRewardValue(enemyType), worldPosition);

    // The orbs carry equal shares, and the last one the remainder too.
    public void SpawnExperience(int experienceValue, Vector3 worldPosition)
    {
        if (!IsAvailable)
            return;

        var value = PerkBonusProvider.ModifyExperienceByPerks(experienceValue);
        var orbs = Math.Min(value, MostOrbs);

        for (var i = 1; i <= orbs; i++)
            Spawner.SpawnAt(worldPosition).InitializeAndDrop((value / orbs) + (i == orbs ? value % orbs : 0), this, Spawner);
    }

    public void AddExperience(int value)
    {
        if (!IsAvailable || value <= 0 || IsMaxLevel)
            return;

        _saveHandler.AddExperience(value);
        OnExperienceAdded?.Invoke(value);
        OnExperienceUpdated?.Invoke(CurrentExperience, TargetExperience);

        if (IsLevelDue && !_isFilmOn)
            LevelUp();
    }

    public void LevelUp()
    {
        // Only a screen that shows the choice lets the game go on. Without one, the experience waits for a scene that has it.
        if (!IsAvailable || _isLevelingUp || OnPerkChoosen is null || GetVirtualLevel(NextLevel) is not { } level)
            return;

        _isLevelingUp = true;
        World.Time.Hold(this);
        OnLevelUp?.Invoke(level);
    }

    // An offer that is open is answered even if the system was switched off meanwhile, or the game would stand still for good.
    public void ChoosePerk(Perk perk)
    {
        if (!_isLevelingUp || IsNextPerkChosen)
            return;

        var level = NextLevel;
        _saveHandler.AddPerk(level, perk);
        OnPerkChoosen?.Invoke(perk, OnLevelUpOvered);
        PerkBonusProvider.ReInitializePerkBonuses();
        HobrineHandler.LevelUp(level, perk.ID);
    }

    public void SwitchSkills(VirtualCharacterLevel level, Perk perk)
    {
        if (!IsAvailable)
            return;

        _saveHandler.SwitchPerk(level, perk);
        PerkBonusProvider.ReInitializePerkBonuses();
        HobrineHandler.SwitchPerk(level.Level, perk.ID);
    }

    public void ResetSkills()
    {
        if (!IsAvailable)
            return;

        _saveHandler.ResetPerks();
        PerkBonusProvider.ReInitializePerkBonuses();
        HobrineHandler.ResetPerks();
    }

    protected override void OnCreate() => _listeners = new Listeners()
        .On<UIEvents.OnFadeDisappear>(_ => _isFilmOn = true)
        .On<UIEvents.OnCutsceneUIActivate>(_ => _isFilmOn = true)
        .On<UIEvents.OnInGameEnter>(_ => OnInGameEnter());

    protected override void OnEnable()
    {
        _listeners.Add();
        HobrineHandler.OnInterstitialAdsShowed += OnAdsShowed;
        HobrineHandler.OnRewardAdsShowed += OnAdsShowed;
        World.Scenes.Unloaded += OnSceneUnloaded;
    }

    protected override void OnStart()
    {
        // The last run ended between the choice and the rise. A second offer would give two perks for one level.
        if (IsNextPerkChosen)
            SaveRise();

        PerkBonusProvider.InitializePerkBonuses();
    }

    protected override void OnDisable()
    {
        _listeners.Remove();
        HobrineHandler.OnInterstitialAdsShowed -= OnAdsShowed;
        HobrineHandler.OnRewardAdsShowed -= OnAdsShowed;
        World.Scenes.Unloaded -= OnSceneUnloaded;
    }

    private void OnInGameEnter()
    {
        _isFilmOn = false;

        // Experience may have come during the film, or the last run have ended before a perk was chosen.
        if (IsLevelDue)
            LevelUp();
    }

    private void OnAdsShowed()
    {
        if (PerkBonusProvider.IsGemDropped())
            CharacterSaveHandler.AddGems(1, GemCounterDelay);
    }

    // The screen with the open offer has gone with its scene.
    private void OnSceneUnloaded(Scene scene) => OnLevelUpOvered();

    private void OnLevelUpOvered()
    {
        if (!_isLevelingUp)
            return;

        _isLevelingUp = false;
        World.Time.Release(this);

        if (IsNextPerkChosen)
            NexlLevel();
    }

    private void NexlLevel()
    {
        SaveRise();
        (IsMaxLevel ? OnMaxLevel : OnNextLevel)?.Invoke();
        EventHolder<CharacterEvents.OnLevelUp>.CallEvent(new());
    }

    // A level-up from the debug menu may come before the target is reached.
    private void SaveRise() => _saveHandler.NextLevel(Math.Max(0, CurrentExperience - TargetExperience));
}
