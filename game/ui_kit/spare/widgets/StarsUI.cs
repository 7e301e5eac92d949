using Game.UI;

namespace Brimvale.UI;

/// <summary>A row of stars, of which the first ones are earned.</summary>
public sealed class StarsUI : Component
{
    [Authored, FillsItself] private readonly List<Image> stars = [];
    [Authored] private readonly ImageLook starIcon = null!;
    [Authored] private readonly ImageLook starBackgroundIcon = null!;

    public void SetCount(int count)
    {
        for (var i = 0; i < stars.Count; i++)
            (i < count ? starIcon : starBackgroundIcon).ApplyTo(stars[i]);
    }
}
