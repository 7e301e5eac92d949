/*
 * Shows the page button on entering the settings if a link is configured, and opens that link on a
 * press. The bonus badge is on while gems are available and the button hasn't yet been marked as
 * clicked.
 */
namespace Game.UI;

/// <summary>Offers the community's page, if the remote configuration names one.</summary>
public sealed class DiscordGameSettingsView : GameSettingsView
{
    [Authored, FillsItself] private readonly DiscrordButton _discordButton = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnEnter += Initialize;
        _discordButton.Subscribe(OpenPage);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnEnter -= Initialize;
        _discordButton.Unsubscribe(OpenPage);
    }

    private void Initialize()
    {
        _discordButton.Object.SetActive(!string.IsNullOrEmpty(Vantrel.remoteConfig.DiscordLink));
        _discordButton.ShowBonus(GeneralSaveHandler.IsGemsAvailable && !GeneralSaveHandler.IsDiscordClicked);
    }

    private void OpenPage()
    {
        // The link is read again at the press, and a null or empty one opens nothing.
        if (Vantrel.remoteConfig.DiscordLink is { Length: > 0 } page)
            World.Web.Open(page);
    }
}
