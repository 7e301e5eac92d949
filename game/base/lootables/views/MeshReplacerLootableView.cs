/*
 * Picks the model from the data's DestructionSequence by the health percentage, at the start, on
 * restoring and after blows. The level shown last stays in _destructionLevel. A blow that leaves
 * its range swaps the mesh and announces the new stage, on which other views drop resources and
 * play sounds.
 */
namespace Game.Entity;

/// <summary>Swaps the lootable's model for the one that fits its health.</summary>
public sealed class MeshReplacerLootableView : LootableView
{
    [Authored, FillsItself] private readonly ModelRenderer _meshReceiver = null!;

    private DestructionLevel? _destructionLevel;

    public Transform MeshReceiverTransform => _meshReceiver.Transform;

    public override void OnSubscribeEvents()
    {
        Model.OnHealthInit += ShowWhole;
        Model.OnMeshRestore += Restore;
        Model.OnHealthUpdate += OnHealthUpdate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnHealthInit -= ShowWhole;
        Model.OnMeshRestore -= Restore;
        Model.OnHealthUpdate -= OnHealthUpdate;
    }

    /// <summary>
    /// The model raises OnMeshRestore right after OnHealthInit, so a preset lootable at 50 per cent
    /// is first shown whole and then gets the mesh for 50.
    /// </summary>
    private void ShowWhole() => Restore(100);

    /// <summary>
    /// The stage is discarded, so setting the look at the start announces no stage and drops
    /// nothing.
    /// </summary>
    private void Restore(float percentage) => TryShow((int)percentage, out _);

    private void OnHealthUpdate(float percentage, bool isRestore)
    {
        // The comparison with false also returns on null, when no level has been shown yet. The
        // cast cuts the fraction, so 74.9 is looked up as 74.
        if (_destructionLevel?.IsInRange((int)percentage) != false || !TryShow((int)percentage, out var stage) || isRestore)
            return;

        // Whatever a listener does wrong, the blow has to be counted and saved.
        World.Log.Guard((Model, stage), static change => change.Model.CallStageChangedEvent(change.stage));
    }

    private bool TryShow(int percentage, out int stage)
    {
        var isFound = Model.Data.DestructionSequence.TryGetDestructionLevel(percentage, out var found);
        stage = found.Index;

        if (isFound)
        {
            _destructionLevel = found.Level;
            _meshReceiver.Model = found.Level!.LevelMesh;
        }

        return isFound;
    }
}
