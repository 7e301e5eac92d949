namespace Game.UI;

/// <summary>How one element of a screen grows when the screen opens.</summary>
[Authored]
public sealed class UIElementAppearData
{
    public Transform ElementTransform { get; init; } = null!;

    public float StartValue { get; init; }

    public float EndValue { get; init; } = 1;

    /// <summary>Seconds, like the delay.</summary>
    public float AppearElementTime { get; init; } = 0.3f;

    public float AppearElementDelay { get; init; } = 0.2f;

    public Ease AppearElementEase { get; init; } = Ease.OutBounce;
}
