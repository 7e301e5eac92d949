using Game.UI;

namespace Game;

/// <summary>A button of the consent window: it opens a link if it has one, and else accepts or closes.</summary>
public sealed class GdprButton : BaseButton
{
    /// <summary>The key of an address in the publisher's texts.</summary>
    [Authored] private readonly string _link = "";

    protected override void OnEnable() => Subscribe(Press);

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
