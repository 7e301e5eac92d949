using Game.Events;

namespace Game.Entity;

/// <summary>
/// Shows the start tile when there is something to defend and something left to free: once the motorbike has been set free,
/// and again after each victory.
/// </summary>
public sealed class NextWaveInvitation : Component
{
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

    private void OnWaveCompleted(UIEvents.OnWaveCompletedMessageShow e) => Invite();

    private void Invite()
    {
        if (!_territoryContainer.TryGetTerritoryBy(TerritorySaveHandler.TerritoryIndex, out var territory))
            return;

        // The fences show at once what the last wave did to them, as they would after a new start.
        territory.InitFence(TerritorySaveHandler.WaveIndex);

        // A step that forbids waves shows the tile itself when it ends.
        if (_tutorial is not { IsStartWaveBlocked: true })
            EventHolder<TerritoryEvents.OnTileActivate>.CallEvent(new());
    }
}
