namespace Game.UI;

/// <summary>Pops up the objects that the new tool can break, one after the other.</summary>
public sealed class BreakablesToolResultView : ToolResultView
{
    [Authored, FillsItself] private readonly List<BreakableObjectVisualizer> _visualizers = [];
    [Authored] private readonly CanvasGroup _fadeGroup = null!;
    [Authored] private readonly UiRect _headline = null!;

    public override void OnSubscribeEvents() => Model.OnBreakableObjectsSet += OnBreakableObjectsSet;

    public override void OnUnsubscribeEvents() => Model.OnBreakableObjectsSet -= OnBreakableObjectsSet;

    private void OnBreakableObjectsSet(List<LootableData> lootables)
    {
        foreach (var cell in _visualizers)
            cell.Deactivate();

        foreach (var (cell, lootable) in _visualizers.Zip(lootables))
        {
            cell.Activate();
            cell.SetIcon(lootable.Icon);
            cell.SetZeroScale();
            cell.SetResources(lootable.GetResources());
        }

        _fadeGroup.Alpha = 0;
        _headline.LocalScale = Vector3.Zero;
        Run(Reveal(lootables.Count));
    }

    private IEnumerator<Wait> Reveal(int count)
    {
        yield return Wait.Seconds(Settings.IconInDuration + Settings.IconOutDuration + Settings.FadeDuration);
        _fadeGroup.TweenAlpha(1, Settings.BreakableScaleDuration).Ease(Settings.BreakableScaleCurve);
        _headline.TweenScale(1, Settings.BreakableScaleDuration).Ease(Settings.BreakableScaleCurve);

        foreach (var cell in _visualizers.Take(count))
        {
            cell.ScaleAnimation();
            yield return Wait.Seconds(Settings.BreakableScaleDelay);
        }
    }
}
