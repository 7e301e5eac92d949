namespace Game.UI;

/// <summary>Shows and hides objects with their authored animations. Each call interrupts the opposite one, which never calls back.</summary>
public static class SimpleAnimationExtensions
{
    /// <summary>Activates the object, plays its on-enable animations and starts its loops.</summary>
    public static void SetActiveWithAnimation(this SceneObject target, Action? onAnimationEndCallback = null)
    {
        if (target.Get<SimpleAnimationOnEnableHelper>() is not { } showing)
        {
            target.World.Log.Warning("To use SetActiveWithAnimation(), you need to have OnEnable_Helper on the object being enabled.");
            target.SetActive(true);
            onAnimationEndCallback?.Invoke();
            return;
        }

        var loops = target.Get<SimpleAnimationLoopHelper>();
        target.Get<SimpleAnimationOnDisableHelper>()?.StopAnimation();
        loops?.StopAnimation();
        showing.PlayAnimation(onAnimationEndCallback);
        loops?.PlayAnimation();
    }

    /// <summary>Plays the object's on-disable animations, and deactivates it when the last one has ended.</summary>
    public static void SetInactiveWithAnimation(this SceneObject target, Action? onAnimationEndCallback = null)
    {
        target.Get<SimpleAnimationLoopHelper>()?.StopAnimation();

        if (target.Get<SimpleAnimationOnDisableHelper>() is not { } hiding)
        {
            target.World.Log.Warning("To use SetInactiveWithAnimation(), you need to have OnDisable_Helper on the object being disabled.");
            target.SetActive(false);
            onAnimationEndCallback?.Invoke();
            return;
        }

        target.Get<SimpleAnimationOnEnableHelper>()?.StopAnimation();
        hiding.PlayAnimation(onAnimationEndCallback);
    }

    public static void SetActiveWithAnimation(this Component? component, Action? onAnimationEndCallback = null)
    {
        if (component.IsAlive())
            component.Object.SetActiveWithAnimation(onAnimationEndCallback);
    }

    public static void SetInactiveWithAnimation(this Component? component, Action? onAnimationEndCallback = null)
    {
        if (component.IsAlive())
            component.Object.SetInactiveWithAnimation(onAnimationEndCallback);
    }
}
