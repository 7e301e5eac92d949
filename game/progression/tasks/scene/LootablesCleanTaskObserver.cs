namespace Game.Entity;

/// <summary>Shows a zone that is to be cleared; when little of it is left, the nearest lootable that still stands.</summary>
public sealed class LootablesCleanTaskObserver : BaseTaskObserver
{
    [Authored, FillsItself] private readonly CleanableZone _cleanableZone = null!;

    /// <summary>The whole zone is shown while more than this share of it stands.</summary>
    [Authored] private readonly int _percent = 10;

    [Inject] private readonly CharacterController _character = null!;

    public override Transform? Target =>
        _cleanableZone.GetPercentage > _percent ? Transform : _cleanableZone.NearestLeftToPosition(_character.GetPosition())?.Transform;
}
