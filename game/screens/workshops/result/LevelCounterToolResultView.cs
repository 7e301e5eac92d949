namespace Game.UI;

/// <summary>Any workshop's result: pumps the level from the old number to the new one.</summary>
public sealed class LevelCounterToolResultView : ToolResultView
{
    [Authored] private readonly Label _text = null!;
    [Authored] private readonly LocalizationTextFormatObjects _levelText = null!;

    private Tween _levelSeq;

    public override void OnSubscribeEvents() => Model.OnLevelSet += OnLevelSet;

    public override void OnUnsubscribeEvents() => Model.OnLevelSet -= OnLevelSet;

    private void OnLevelSet(int previous, int level)
    {
        var settings = Settings;
        var pump = new LabelPump(
            settings.LevelCounterInScale, settings.LevelCounterInDuration, settings.LevelCounterInCurve, settings.LevelCounterOutDuration, settings.LevelCounterOutCurve);

        _levelSeq.Complete();
        _levelText.Show(_text, previous);
        _levelSeq = pump.Play(_text, settings.FadeDuration + settings.IconInDuration, isFlashing: true, () => _levelText.Show(_text, level));
    }
}
