namespace Game.Entity.Tool;

/// <summary>Scales the tool up from nothing whenever it appears in the hand or on the back.</summary>
public sealed class TweenToolView : ToolView
{
    private Tween _spawn;

    private static ToolAnimationBlock Animation => GameConfig.Instance.Tool.Animation;

    public override void OnSubscribeEvents()
    {
        Model.OnSpawnHand += OnSpawnHand;
        Model.OnSpawnBack += OnSpawnBack;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnSpawnHand -= OnSpawnHand;
        Model.OnSpawnBack -= OnSpawnBack;
    }

    private void OnSpawnHand() => Spawn(1);

    private void OnSpawnBack() => Spawn(Animation.BackScale);

    private void Spawn(float scale)
    {
        _spawn.Complete();
        _spawn = Transform.TweenScale(scale, Animation.SpawnDuration, from: 0).Ease(Animation.SpawnCurve);
    }
}
