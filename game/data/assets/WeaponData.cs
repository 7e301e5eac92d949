using System.Diagnostics.CodeAnalysis;

namespace Game.Data;

/// <summary>A level of the character's gun.</summary>
public sealed class WeaponData : BaseUpgradeData, IChecked
{
    /// <summary>Which pool its bullets come from.</summary>
    public BulletType BulletType { get; init; }

    /// <summary>Of one bullet.</summary>
    public int Damage { get; init; }

    /// <summary>Seconds from shot to shot.</summary>
    public float DelayPerShooting { get; init; }

    /// <summary>Power that the character gains with this level.</summary>
    public int PowerToAdd { get; init; }

    public SoundPackData Shots { get; init; } = null!;

    /// <summary>What the character carries. Its class is the type of the weapon.</summary>
    public IWeapon Weapon { get; init; } = null!;

    public int WeaponAnimationIndex { get; init; }

    public float AttackRadius { get; init; }

    public float NoticeRadius { get; init; }

    /// <summary>Marks the attack radius on the ground.</summary>
    public Model AttackTile { get; init; } = null!;

    public new string Name { get; init; } = "";

    public Sprite WeaponTypeIcon { get; init; } = null!;

    public Color RarityColor { get; init; }

    /// <summary>Damage a second, as the upgrade screen shows it.</summary>
    public int DPS { get; init; }

    public LocalizationTextFormatObjects? LocalizationNameText { get; init; }

    public LocalizationTextFormatObjects? LocalizationUpgradeText { get; init; }

    internal Type WeaponType => Weapon.GetType();

    /// <inheritdoc cref="SoundPackData.TryGetNextSound"/>
    public bool TryGetNextSound(int index, [MaybeNullWhen(false)] out AudioClip clip) => Shots.TryGetNextSound(index, out clip);

    void IChecked.Check(ContentCheck check)
    {
        check.IsAbove0(Damage, "it hurts nobody");
        check.IsAbove0(AttackRadius, "the character never shoots");
    }
}
