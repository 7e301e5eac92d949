namespace Game.Data;

/// <summary>A kind of material that the player gathers and pays with. Kinds are the same if they are the same asset.</summary>
[Authored]
public sealed class ResourceData : Asset
{
    /// <summary>Saved games know the kind by this number. Never change it.</summary>
    public int ID { get; init; }

    public Sprite Icon { get; init; } = null!;

    /// <summary>Worn by the particles that fly out of what holds the resource.</summary>
    public Material VFXMaterial { get; init; } = null!;

    /// <summary>The shape of such a particle; a ball without one.</summary>
    public Model? VFXModel { get; init; }

    /// <summary>Heard when a piece reaches its counter.</summary>
    public AudioClip InteractSound { get; init; } = null!;
}

/// <summary>Something big that can be destroyed, such as the motorbike.</summary>
[Authored]
public sealed class BaseObjectData : Asset, IChecked
{
    public int Health { get; init; }

    void IChecked.Check(ContentCheck check) => check.IsAbove0(Health, "it is destroyed from the start");
}
