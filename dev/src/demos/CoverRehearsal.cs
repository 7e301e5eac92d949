/*
 * Once the covers are hidden at the start, one endless routine drives everything: the loot panel
 * counts down and goes away, then a single cover is shown for two seconds and hidden again, before
 * the next round takes the next cover.
 */
using Game.UI;

namespace Dev;

/// <summary>Closes and opens the covers below its object in turn. Between two of them a lootable's panel counts down.</summary>
public sealed class CoverRehearsal : Component
{
    private const int CountdownSeconds = 2;

    [Authored, FillsItself] private readonly List<BaseSceneFaderAnimation> _covers = [];
    [Authored, FillsItself] private readonly LootablePanelController _lootPanel = null!;
    [Authored] private readonly Sprite _lootIcon = null!;

    protected override void OnStart()
    {
        _covers.ForEach(cover => cover.HideImmediately());
        Run(Rehearse());
    }

    private IEnumerator<Wait> Rehearse()
    {
        // The index wraps, so three covers go 0, 1, 2, 0. The list must hold at least one, because
        // the first round already reads it.
        for (var i = 0; ; i = (i + 1) % _covers.Count)
        {
            _lootPanel.ActivatePanel();
            _lootPanel.SetIcon(_lootIcon);
            _lootPanel.SetBarProgressionTimer(CountdownSeconds);

            // With two seconds the text reads 2, then 1. Zero is not shown, as the panel is put
            // away at that moment.
            for (var left = CountdownSeconds; left > 0; left--)
            {
                _lootPanel.UpdateTimer(Game.Converter.TimeToTextFormat(TimeSpan.FromSeconds(left)));
                yield return Wait.Seconds(1);
            }

            _lootPanel.DeactivatePanel();
            _covers[i].Show(null);
            yield return Wait.Seconds(2);
            _covers[i].Hide(null);
            yield return Wait.Seconds(1);
        }
    }
}
