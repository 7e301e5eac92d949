/*
 * Lets a Fader work on an image by tweening its alpha.
 */
namespace Game.UI;

public sealed class ImageFader(Image _image) : Fader
{
    protected override Tween TweenAlpha(float to, float seconds) => _image.TweenAlpha(to, seconds);
}
