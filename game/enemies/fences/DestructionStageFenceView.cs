/*
 * Turns a stage of damage into a mesh and passes it on through the model, where the mesh replacer
 * picks it up. A stage that is set also asks for splinters and sound, but one that is initialised
 * doesn't.
 */
namespace Game.Entity;

/// <summary>Chooses how the fence looks. A stage without a look changes nothing.</summary>
public sealed class DestructionStageFenceView : FenceView
{
    [Authored] private readonly List<FencePreset> _presets = [];

    public override void OnSubscribeEvents()
    {
        Model.OnPresetInit += OnPresetInit;
        Model.OnPresetSet += OnPresetSet;
        Model.OnFullDestruct += OnFullDestruct;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnPresetInit -= OnPresetInit;
        Model.OnPresetSet -= OnPresetSet;
        Model.OnFullDestruct -= OnFullDestruct;
    }

    private void OnPresetInit(DestructionPreset preset) => TryShow(preset);

    private void OnPresetSet(DestructionPreset preset)
    {
        if (TryShow(preset))
            Model.CallMeshReplaceFXEvent();
    }

    /// <summary>
    /// Takes the same path as any stage that is set, so without a mesh for FullDestructed there are
    /// no effects either.
    /// </summary>
    private void OnFullDestruct() => OnPresetSet(DestructionPreset.FullDestructed);

    private bool TryShow(DestructionPreset preset)
    {
        // Find returns a default value when no stage matches, and its mesh is null. A missing
        // stage and a stage without a mesh thus end alike.
        if (_presets.Find(stage => stage.Preset == preset).Mesh is not { } mesh)
            return false;

        Model.CallMeshSetEvent(mesh);
        return true;
    }

    /// <summary>The look of one stage. A territory's <see cref="Entity.FencePreset"/> chooses the stage.</summary>
    public readonly record struct FencePreset(DestructionPreset Preset, Model? Mesh);
}
