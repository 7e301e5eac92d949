namespace Game.UI;

/// <summary>Follows a lootable for a while and says which tool it takes.</summary>
public sealed class LevelFailMessage : Component
{
    [Authored] private readonly Label _levelCounter = null!;
    [Authored] private readonly LocalizationTextFormatObjects localizationTextFormat = null!;
    [Authored, FillsItself] private readonly CanvasGroup _groupFader = null!;

    private Tween _fadeTween;
    private Routine? _pointAnchoring;
    private Routine? _delayedComplete;

    /// <summary>What it follows; nothing while it is free.</summary>
    public Transform? AnchorPoint { get; private set; }

    private static LevelFailedBlock Settings => GameConfig.Instance.LootableObject.LevelFailed;

    public void SetLevelMessage(int level) => localizationTextFormat.SetupText(_levelCounter, level);

    /// <param name="callback">Runs when it has faded.</param>
    public void ApplyMessage(Transform point, UiRect canvas, Action<LevelFailMessage> callback)
    {
        _groupFader.Alpha = 0;
        Fade(to: 1);
        AnchorPoint = point;
        _pointAnchoring = Run(Follow(point, canvas));
        _delayedComplete = Run(Complete(callback));
    }

    /// <summary>Lets the message stay as long as if it had just come.</summary>
    public void IncreaseMessageTimelife(Action<LevelFailMessage> callback)
    {
        // It may be fading already.
        Fade(to: 1);
        Stop(_delayedComplete);
        _delayedComplete = Run(Complete(callback));
    }

    private void Fade(float to)
    {
        _fadeTween.Kill();
        _fadeTween = _groupFader.TweenAlpha(to, Settings.FadingDuration).Ease(Settings.FadingCurve);
    }

    private IEnumerator<Wait> Follow(Transform point, UiRect canvas)
    {
        while (point.IsAlive())
        {
            ((UiRect)Transform).AnchoredPosition = Converter.ConvertWorldPositionToCanvas(point.Position, canvas).AsVector2();
            yield return Wait.EndOfFrame;
        }
    }

    private IEnumerator<Wait> Complete(Action<LevelFailMessage> callback)
    {
        yield return Wait.Seconds(Settings.FailMessageLifeTime);
        Fade(to: 0);
        yield return Wait.Seconds(Settings.FadingDuration);
        Stop(_pointAnchoring);
        AnchorPoint = null;
        callback(this);
    }
}
