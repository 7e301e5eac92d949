/*
 * Has two faces, and Show swaps them: it sets the icon and switches bar and tick in opposite ways,
 * so either Initialize method may follow the other.
 */
namespace Game.Components;

/// <summary>How much of a resource has been gathered towards a goal: a bar with "3/4", or a tick.</summary>
public sealed class ProgressResourceCounter : Switchable
{
    [Authored] private readonly Label _resourceCounter = null!;
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly UiRect _progressBarParent = null!;
    [Authored] private readonly Image _progressFill = null!;
    [Authored] private readonly Image _toggle = null!;

    /// <summary>
    /// Reaching the target does not bring up the tick; the caller has to call InitializeComplete
    /// for that.
    /// </summary>
    public void InitializeUpdate(ResourceData resource, int current, int target)
    {
        Show(resource, isComplete: false);
        // The cast keeps the fraction, so 3 of 4 gives 0.75 and not 0. A target of zero or less
        // counts as full.
        _progressFill.Fill = target > 0 ? (float)current / target : 1;
        _resourceCounter.Text = $"{current}/{target}";
    }

    public void InitializeComplete(ResourceData resource) => Show(resource, isComplete: true);

    private void Show(ResourceData resource, bool isComplete)
    {
        _icon.Sprite = resource.Icon;
        _progressBarParent.Object.SetActive(!isComplete);
        _toggle.Object.SetActive(isComplete);
    }
}
