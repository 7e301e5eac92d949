namespace Engine;

/// <summary>
/// A light at a place: a lantern, a fire, the flash of an explosion. The brightest eight in view light up what is near them;
/// all of them show a soft glow, and one on the ground below.
/// </summary>
public sealed class Lamp : Component
{
    [Authored]
    public Color Color { get; set; } = Color.Parse("#FFB070");

    /// <summary>1 is a lantern at dusk; 0 is off.</summary>
    [Authored]
    public float Intensity { get; set; } = 1;

    /// <summary>Metres that the light reaches.</summary>
    [Authored]
    public float Reach { get; set; } = 4;

    /// <summary>Radius of the glow around the lamp itself.</summary>
    [Authored]
    public float Glow { get; set; } = 0.6f;

    /// <summary>
    /// Whether a glow lies on the ground below. A lamp of long reach is better without: it lights the corners of the ground
    /// anyway, and a software renderer pays for every pixel of the glow.
    /// </summary>
    [Authored]
    public bool GlowsOnGround { get; set; } = true;

    protected internal override void OnEnable() => World.Drawing.Lamps.Add(this);

    protected internal override void OnDisable() => World.Drawing.Lamps.Remove(this);
}
