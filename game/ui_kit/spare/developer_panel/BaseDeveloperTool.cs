/*
 * Shows or hides a canvas as a whole and, separately, opens the content inside it. OnStart wires
 * the button before InitInternal, where a subclass fills its panel.
 */
namespace Brimvale.PerfomanceTester;

/// <summary>An overlay for developers, with a button that opens and closes its panel.</summary>
public abstract class BaseDeveloperTool : Component
{
    [Authored] private readonly Transform content = null!;
    [Authored, FillsItself] private readonly Canvas canvas = null!;
    [Authored] private readonly Button toggleConsole = null!;

    private bool isOpened;

    public virtual void Show() => canvas.Enabled = true;

    public virtual void Hide() => canvas.Enabled = false;

    /// <summary>
    /// The flag starts false and is not read from the content, so the first call activates it.
    /// </summary>
    public virtual void TogglePanel() => content.Object.SetActive(isOpened = !isOpened);

    protected override void OnStart()
    {
        toggleConsole.Clicked += TogglePanel;
        InitInternal();
    }

    protected abstract void InitInternal();
}
