/*
 * Closes on a click of its restart button, which Show enables and Hide disables.
 */
namespace Brimvale.UI;

/// <summary>An end screen that its restart button closes.</summary>
public class LoseUI : BaseEndScreenUI
{
    [Authored] protected readonly Button restartButton = null!;

    public override void Init()
    {
        base.Init();
        // Init must run once: a second subscription would make one click call the handler twice.
        restartButton.Clicked += OnRestartButtonClicked;
    }

    public override void Show()
    {
        base.Show();
        restartButton.Interactable = true;
    }

    public override void Hide()
    {
        base.Hide();
        restartButton.Interactable = false;
    }

    protected virtual void OnRestartButtonClicked()
    {
        Taptic.Selection();
        Hide();
    }
}
