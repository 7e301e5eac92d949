namespace Brimvale.Helpers;

/// <summary>Anchors its element to the safe area, once.</summary>
public sealed class SafeAreaLayout : Component
{
    protected override void OnCreate()
    {
        SafeArea.Refresh();
        var safeContent = (UiRect)Transform;
        (safeContent.AnchorMin, safeContent.AnchorMax) = (SafeArea.AnchorMin, SafeArea.AnchorMax);
    }
}
