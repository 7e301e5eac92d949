namespace Game.Entity.Tool;

/// <summary>The tool grows out of nothing wherever it appears.</summary>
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
