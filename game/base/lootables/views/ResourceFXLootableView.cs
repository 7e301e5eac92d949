/*
 * Turns stage changes and the last blow into drops of resources. Drop lets the perks adjust the
 * amount and sends a request that carries ThrowPieces as its callback. Whoever answers the request
 * supplies the particle system, which then emits the pieces at _emitPoint.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Lets the pieces of resources fly out. They are worth something only once they have reached their counter.</summary>
public sealed class ResourceFXLootableView : LootableView
{
    [Authored] private readonly Transform _emitPoint = null!;

    private IPerkBonusProvider _perks = null!;
    private Action<ParticleSystem?, ResourceCapacity>? _throwPieces;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => _perks = characterLevelSystem.PerkBonusProvider;

    public override void OnSubscribeEvents()
    {
        Model.OnStageChanged += OnStageChanged;
        Model.OnHealthOver += OnHealthOver;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStageChanged -= OnStageChanged;
        Model.OnHealthOver -= OnHealthOver;
    }

    /// <summary>Drops the entry of the stage before the one that has just begun.</summary>
    private void OnStageChanged(int stage)
    {
        foreach (var entry in Model.Data.Resources)
        {
            // Reaching stage 2 drops the entry with StageNumber 1. The first match ends the
            // search, and without a match nothing falls.
            if (entry.StageNumber != stage - 1)
                continue;

            Drop(entry.ResourceCapacity);
            return;
        }
    }

    /// <summary>
    /// The last entry of the list falls with the last blow, whatever its StageNumber, so the list
    /// must not be empty.
    /// </summary>
    private void OnHealthOver() => Drop(Model.Data.Resources[^1].ResourceCapacity);

    private void Drop(ResourceCapacity resource) => EventHolder<ResourceEvents.OnLootableParticleRequest>.CallEvent(
        new(_perks.ModifyResourceExtraDropByPerks(resource), _throwPieces ??= ThrowPieces));

    private void ThrowPieces(ParticleSystem? pieces, ResourceCapacity amount)
    {
        if (pieces is null)
            return;

        pieces.Transform.Position = _emitPoint.Position;
        pieces.Material = amount.Data.VFXMaterial;
        // One piece is emitted for each unit: a capacity of 5 throws 5 pieces.
        pieces.Emit(amount.Capacity);
    }
}
