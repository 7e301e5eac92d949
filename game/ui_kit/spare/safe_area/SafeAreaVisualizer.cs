namespace Brimvale.Helpers;

/// <summary>Keeps three panels on the safe area and on the bands above and below it.</summary>
public sealed class SafeAreaVisualizer : Component
{
    [Authored] private readonly UiRect safeAreaPanel = null!;
    [Authored] private readonly UiRect topPanel = null!;
    [Authored] private readonly UiRect bottomPanel = null!;

    protected override void OnFrame()
    {
        SafeArea.Refresh();
        (topPanel.AnchorMin, topPanel.AnchorMax) = (new Vector2(0, SafeArea.AnchorMax.Y), Vector2.One);
        (safeAreaPanel.AnchorMin, safeAreaPanel.AnchorMax) = (SafeArea.AnchorMin, SafeArea.AnchorMax);
        (bottomPanel.AnchorMin, bottomPanel.AnchorMax) = (Vector2.Zero, new Vector2(1, SafeArea.AnchorMin.Y));
    }
}
