/*
 * Supplies Fader with the alpha tween of a CanvasGroup.
 */
namespace Game.UI;

public sealed class GroupFader(CanvasGroup _group) : Fader
{
    protected override Tween TweenAlpha(float to, float seconds) => _group.TweenAlpha(to, seconds);
}
