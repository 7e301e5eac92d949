using System.Numerics;

namespace Engine;

/// <summary>
/// Sun, sky, ground and fog. Light is linear: 1 shows a colour as it is, and more makes it brighter.
/// Angles are in degrees: the sun stands <see cref="SunHeight"/> above the horizon, <see cref="SunTurn"/> clockwise from the z axis.
/// </summary>
[Authored]
public sealed class SceneLight : Asset
{
    public float SunTurn { get; set; } = 236;

    public float SunHeight { get; set; } = 48;

    public Vector3 Sun { get; set; } = new(1.34f, 1.15f, 0.80f);

    /// <summary>Multiplies the sun's light; lightning raises it for a moment.</summary>
    public float SunIntensity { get; set; } = 1;

    /// <summary>What falls on surfaces that look up.</summary>
    public Vector3 Sky { get; set; } = new(0.29f, 0.44f, 0.90f);

    /// <summary>What falls on surfaces that look down.</summary>
    public Vector3 Ground { get; set; } = new(0.36f, 0.27f, 0.20f);

    /// <summary>The tint of scenery where no lamp shines. Unlike light it turns even yellow sand violet; green takes the least of it.</summary>
    public Vector3 Gloom { get; set; }

    /// <summary>Falls from the camera on all that has a rim light, so that figures keep their colours in the dark.</summary>
    public Vector3 FigureLight { get; set; }

    public bool HasFog { get; set; } = true;

    public Color FogColor { get; set; } = Color.Parse("#F0DCB4");

    /// <summary>Metres from the camera where the fog begins, and where it is thickest.</summary>
    public float FogStart { get; set; } = 20;

    public float FogEnd { get; set; } = 46;

    /// <summary>How much of the colour the thickest fog hides.</summary>
    public float FogMost { get; set; } = 0.55f;

    /// <summary>The sky where it meets the land, for views that are low enough to see it.</summary>
    public Color Horizon { get; set; } = Color.Parse("#F3E3C0");

    /// <summary>The sky high above.</summary>
    public Color Zenith { get; set; } = Color.Parse("#6FB4E6");

    /// <summary>Degrees from the middle of the sun's disc in the sky to its edge; 0 shows none.</summary>
    public float DiscRadius { get; set; }

    /// <summary>Degrees above the horizon. It may stand lower than the light, whose shadows would otherwise grow too long.</summary>
    public float DiscHeight { get; set; }

    public Color FriendRim { get; set; } = Color.Parse("#FFD9A0");

    public float FriendRimStrength { get; set; } = 0.22f;

    public Color EnemyRim { get; set; } = Color.Parse("#B6A2FF");

    public float EnemyRimStrength { get; set; } = 0.35f;

    /// <summary>The way the sunlight travels.</summary>
    public Vector3 SunDirection => -Vector3.Transform(Vector3.UnitZ, Angles.ToRotation(new Vector3(-SunHeight, SunTurn, 0)));

    /// <summary>Takes on the light between two others: the first at 0, the second at 1.</summary>
    public void Blend(SceneLight from, SceneLight to, float part)
    {
        (SunTurn, SunHeight) = (Maths.Lerp(from.SunTurn, to.SunTurn, part), Maths.Lerp(from.SunHeight, to.SunHeight, part));
        (Sun, SunIntensity) = (Vector3.Lerp(from.Sun, to.Sun, part), Maths.Lerp(from.SunIntensity, to.SunIntensity, part));
        (Sky, Ground) = (Vector3.Lerp(from.Sky, to.Sky, part), Vector3.Lerp(from.Ground, to.Ground, part));
        (Gloom, FigureLight) = (Vector3.Lerp(from.Gloom, to.Gloom, part), Vector3.Lerp(from.FigureLight, to.FigureLight, part));
        (HasFog, FogColor) = (to.HasFog, Color.Blend(from.FogColor, to.FogColor, part));
        (FogStart, FogEnd, FogMost) = (Maths.Lerp(from.FogStart, to.FogStart, part), Maths.Lerp(from.FogEnd, to.FogEnd, part), Maths.Lerp(from.FogMost, to.FogMost, part));
        (Horizon, Zenith) = (Color.Blend(from.Horizon, to.Horizon, part), Color.Blend(from.Zenith, to.Zenith, part));
        (DiscRadius, DiscHeight) = (Maths.Lerp(from.DiscRadius, to.DiscRadius, part), Maths.Lerp(from.DiscHeight, to.DiscHeight, part));
        (FriendRim, EnemyRim) = (Color.Blend(from.FriendRim, to.FriendRim, part), Color.Blend(from.EnemyRim, to.EnemyRim, part));
        FriendRimStrength = Maths.Lerp(from.FriendRimStrength, to.FriendRimStrength, part);
        EnemyRimStrength = Maths.Lerp(from.EnemyRimStrength, to.EnemyRimStrength, part);
    }
}
