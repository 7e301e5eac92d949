namespace Game.Data;

/// <summary>A kind of weather. Only what is enabled changes anything.</summary>
public sealed class WeatherData : Asset
{
    [Authored] private readonly List<FromToMaterial> _changeMaterialsMap = [];

    [Authored]
    public LightSettings Light { get; private set; } = new();

    [Authored]
    public RainSettings Rain { get; private set; } = new();

    [Authored]
    public LightningSettings Lightning { get; private set; } = new();

    [Authored]
    public FogSettings Fog { get; private set; } = new();

    [Authored]
    public WindSettings Wind { get; private set; } = new();

    /// <summary>What a thing is made of in this weather, or nothing if that is the same as always.</summary>
    public Material? GetWeatherMaterial(Material from) => _changeMaterialsMap.Find(change => change.From == from).To;
}

public readonly record struct FromToMaterial(Material From, Material? To);

/// <summary>The light at the times of day; the scene's own where nothing is named.</summary>
[Authored]
public sealed class LightSettings
{
    public bool Enabled { get; init; }

    public SceneLight? Morning { get; init; }

    public SceneLight? Day { get; init; }

    public SceneLight? Evening { get; init; }
}

/// <summary>Particles such as rain or fog that follow the player.</summary>
[Authored]
public abstract class AirSettings
{
    public bool Enabled { get; init; }

    public ParticleSystem? ParticlePrefab { get; init; }

    /// <summary>From the player's feet.</summary>
    public Vector3 SpawnOffset { get; init; }

    /// <summary>One of these clips is chosen, and plays all the time.</summary>
    public List<AudioClip> AmbientSounds { get; init; } = [];
}

public sealed class RainSettings : AirSettings;

public sealed class FogSettings : AirSettings;

public sealed class WindSettings : AirSettings;

[Authored]
public sealed class LightningSettings
{
    public bool Enabled { get; init; }

    /// <summary>Seconds from one flash to the next.</summary>
    public FloatRange LightningCooldown { get; init; } = new(10, 30);

    /// <summary>How many times as bright as before the sun becomes.</summary>
    public float LightningIntensity { get; init; } = 5;

    /// <summary>Seconds until the flash is at its brightest.</summary>
    public float LightningMoveForwardTime { get; init; } = 0.1f;

    /// <summary>Seconds until it is dark again.</summary>
    public float LightningMoveBackwardTime { get; init; } = 1;

    public List<AudioClip> Sounds { get; init; } = [];
}
