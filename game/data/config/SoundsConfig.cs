namespace Game.Config;

[Authored]
public sealed class SoundsConfig : Asset
{
    /// <summary>Footsteps, in turns. The first one heard is the second of them.</summary>
    public List<AudioClip> Steps { get; set; } = [];

    public AudioClip? WorkshopUpgradeSound { get; set; }
    public AudioClip? OrangeButtonSound { get; set; }
    public AudioClip? ShopButtonSound { get; set; }
    public AudioClip? TutorialButtonSound { get; set; }
    public AudioClip? GemSound { get; set; }
    public AudioClip? HighlightSound { get; set; }
}
