/*
 * Shows either a percentage or a countdown in one label, and both go through Write. The countdown
 * is a tween that ends by writing "100%". OnSmoothlyProgressUpdate kills it, so neither its
 * seconds nor that last text can replace a newer count.
 */
namespace Game.Entity;

/// <summary>Writes the ammunition left as "24%", or counts a reload down as "3s".</summary>
public sealed class ProgressTextReloadVisualizerView : ReloadVisualizerView
{
    [Authored, FillsItself] private readonly Label _progressText = null!;

    /// <summary>The texts written so far. The count runs through the same hundred in every magazine.</summary>
    private readonly Dictionary<(int Number, char Unit), string> _texts = [];

    private Tween _smoothTextUpdate;

    public override void OnSubscribeEvents()
    {
        Model.OnReloadStart += OnReloadStart;
        Model.OnUpdateProgressText += OnUpdateProgressText;
        Model.OnSmoothlyProgressUpdate += OnSmoothlyProgressUpdate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnReloadStart -= OnReloadStart;
        Model.OnUpdateProgressText -= OnUpdateProgressText;
        Model.OnSmoothlyProgressUpdate -= OnSmoothlyProgressUpdate;
    }

    private void OnReloadStart(GeneralTurretData data)
    {
        var seconds = data.Reload.AmmoReloadTime;
        _smoothTextUpdate.Complete();
        // The value left equals the seconds left, as the tween takes as long as the number it
        // starts from: with 3 seconds, "2s" is on show when 2.2 are left.
        _smoothTextUpdate = World.Tweens.Float(seconds, 0, seconds, left => Write(Maths.Round(left), 's'))
            .Ease(Ease.Linear)
            .After(data.Reload.AmmoReloadStartDelay)
            .OnDone(() => Write(100, '%'))
            .On(this);
    }

    /// <summary>
    /// Rounds up, so a small rest never reads as empty: 7 of 30 units are 23.3 per cent and show as
    /// "24%".
    /// </summary>
    private void OnUpdateProgressText(float value) => Write((int)MathF.Ceiling(value), '%');

    private void OnSmoothlyProgressUpdate() => _smoothTextUpdate.Kill();

    private void Write(int number, char unit)
    {
        // The unit is part of the key, since "3s" and "3%" share a number.
        if (!_texts.TryGetValue((number, unit), out var text))
            _texts[(number, unit)] = text = FormattableString.Invariant($"{number}{unit}");

        _progressText.Text = text;
    }
}
