namespace Game.Entity;

/// <summary>One arrow on the way. It grows, stays for a moment, and vanishes.</summary>
public sealed class WayPoint : Component
{
    private readonly Action _callShowComplete;

    // PERF: the arrows never rest, so they must leave no garbage.
    public WayPoint() => _callShowComplete = () => OnShowComplete?.Invoke();

    public Action? OnShowComplete { get; set; }

    public void PlayShowAnimation(float delay)
    {
        var settings = GameConfig.Instance.WayPointer;
        Transform.LocalScale = Vector3.Zero;
        Object.SetActive(true);

        Transform.TweenScale(settings.ShowScaleCoef, settings.ShowInDuration).Ease(settings.ShowInCurve).After(delay);
        Transform.TweenScale(0, settings.ShowOutDuration).Ease(settings.ShowOutCurve)
            .After(delay + settings.ShowInDuration + settings.ShowPauseDelay)
            .OnDone(_callShowComplete);
    }

    public void KillAnimation()
    {
        OnShowComplete = null;
        World.Tweens.Kill(Transform);
    }
}
