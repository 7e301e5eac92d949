/*
 * Switches one content object on or off and then raises the matching event, so handlers see the
 * new state.
 */
namespace Brimvale.UI;

/// <summary>A screen that shows and hides its content at once.</summary>
public class BaseUIBehaviour : Component
{
    [Authored] protected readonly bool hideOnInit;
    [Authored] protected readonly SceneObject content = null!;

    public event Action? OnShow;

    public event Action? OnHide;

    public virtual void Init()
    {
        // OnHide is raised here too, so a handler attached before Init hears of this first hiding.
        if (hideOnInit)
            HideInstant();
    }

    public virtual void Show()
    {
        content.SetActive(true);
        OnShow?.Invoke();
    }

    public virtual void Hide() => HideInstant();

    public virtual void HideInstant()
    {
        content.SetActive(false);
        OnHide?.Invoke();
    }

    protected override void OnStart() => Init();
}
