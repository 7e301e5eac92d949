namespace Dev;

/// <summary>Shows the rating popup, the consent window, and then one rewarded advert after the other.</summary>
public sealed class PopupRehearsal : Component
{
    protected override void OnStart() => Run(Rehearse());

    /// <summary>Each of them stops the game's time, so each wait lasts until it is closed.</summary>
    private IEnumerator<Wait> Rehearse()
    {
        new AndroidCustomRatePopupProvider().ShowRatePopup();
        yield return Wait.Seconds(1);
        Vantrel.ShowGDPRPopup();
        Vantrel.ShowBanner();

        while (true)
        {
            yield return Wait.Seconds(0.5f);
            HobrineHandler.ShowReward(VantrelConfig.REW_PLACEMENT, null);
        }
    }
}
