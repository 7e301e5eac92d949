/*
 * Lets callers ask for a rating without knowing which popup will appear.
 */
namespace Game;

public interface IRatePopupProvider
{
    void ShowRatePopup();
}
