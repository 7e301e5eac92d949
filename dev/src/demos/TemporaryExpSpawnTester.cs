namespace Dev;

/// <summary>Drops experience orbs at its place when the secondary mouse button goes down.</summary>
public sealed class TemporaryExpSpawnTester : Component
{
    [Authored] private readonly int _countToSpawn = 5;

    [Inject] private readonly ICharacterLevelSystem _characterLevelSystem = null!;

    private bool _wasDown;

    protected override void OnFrame()
    {
        if (World.Pointer.IsSecondaryDown && !_wasDown)
            _characterLevelSystem.SpawnExperience(_countToSpawn, Transform.Position);

        _wasDown = World.Pointer.IsSecondaryDown;
    }
}
