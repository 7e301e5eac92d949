using Game.MVC;

namespace Game.UI;

/// <summary>
/// The list of levels, which may be endless upwards. Each level has a fixed place above the start marker, but only those
/// near the middle of the screen have a section, and the scroll content ends at the highest of these.
/// </summary>
public sealed class PerksSectionsLevelsRoadmapView(
    LevelsRoadmapModel model, LevelsRoadmapInspector inspector, ICharacterLevelSystem characterLevelSystem, InjectFabricaMethod injectFabrica)
    : View<LevelsRoadmapModel>(model)
{
    /// <summary>Levels that have a section on either side of the centre.</summary>
    private const int MinCount = 4;

    /// <summary>The level that the start marker stands for.</summary>
    private const int FirstLevel = 1;

    private readonly List<PerksSection> _usedSections = [];
    private int _centerLevel;

    private ScrollView ScrollRect => inspector.ScrollRect;

    /// <summary>Hangs on the lower edge of the scroll view by its own lower edge.</summary>
    private UiRect Content => ScrollRect.Content!;

    private float SectionHeight => ((UiRect)inspector.PerksSectionPrefab.Transform).Height;

    private Pools Pools => ScrollRect.World.Pools;

    /// <summary>The first level that waits for a choice, or else the character's level.</summary>
    private int FocusLevel => characterLevelSystem.IsAnyPerkReseted ? characterLevelSystem.FirstResetedLevel() : characterLevelSystem.CurrentLevel;

    protected override void OnSubscribeEvents()
    {
        Model.OnInitialize += Initializing;
        Model.OnScollDownPress += Initializing;
        Model.OnReInitialize += Refresh;
        Model.OnClear += Clear;
        Model.OnSwitchedPerkEffect += OnSwitchedPerkEffect;
        ScrollRect.Moved += OnScrolled;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnInitialize -= Initializing;
        Model.OnScollDownPress -= Initializing;
        Model.OnReInitialize -= Refresh;
        Model.OnClear -= Clear;
        Model.OnSwitchedPerkEffect -= OnSwitchedPerkEffect;
        ScrollRect.Moved -= OnScrolled;
    }

    /// <summary>Brings the level in focus to the middle.</summary>
    private void Initializing()
    {
        ScrollRect.Velocity = Vector2.Zero;
        Content.AnchoredPosition = new Vector2(0, Math.Min(0, (ScrollRect.Rect.Height / 2) - HeightOf(FocusLevel)));
        CenterOn(FindCenterLevel());
    }

    private void OnScrolled(Vector2 position)
    {
        if (FindCenterLevel() is var center && center == _centerLevel)
            return;

        CenterOn(center);

        if (Math.Abs(center - FocusLevel) <= MinCount)
            Model.CallScrollDeactivateEvent();
        else if (center < FocusLevel)
            Model.CallScrollUpActivateEvent();
        else
            Model.CallScrollDownActivateEvent();
    }

    /// <summary>The middle of a level's section, from the lower edge of the content.</summary>
    private float HeightOf(int level) => inspector.DefaultPerk.Height + ((level - FirstLevel - 0.5f) * SectionHeight);

    private int FindCenterLevel() =>
        FirstLevel + (int)MathF.Round(((ScrollRect.Rect.Height / 2) - Content.AnchoredPosition.Y - HeightOf(FirstLevel)) / SectionHeight);

    private void CenterOn(int center)
    {
        _centerLevel = center;
        Release(section => Math.Abs(section.Level.Level - center) > MinCount);

        for (var level = center - MinCount; level <= center + MinCount; level++)
        {
            if (FindSection(level) is null && characterLevelSystem.GetVirtualLevel(level) is { } record)
                InitializeSection(record);
        }

        // The line of the lowest section runs down behind the marker.
        inspector.DefaultPerk.MoveToTop();

        if (_usedSections.Count > 0)
            Content.Height = HeightOf(_usedSections.Max(section => section.Level.Level)) + (SectionHeight / 2);
    }

    private void InitializeSection(VirtualCharacterLevel level)
    {
        var section = Pools.Take(inspector.PerksSectionPrefab, Content);
        ((UiRect)section.Transform).AnchoredPosition = new Vector2(0, HeightOf(level.Level));
        section.AllCards.ForEach(injectFabrica.ResolveLinks);
        Show(section, level);
        _usedSections.Add(section);
    }

    private void Show(PerksSection section, VirtualCharacterLevel level) =>
        section.Initialize(characterLevelSystem.CurrentLevel, level, characterLevelSystem.PerkBy(level.Level));

    private void Refresh() => _usedSections.ForEach(section => Show(section, section.Level));

    private void Clear() => Release(static _ => true);

    private void Release(Predicate<PerksSection> isUnwanted)
    {
        _usedSections.FindAll(isUnwanted).ForEach(section => Pools.GiveBack(section));
        _usedSections.RemoveAll(isUnwanted);
    }

    private PerksSection? FindSection(int level) => _usedSections.Find(section => section.Level.Level == level);

    private void OnSwitchedPerkEffect(VirtualCharacterLevel level, Perk perk) => FindSection(level.Level)?.ApplySwitchEffect(perk);
}
