namespace Game;

/// <summary>Shows the game's own popup with stars, which hands a good rating over to the store.</summary>
public sealed class AndroidCustomRatePopupProvider : IRatePopupProvider
{
    public void ShowRatePopup()
    {
        var world = GameStatics.World;
        var popup = world.Services.Copy(world.Templates.Get<CustomRatePopupUI>(nameof(CustomRatePopupUI)));
        popup.Object.Name = nameof(CustomRatePopupUI);
        popup.Object.SurviveSceneLoads();
        popup.Initialize(new AndroidRatePopupProvider());
    }
}
