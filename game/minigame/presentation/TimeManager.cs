namespace Game.MiniGame;

/// <summary>Slow motion for the scene's cues. It ends with the scene.</summary>
public sealed class TimeManager : Component
{
    /// <summary>Real seconds, or a change towards a standstill would never end.</summary>
    [Authored] private readonly float _changeTime = 0.3f;

    private Tween _change;

    public void ChangeTimescale(float targetTime)
    {
        _change.Kill();
        _change = World.Tweens.Float(World.Time.Scale, targetTime, _changeTime, scale => World.Time.Scale = scale).Real();
    }

    protected override void OnDestroy()
    {
        _change.Kill();
        World.Time.Scale = 1;
    }
}
