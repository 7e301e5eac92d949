namespace Game.Entity;

/// <summary>Takes a dead character off his layer, so that enemies, zones and pick-ups ignore him.</summary>
public sealed class LayerCharacterView : CharacterView
{
    private const string Dead = "Default";
    private const string Alive = "Player";

    public override void OnSubscribeEvents()
    {
        Model.OnHealthOver += OnHealthOver;
        Model.OnRestore += OnRestore;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnHealthOver -= OnHealthOver;
        Model.OnRestore -= OnRestore;
    }

    private void OnHealthOver() => Object.Layer = World.Layers[Dead];

    private void OnRestore() => Object.Layer = World.Layers[Alive];
}
