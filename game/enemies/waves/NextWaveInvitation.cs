using Game.Events;

namespace Game.Entity;

/// <summary>
/// Shows the start tile when there is something to defend and something left to free: once the motorbike has been set free,
/// and again a moment after each victory.
/// </summary>
public sealed class NextWaveInvitation : Component
{
    /// <summary>Seconds after a victory. The player often stands where the tile appears, and its panel would cover the message.</summary>
    [Authored] private readonly float _pauseAfterVictory = 5;

    [Inject] private readonly TerritoryContainer _territoryContainer = null!;
    [Inject] private readonly MotorbikeController _motorbike = null!;
    [Inject] private readonly TutorialHandler? _tutorial;

    protected override void OnEnable()
    {
        EventHolder<UIEvents.OnWaveCompletedMessageShow>.AddListener(OnWaveCompleted);
        EventHolder<LevelEvents.OnLevelStart>.AddListener(OnLevelStart);
    }

    protected override void OnDisable()
    {
        EventHolder<UIEvents.OnWaveCompletedMessageShow>.RemoveListener(OnWaveCompleted);
        EventHolder<LevelEvents.OnLevelStart>.RemoveListener(OnLevelStart);
        _motorbike.OnMotionStart -= OnFreed;
    }

    private void OnLevelStart(LevelEvents.OnLevelStart e)
    {
        if (MotoSaveHandler.ProgressIndex > 0)
            Invite();
        else
            _motorbike.OnMotionStart += OnFreed;
    }

    private void OnFreed()
    {
        _motorbike.OnMotionStart -= OnFreed;
        Invite();
    }

    private void OnWaveCompleted(UIEvents.OnWaveCompletedMessageShow e)
    {
        if (ShowFences())
            Run(ShowTileLater());
    }

    private void Invite()
    {
        if (ShowFences())
            ShowTile();
    }

    /// <summary>Shows at once what the last wave did to the fences, as after a new start. False if nothing is left to free.</summary>
    private bool ShowFences()
    {
        var isSomethingLeft = _territoryContainer.TryGetTerritoryBy(TerritorySaveHandler.TerritoryIndex, out var territory);
        territory?.InitFence(TerritorySaveHandler.WaveIndex);
        return isSomethingLeft;
    }

    private IEnumerator<Wait> ShowTileLater()
    {
        yield return Wait.Seconds(_pauseAfterVictory);
        ShowTile();
    }

    private void ShowTile()
    {
        // A step that forbids waves shows the tile itself when it ends.
        if (_tutorial is not { IsStartWaveBlocked: true })
            EventHolder<TerritoryEvents.OnTileActivate>.CallEvent(new());
    }
}
