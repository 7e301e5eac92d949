/*
 * Splits the fence's reactions into small views that meet only in the model's events. A stage of
 * damage reaches the stage view, which finds a mesh and raises OnMeshSet for the replacer and
 * then, unless the stage was just initialised, OnMeshReplaceFX for splinters and sound. Full
 * destruction goes to three views at once: the collider opens the way, the stage view shows the
 * last look, and the tween view sinks the fence and reports when it's done. Restoring brings back
 * the collider and the height, but not the mesh, which needs a stage of its own.
 */
namespace Game.Entity;

public abstract class FenceView : Initiable<FenceModel>;

/// <summary>Blocks the way for as long as the fence stands.</summary>
public sealed class ColliderFenceView : FenceView
{
    [Authored, FillsItself] private readonly Collider _collider = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnFullDestruct += Release;
        Model.OnRescan += Release;
        Model.OnRestored += Block;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnFullDestruct -= Release;
        Model.OnRescan -= Release;
        Model.OnRestored -= Block;
    }

    /// <summary>
    /// Serves both destruction and a bare rescan, so the way opens with or without a visible
    /// change.
    /// </summary>
    private void Release()
    {
        // Read before the collider is switched off, so that the rescan gets the area it blocked.
        var bounds = _collider.Bounds;
        _collider.Enabled = false;
        AIHandler.Rescan(bounds);
    }

    private void Block()
    {
        // The collider comes first, because the rescan has to find it in the way.
        _collider.Enabled = true;
        AIHandler.Rescan(_collider.Bounds);
    }
}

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
        // Effects follow only a mesh that was really shown, so a stage without a look is also
        // silent.
        if (TryShow(preset))
            Model.CallMeshReplaceFXEvent();
    }

    private void OnFullDestruct() => OnPresetSet(DestructionPreset.FullDestructed);

    private bool TryShow(DestructionPreset preset)
    {
        // With looks for Full and Medium alone, asking for Strongly finds a default entry with a
        // null mesh, and the fence keeps its present look.
        if (_presets.Find(stage => stage.Preset == preset).Mesh is not { } mesh)
            return false;

        Model.CallMeshSetEvent(mesh);
        return true;
    }

    /// <summary>The look of one stage. A territory's <see cref="Entity.FencePreset"/> chooses the stage.</summary>
    public readonly record struct FencePreset(DestructionPreset Preset, Model? Mesh);
}

public sealed class MeshReplacerFenceView : FenceView
{
    [Authored, FillsItself] private readonly ModelRenderer _meshReciever = null!;

    public override void OnSubscribeEvents() => Model.OnMeshSet += OnMeshSet;

    public override void OnUnsubscribeEvents() => Model.OnMeshSet -= OnMeshSet;

    /// <summary>
    /// Changes the look alone; effects have their own event, so an initialised stage can appear
    /// quietly.
    /// </summary>
    private void OnMeshSet(Model mesh) => _meshReciever.Model = mesh;
}

/// <summary>Splinters fly when the fence breaks.</summary>
public sealed class FXFenceView : FenceView
{
    [Authored, FillsItself] private readonly ParticleSystem _meshReplaceFX = null!;

    public override void OnSubscribeEvents() => Model.OnMeshReplaceFX += _meshReplaceFX.Play;

    public override void OnUnsubscribeEvents() => Model.OnMeshReplaceFX -= _meshReplaceFX.Play;
}

/// <summary>Lets what is left of the fence sink into the ground.</summary>
public sealed class TweenFenceView : FenceView
{
    [Authored] private readonly float _disappearYOffset = -1.5f;
    [Authored] private readonly float _disappearDelay = 1;
    [Authored] private readonly float _disappearDuration = 1;
    [Authored] private readonly Ease _disappearCurve = Ease.InQuad;

    /// <summary>
    /// The height in the world at initialisation, before any sinking, to which ComeBack returns.
    /// </summary>
    private float _defaultYOffset;
    private Tween _disappearance;

    public override void OnInitializing() => _defaultYOffset = Transform.Position.Y;

    public override void OnSubscribeEvents()
    {
        Model.OnFullDestruct += Sink;
        Model.OnRestored += ComeBack;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnFullDestruct -= Sink;
        Model.OnRestored -= ComeBack;
    }

    private void Sink()
    {
        // Ends an earlier sinking, so that two tweens don't move the fence and report its end
        // twice.
        _disappearance.Kill();
        // With the default delay of 1 and duration of 1, the fence is reported gone 2 seconds
        // after it breaks, and the controller then deactivates it.
        _disappearance = Transform.TweenY(_disappearYOffset, _disappearDuration)
            .After(_disappearDelay).Ease(_disappearCurve).OnDone(Model.CallDisappearedEvent);
    }

    private void ComeBack()
    {
        // Without this, a sinking under way would pull the restored fence down again and get it
        // deactivated.
        _disappearance.Kill();
        Transform.Position = Transform.Position with { Y = _defaultYOffset };
    }
}

/// <summary>Cracks when it breaks.</summary>
public sealed class SoundFenceView : FenceView
{
    [Authored, FillsItself] private readonly AudioSource _source = null!;
    [Authored] private readonly SoundPackData _sounds = null!;

    public override void OnSubscribeEvents() => Model.OnMeshReplaceFX += Crack;

    public override void OnUnsubscribeEvents() => Model.OnMeshReplaceFX -= Crack;

    private void Crack() => _sounds.PlayAny(_source);
}
