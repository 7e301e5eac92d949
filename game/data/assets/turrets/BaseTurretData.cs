namespace Game.Data;

/// <summary>A kind of turret, as the player chooses it at a build site.</summary>
[Authored, NotBelow0]
public abstract class BaseTurretData : Asset
{
    /// <summary>What analytics call the turret.</summary>
    public string TypeName { get; init; } = "";

    /// <summary>The turret's name on the choice screen. Below it, <see cref="Summary"/> says in a line what the turret does.</summary>
    public LocalizationObject? Title { get; init; }

    public LocalizationObject? Summary { get; init; }

    /// <summary>Lies behind the turret's picture.</summary>
    public Color Color { get; init; }

    public Sprite Icon { get; init; } = null!;

    /// <summary>Power that the character gains by building one.</summary>
    public int Power { get; init; }

    /// <summary>The number on the button of this kind.</summary>
    public int Level { get; init; }

    /// <summary>How full the damage bar is in per cent, and the extra bar of an offer behind an advertisement.</summary>
    public Vector2 Damage { get; init; }

    /// <summary>How full the speed bar is, like <see cref="Damage"/>.</summary>
    public Vector2 Speed { get; init; }

    /// <summary>Stands in for the turret while the player chooses and builds.</summary>
    public PreviewObjectController PreviewTurret { get; init; } = null!;

    /// <summary>The turret as built, and after each upgrade.</summary>
    public abstract IReadOnlyList<GeneralTurretData> Levels { get; }

    /// <summary>The values of a turret that was upgraded so many times. The last ones serve for all further upgrades.</summary>
    public abstract GeneralTurretData GetByLevel(int level);

    /// <summary>The template to copy.</summary>
    public abstract ITurret GetTurret();
}
