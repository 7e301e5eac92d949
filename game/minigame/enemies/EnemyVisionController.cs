/*
 * Hears nothing of the vision area until Initialize subscribes to it. The first
 * MotorcycleController to enter becomes Target, and other visible things are ignored.
 */
namespace Game.MiniGame;

/// <summary>Waits for the motorcycle to enter its area, and never forgets it.</summary>
public sealed class EnemyVisionController : Component
{
    [Authored] private readonly VisionArea? _detectEnemyArea;
    [Authored] private readonly List<WiredAction> _onFindTarget = [];

    public IVisible? Target { get; private set; }

    public bool HasTarget => Target is not null;

    public void Initialize() => _detectEnemyArea?.OnEnter += OnEnter;

    protected override void OnDestroy() => _detectEnemyArea?.OnEnter -= OnEnter;

    private void OnEnter(IVisible seen)
    {
        if (seen is not MotorcycleController)
            return;

        // Set before the actions run, so that they can already read it. Unsubscribing keeps a
        // second entry from running them again.
        Target = seen;
        _detectEnemyArea!.OnEnter -= OnEnter;
        _onFindTarget.ForEach(static action => action.Run());
    }
}
