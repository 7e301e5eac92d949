namespace Game.UI;

/// <summary>One animation of an object. The helper of its family on the same object plays it; without one it never plays.</summary>
public abstract class SimpleAnimationBase<THelper> : Component, IAnimatable where THelper : SimpleAnimationHelper<THelper>
{
    /// <summary>Keeps its pace in a pause and in slow motion.</summary>
    [Authored] private readonly bool _usesRealTime;

    private THelper? myHelper;

    protected Tween animationTween;

    public virtual void PlayAnimation(Action? onAnimationEndCallback = null)
    {
        animationTween.Kill();
        animationTween = CreateTween(onAnimationEndCallback).Real(_usesRealTime);
        animationTween.Continue();
    }

    public void StopAnimation() => animationTween.Pause();

    public void OnDisabled() => animationTween.CompleteSilently();

    protected override void OnCreate() => (myHelper = Get<THelper>())?.RegisterOwnedAnimatable(this);

    protected override void OnDestroy()
    {
        animationTween.Kill();
        myHelper?.UnregisterOwnedAnimatable(this);
    }

    protected abstract Tween CreateTween(Action? onEnd);
}
