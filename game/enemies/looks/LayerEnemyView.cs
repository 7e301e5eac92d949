namespace Game.Entity;

/// <summary>Sets the enemy's layer, so that it can't be targeted or hit before it is in the yard.</summary>
public sealed class LayerEnemyView : GeneralEnemyView
{
    public override void OnSubscribeEvents()
    {
        Model.OnDefaultLayerSet += () => Object.Layer = World.Layers["AwaitEnemy"];
        Model.OnEnemyLayerSet += () => Object.Layer = World.Layers["Enemy"];
    }
}
