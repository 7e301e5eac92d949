/*
 * At death, sends one particle request for each resource of the enemy, with a callback that sets
 * off the burst once a particle system is handed over.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Lets resources fly out of a dead enemy.</summary>
public sealed class ResourceVFXEnemyView : GeneralEnemyView
{
    [Authored] private readonly Transform _emittPoint = null!;

    private Action<ParticleSystem?, ResourceCapacity>? _throwPieces;

    public override void OnSubscribeEvents() => Model.OnDead += OnDead;

    private void OnDead()
    {
        foreach (var resource in Model.EnemyData.Resources)
            EventHolder<ResourceEvents.OnParticleRequest>.CallEvent(new(resource, _throwPieces ??= ThrowPieces));
    }

    private void ThrowPieces(ParticleSystem? pieces, ResourceCapacity resource)
    {
        // The request may be answered with no particle system; this resource then shows nothing.
        if (pieces is null)
            return;

        pieces.Transform.Position = _emittPoint.Position;
        // Place and material come before the emission, which uses them.
        pieces.Material = resource.Data.VFXMaterial;
        pieces.Emit(resource.Capacity);
    }
}
