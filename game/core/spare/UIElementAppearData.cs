namespace Game.UI;

/// <summary>How one element of a screen grows when the screen opens.</summary>
[Authored]
public sealed class UIElementAppearData
{
    [MainValue]
    public Transform elementTransform { get; init; } = null!;

    public float startValue { get; init; }

    public float endValue { get; init; } = 1;

    public float appearElementTime { get; init; } = 0.3f;

    /// <summary>Real seconds after the element before has begun.</summary>
    public float appearElementDelay { get; init; } = 0.2f;

    public Ease appearElementEase { get; init; } = Ease.OutBounce;
}
