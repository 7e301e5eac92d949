/*
 * Both public methods go through Show, which sets the icon and activates exactly one of counter
 * and tick. An instance can therefore be reused for another resource, in either state, without a
 * reset in between.
 */
namespace Game.UI;

/// <summary>A resource with the amount that is still missing, or with a tick.</summary>
public sealed class ResourceInfIcon : Switchable
{
    [Authored] private readonly Label _resourceCounter = null!;
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Image _toggle = null!;

    public void InitializeUpdate(ResourceData resource, int count)
    {
        Show(resource, isComplete: false);
        // Only this state writes the text, since the counter is hidden in the other.
        _resourceCounter.Text = count.ToText();
    }

    public void InitializeComplete(ResourceData resource) => Show(resource, isComplete: true);

    private void Show(ResourceData resource, bool isComplete)
    {
        _icon.Sprite = resource.Icon;
        _resourceCounter.Object.SetActive(!isComplete);
        _toggle.Object.SetActive(isComplete);
    }
}
