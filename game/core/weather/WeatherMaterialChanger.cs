namespace Game.Core;

/// <summary>Gives an object that appears after the scene's start the weather's materials, each time it is switched on.</summary>
public sealed class WeatherMaterialChanger : Component
{
    private readonly List<ModelRenderer> gameobjectRenderers = [];

    /// <summary>Some scenes have no weather.</summary>
    [Inject] private readonly WeatherController? weatherController;

    protected override void OnCreate() => Object.GetAllInChildren(gameobjectRenderers, includeInactive: true);

    protected override void OnEnable() => weatherController?.ApplyMaterials(gameobjectRenderers);
}
