/*
 * Activates its object first, since ProcessAction plays only what has registered by then.
 */
namespace Game.UI;

public sealed class SimpleAnimationOnEnableHelper : SimpleAnimationProcessableHelper<SimpleAnimationOnEnableHelper>
{
    public override void PlayAnimation(Action? onAnimationEndCallback = null)
    {
        Object.SetActive(true);
        ProcessAction(onAnimationEndCallback);
    }
}
