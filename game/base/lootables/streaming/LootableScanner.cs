/*
 * Polls the physics world around this object and asks the loader on each collider it finds to
 * load. A single routine, begun in OnStart, runs the endless loop and refills the same list on
 * each pass.
 */
namespace Game.Entity;

/// <summary>Loads the lootables within its radius, at most one a frame, and looks again a second later.</summary>
public sealed class LootableScanner : Component, IHasDefaults
{
    private static readonly Comparison<Collider> _fromSouthToNorth = static (one, other) => one.Transform.Position.Z.CompareTo(other.Transform.Position.Z);

    [Authored] private readonly float _radius = 50;
    [Authored] private LayerMask _layer;

    private readonly List<Collider> _found = [];

    public void SetDefaults() => _layer = World.Layers.Mask("Lootable");

    protected override void OnStart() => Run(Scan());

    private IEnumerator<Wait> Scan()
    {
        yield return Wait.EndOfFrame;

        while (true)
        {
            World.Physics.OverlapSphere(Transform.Position, _radius, _layer, _found);
            _found.Sort(_fromSouthToNorth);

            foreach (var collider in _found)
            {
                // The pass is spread over many frames, so a collider found at its start may be
                // gone when its turn comes.
                if (!collider.IsAlive() || collider.Get<LootableAddressableLoader>() is not { } loader)
                    continue;

                loader.TryLoad();
                // The frame is spent even if TryLoad had nothing to do: 30 loaders take 30 frames,
                // and then the pause follows.
                yield return Wait.NextFrame;
            }

            yield return Wait.Seconds(1);
        }
    }
}
