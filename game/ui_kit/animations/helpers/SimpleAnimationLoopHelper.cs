/*
 * Hands the callback to each animation, so it can run many times.
 */
namespace Game.UI;

public sealed class SimpleAnimationLoopHelper : SimpleAnimationHelper<SimpleAnimationLoopHelper>
{
    public override void PlayAnimation(Action? onAnimationEndCallback = null) => ForEach(item => item.PlayAnimation(onAnimationEndCallback));
}
