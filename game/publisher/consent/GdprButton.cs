using Game.UI;

namespace Game;

/// <summary>A button of the consent window: it opens a link if it has one, and else accepts or closes.</summary>
public sealed class GdprButton : BaseButton
{
    /// <summary>The key of an address in the publisher's texts. The button hides itself if that address is empty.</summary>
    [Authored] private readonly string _link = "";

    protected override void OnEnable()
    {
        Subscribe(Press);

        if (_link != "" && GdprPopup.AddressOf(_link) == "")
            Deactivate();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Unsubscribe(Press);
    }

    private void Press()
    {
        var popup = Object.GetInParents<GdprPopup>()!;

        if (_link != "")
            popup.OpenURL(_link);
        else if (GdprManager.gdprConsent)
            popup.Close();
        else
            popup.ClickAccept();
    }
}
