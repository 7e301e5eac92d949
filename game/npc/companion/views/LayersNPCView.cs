/*
 * Moves the companion's main body between two layers as the model's events come in. The start of
 * recovery or training puts it on the hiding layer; guard mode and the completion of either put it
 * on the other. Nothing is set on subscribing, so until the first event the body keeps the layer
 * it came with.
 */
namespace Game.NPCs;

/// <summary>Hides a companion from the enemies' search until he first stands guard, and while he recovers or trains.</summary>
public sealed class LayersNPCView(NPCModel model, NPCInspector inspector) : NPCView<NPCModel>(model)
{
    /// <summary>
    /// Both names are looked up in the world's layers at each change and have to match them.
    /// </summary>
    private const string _hideLayer = "Default";
    private const string _showLayer = "NPC";

    private readonly SceneObject _mainBody = inspector.MainBody.Object;

    protected override void OnSubscribeEvents()
    {
        Model.OnRecoverStart += HideFromEnemies;
        Model.OnUpgradeStart += HideFromEnemies;
        Model.OnGuardMode += ShowToEnemies;
        Model.OnRecoverComplete += ShowToEnemies;
        Model.OnUpgradeComplete += ShowToEnemies;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnRecoverStart -= HideFromEnemies;
        Model.OnUpgradeStart -= HideFromEnemies;
        Model.OnGuardMode -= ShowToEnemies;
        Model.OnRecoverComplete -= ShowToEnemies;
        Model.OnUpgradeComplete -= ShowToEnemies;
    }

    private void HideFromEnemies() => _mainBody.Layer = _mainBody.World.Layers[_hideLayer];

    private void ShowToEnemies() => _mainBody.Layer = _mainBody.World.Layers[_showLayer];
}
