/*
 * Keeps its state in CheatSettings.IsFPS, and applies it to the counter's object on enabling as
 * well as after each flip.
 */
namespace Game.UI;

/// <summary>Shows and hides the frame rate.</summary>
public sealed class FPSButton : SwitchCheatButton
{
    [Authored] private readonly FPS _fps = null!;

    protected override bool IsOn { get => CheatSettings.IsFPS; set => CheatSettings.IsFPS = value; }

    protected override void ShowState()
    {
        ShowState("FPS", IsOn);
        _fps.Object.SetActive(IsOn);
    }
}
