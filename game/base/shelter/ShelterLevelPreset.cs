namespace Game.Shelter;

/// <summary>The buildings of one shelter level. They are hidden, a ghost to walk through, or built and solid.</summary>
public sealed class ShelterLevelPreset : Component
{
    private const float RiseSeconds = 0.5f;
    private const float CharacterRadius = 0.4f;

    [Authored] private readonly ParticleSystem _appearanceFXs = null!;
    [Authored] private readonly Material _preview = null!;
    [Authored] private readonly Material _upgrade = null!;
    [Authored] private readonly Transform _cameraPoint = null!;
    [Authored] private readonly Transform _tileUpgradePoint = null!;
    [Authored, FillsItself] private readonly List<ModelRenderer> _renderers = [];
    [Authored, FillsItself] private readonly List<Collider> _colliders = [];

    /// <summary>Hidden as soon as the level shows in any look.</summary>
    [Authored] private readonly List<SceneObject> _deactivateOnInitializing = [];
    [Authored] private readonly List<SceneObject> _deactivateOnBuilded = [];

    /// <summary>Lamps, smoke and whatever else a ghost must not have.</summary>
    [Authored] private readonly List<SceneObject> _activateOnBuilded = [];

    [Inject] private readonly CharacterController _character = null!;

    /// <summary>The authored materials, kept from the first switch on.</summary>
    private List<(ModelRenderer Renderer, List<Material> Materials)>? _materialsPreset;

    public Transform TileUpgrade => _tileUpgradePoint;

    public void ActivatePreviewProcess() => ShowGhost(_preview);

    public void ActivateUpgradeProcess() => ShowGhost(_upgrade);

    /// <summary>Flies the camera here. The ghost turns into the building when it arrives.</summary>
    public void ActivateBuildProcess()
    {
        Show();
        CameraTour.Show(_cameraPoint, onArrival: Reveal);
    }

    public void ActivateAsBuilded()
    {
        Show();
        MoveIn();
    }

    private void Show()
    {
        Object.SetActive(true);
        _deactivateOnInitializing.ForEach(static part => part.SetActive(false));
    }

    private void ShowGhost(Material material)
    {
        Show();
        _materialsPreset ??= _renderers.ConvertAll(static renderer => (renderer, renderer.Materials));
        _renderers.ForEach(renderer => renderer.Materials = [material]);
        SetSolid(false);
    }

    private void Reveal()
    {
        _materialsPreset?.ForEach(static authored => authored.Renderer.Materials = authored.Materials);
        SetSolid(true);
        ShowCharacterOut();
        MoveIn();
        AppearFeedback();
    }

    private void SetSolid(bool isSolid)
    {
        _renderers.ForEach(renderer => renderer.CastsShadow = renderer.ReceivesShadow = isSolid);
        _colliders.ForEach(collider => collider.Enabled = isSolid);
    }

    /// <summary>The player may have waited inside the ghost, whose walls would shut him in.</summary>
    private void ShowCharacterOut()
    {
        if (_colliders.Exists(collider => collider.Bounds.Grown(CharacterRadius).Contains(_character.GetPosition())))
            _character.SetPosition(_tileUpgradePoint.Position);
    }

    private void MoveIn()
    {
        _deactivateOnBuilded.ForEach(static part => part.SetActive(false));
        _activateOnBuilded.ForEach(static part => part.SetActive(true));
        _colliders.ForEach(static collider => AIHandler.Rescan(collider.Bounds));
    }

    private void AppearFeedback()
    {
        // The effect must not be flattened with the building.
        _appearanceFXs.Transform.SetParent(Transform.Parent);
        Transform.LocalScale = Vector3.One.WithY(0);
        Transform.TweenScale(Vector3.One, RiseSeconds).Ease(Ease.OutBack);
        _appearanceFXs.Play();
    }
}
