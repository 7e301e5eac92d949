namespace Game.UI;

/// <summary>Types one line beside its speaker, holds it for a moment, and hides.</summary>
public sealed class DialogueBubble : Component
{
    /// <summary>Canvas units kept free at the screen's edges; above and below lie the bars of the film.</summary>
    private static readonly Vector2 Margin = new(16, 100);

    [Authored] private readonly UiRect _canvasRT = null!;
    [Authored] private readonly UiRect _contentRT = null!;
    [Authored, FillsItself] private readonly SpeechText _text = null!;

    /// <summary>Metres from the speaker to the bubble's tip. The player's lines hang half as high.</summary>
    [Authored] private readonly Vector3 _offset;

    /// <summary>Seconds for which the finished line stays.</summary>
    [Authored] private readonly float _autoDeactivationDelay;

    private Transform? _speaker;
    private Vector3 _speakerOffset;

    /// <summary>The line has been typed, held and hidden. Each line replaces the listeners of the one before.</summary>
    public event Action? OnShowComplete;

    public void Initialize(Transform anchorTarget, LocalizationTextSetter content, bool isNPC, Action callback)
    {
        StopRoutines();
        (_speaker, OnShowComplete) = (anchorTarget, callback);
        _speakerOffset = isNPC ? _offset : _offset with { Y = _offset.Y / 2 };
        _contentRT.Object.SetActive(true);
        Run(AutoDeactivation(_text.Type(content)));
    }

    /// <summary>Drops the present line without a callback.</summary>
    public void Clean()
    {
        StopRoutines();
        OnShowComplete = null;
        Hide();
    }

    protected override void OnAfterFrame()
    {
        if (_speaker is null)
            return;

        // A speaker may stand at the edge of the picture.
        _contentRT.AnchoredPosition = Converter.ConvertWorldPositionToCanvas(_speaker.Position + _speakerOffset, _canvasRT, _contentRT, Margin);
    }

    private IEnumerator<Wait> AutoDeactivation(Tween typing)
    {
        yield return Wait.For(typing);
        yield return Wait.Seconds(_autoDeactivationDelay);
        Hide();
        OnShowComplete?.Invoke();
    }

    private void Hide()
    {
        _speaker = null;
        _contentRT.Object.SetActive(false);
    }
}
