/*
 * Deactivates its object once all its animations have ended, and calls back after that.
 */
namespace Game.UI;

public sealed class SimpleAnimationOnDisableHelper : SimpleAnimationProcessableHelper<SimpleAnimationOnDisableHelper>
{
    public override void PlayAnimation(Action? onAnimationEndCallback = null) => ProcessAction(() =>
    {
        Object.SetActive(false);
        onAnimationEndCallback?.Invoke();
    });
}
