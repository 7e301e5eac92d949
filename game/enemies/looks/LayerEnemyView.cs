namespace Game.Entity;

/// <summary>Decides who can see and hit the enemy: nobody, before it is in the yard.</summary>
public sealed class LayerEnemyView : GeneralEnemyView
{
    public override void OnSubscribeEvents()
    {
        Model.OnDefaultLayerSet += () => Object.Layer = World.Layers["AwaitEnemy"];
        Model.OnEnemyLayerSet += () => Object.Layer = World.Layers["Enemy"];
    }
}
