/*
 * Loads a lootable's template on the first call of TryLoad, unless the save records its health as
 * zero or less. Instantiate_Completed hands the copy its ID, preset and model pose, then tweens
 * the flattened holder to full scale. OnAppeared then rescans the ways around the lootable and
 * switches the holder's collider off. When the lootable reports that it is broken, the holder
 * destroys its own object.
 */
namespace Game.Entity;

/// <summary>
/// Keeps the place of a lootable that is loaded when the player comes near. It never unloads, and what has been broken
/// never loads again.
/// </summary>
public sealed class LootableAddressableLoader : Component, IIDSettable
{
    private const float _appearSeconds = 0.25f;

    /// <summary>
    /// Only the height starts small, at a hundredth, so the tween to 1 makes the lootable rise
    /// without spreading.
    /// </summary>
    private static readonly Vector3 _flat = new(1, 0.01f, 1);

    /// <summary>Shown to authors only.</summary>
    [Authored] private readonly SceneObject? _visualsHolder;

    [Authored, FillsItself] private readonly Collider _collider = null!;
    [Inject] private readonly Container _container = null!;

    private LootableController? _lootableController;
    /// <summary>
    /// Set before the copy is requested and never reset, so repeated scans cannot start a second
    /// load while the first is pending, nor after one that brought no lootable.
    /// </summary>
    private bool _loadRequested;

    [Authored]
    public LateTemplate AssetReference { get; private set; } = null!;

    [Authored]
    public uint ID { get; private set; }

    [Authored]
    public bool IsPreset { get; private set; }

    [Authored]
    public int PresetHealthPercentage { get; private set; } = 100;

    [Authored]
    public Vector3 ModelPosition { get; private set; }

    [Authored]
    public Quaternion ModelRotation { get; private set; } = Quaternion.Identity;

    [Authored]
    public Vector3 ModelScale { get; private set; } = Vector3.One;

    public uint GetID() => ID;

    public void SetID_Editor(uint id) => ID = id;

    /// <summary>The player is near. Harmless when called again.</summary>
    public void TryLoad()
    {
        if (_loadRequested)
            return;

        if (IsDestroyed())
        {
            // With its collider off, the place is no longer found by the scanner's physics query.
            Disable();
            return;
        }

        _loadRequested = true;
        World.Templates.CopyLater(AssetReference, Transform, Instantiate_Completed);
    }

    /// <summary>The player has broken it, perhaps in an earlier run.</summary>
    public bool IsDestroyed() => LootablesSaveHandler.TryGetSaveDataBy(ID, out var saved) && saved.Health <= 0;

    public void Disable() => _collider.Enabled = false;

    protected override void OnCreate()
    {
        if (_visualsHolder is not null)
            _visualsHolder.Destroy();

        Transform.LocalScale = _flat;
    }

    private void Instantiate_Completed(SceneObject? loaded)
    {
        if (loaded?.Get<LootableController>() is not { } lootable)
            return;

        // The copy takes the holder's ID, the same key under which IsDestroyed looks up the saved
        // health.
        lootable.SetID(ID);
        lootable.SetPreset(IsPreset, PresetHealthPercentage);
        lootable.OnDestroyed += LootableController_OnDestroyed;
        _lootableController = lootable;
        _container.InjectTree(loaded);

        if (loaded.GetInChildren<MeshReplacerLootableView>() is { MeshReceiverTransform: var model })
            (model.LocalPosition, model.LocalRotation, model.LocalScale) = (ModelPosition, ModelRotation, ModelScale);

        Transform.TweenScale(1, _appearSeconds).Ease(Ease.OutBack).OnDone(OnAppeared);
    }

    private void OnAppeared()
    {
        // This waits for the end of the tween, because bounds taken from a flattened collider
        // would cover too little height.
        AIHandler.Rescan(_lootableController!.Get<Collider>()!.Bounds);
        Disable();
    }

    private void LootableController_OnDestroyed()
    {
        _lootableController!.OnDestroyed -= LootableController_OnDestroyed;
        Object.Destroy();
    }
}
