namespace Game.UI;

/// <summary>Covers a place that the player sees for the first time, and opens the view on it.</summary>
public sealed class IntroUIController : BaseController<IntroUIModell, IntroUIView>
{
    public void IntroLoadFading() => model.CallIntroLoadFadingEvent();
}

public abstract class IntroUIView : Initiable<IntroUIModell>;
