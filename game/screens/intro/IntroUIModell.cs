/*
 * Passes a fade request on to the subscribed views; without any, nothing happens.
 */
namespace Game.UI;

public sealed class IntroUIModell : BaseModel
{
    public event Action? OnIntroLoadFading;

    public void CallIntroLoadFadingEvent() => OnIntroLoadFading?.Invoke();
}
