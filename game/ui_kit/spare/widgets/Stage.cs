/*
 * Draws a given look onto the mark's image; the caller, such as StageProgress, chooses the look,
 * and the mark does not remember it.
 */
using Game.UI;

namespace Brimvale.UI;

/// <summary>One mark with its three looks.</summary>
[Authored]
public sealed class Stage : Component
{
    [FillsItself]
    public Image image { get; init; } = null!;

    public ImageLook inactiveSprite { get; init; } = null!;

    public ImageLook inProgressSprite { get; init; } = null!;

    public ImageLook doneSprite { get; init; } = null!;

    public void Show(ImageLook look) => look.ApplyTo(image);
}
