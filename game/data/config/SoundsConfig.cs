namespace Game.Config;

[Authored]
public sealed class SoundsConfig : Asset
{
    /// <summary>Footsteps, in turns. The first one heard is the second of them.</summary>
    public required List<AudioClip> Steps { get; set; }

    public required AudioClip WorkshopUpgradeSound { get; set; }
    public required AudioClip OrangeButtonSound { get; set; }
    public required AudioClip ShopButtonSound { get; set; }
    public required AudioClip TutorialButtonSound { get; set; }
    public required AudioClip GemSound { get; set; }
    public required AudioClip HighlightSound { get; set; }

    /// <summary>Answers a press on something that the player can't afford.</summary>
    public required AudioClip NotEnoughSound { get; set; }

    public required AudioClip PanelOpenSound { get; set; }
    public required AudioClip PanelCloseSound { get; set; }
}
