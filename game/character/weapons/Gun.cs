namespace Game.Entity.Guns;

/// <summary>
/// One gun in a hand: its parts, for the views of the weapon that it belongs to. Its object is switched off while the gun
/// is put away.
/// </summary>
public sealed class Gun : Component
{
    /// <summary>All that is visible. Shots throw it back.</summary>
    [Authored]
    public Transform Mesh { get; private set; } = null!;

    /// <summary>Where bullets come out.</summary>
    [Authored]
    public AimPoint FirePoint { get; private set; } = null!;

    [Authored]
    public ParticleSystem MuzzleShoot { get; private set; } = null!;

    /// <summary>Lights up what stands around, for a moment.</summary>
    [Authored]
    public Lamp Flash { get; private set; } = null!;

    /// <summary>How bright that is; 1 is a lantern at dusk.</summary>
    [Authored]
    public float FlashIntensity { get; private set; } = 0.35f;

    /// <summary>Throws out the empty shells.</summary>
    [Authored]
    public ParticleSystem Bullets { get; private set; } = null!;

    /// <summary>Shows that the damage is multiplied for a while.</summary>
    [Authored]
    public Transform MultiplyFX { get; private set; } = null!;

    [Authored, FillsItself]
    public MuzzleHeatEffect? MuzzleHeat { get; private set; }

    [Authored, FillsItself]
    public AudioSource Audio { get; private set; } = null!;

    /// <summary>Two guns that fire together are heard one after the other.</summary>
    [Authored]
    public float AudioDelay { get; private set; }

    /// <summary>Metres by which a shot throws it back.</summary>
    [Authored]
    public float Kick { get; private set; } = 0.12f;
}
