/*
 * Gathers the camera, light and lamp values of a frame into one struct whose memory layout the
 * shaders share. Its fields are whole vectors and matrices, so single numbers travel in spare
 * components: the fog's strength in FogColor.W, the number of lamps in FogReach.Z. SetLight
 * overwrites all of FogReach, so SetLamps has to run after it.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>What holds for the whole frame, field by field as in shaders/frame.glsl.</summary>
internal struct FrameBlock
{
    public const int MostLamps = 8;

    public Matrix4x4 ToClip;
    public Matrix4x4 ToShadow;
    public Vector4 Eye;
    public Vector4 SunFrom;
    public Vector4 Sun;
    public Vector4 Sky;
    public Vector4 Ground;
    public Vector4 Gloom;
    public Vector4 FigureLight;
    public Vector4 FogColor;
    public Vector4 FogReach;
    public Vector4 FriendRim;
    public Vector4 EnemyRim;
    public LampSlots Lamps;
    public LampSlots LampColors;

    public void SetLight(SceneLight light)
    {
        SunFrom = new Vector4(-light.SunDirection, 0);
        Sun = new Vector4(light.Sun * light.SunIntensity, 0);
        Sky = new Vector4(light.Sky, 0);
        Ground = new Vector4(light.Ground, 0);
        Gloom = new Vector4(light.Gloom, 0);
        FigureLight = new Vector4(light.FigureLight, 0);
        FogColor = new Vector4(Linear(light.FogColor), light.HasFog ? light.FogMost : 0);
        // Y is the inverse of the fog's length: from 10 to 60 it is 1 / 50 = 0.02. The floor of
        // 0.01 keeps it finite when start and end coincide.
        FogReach = new Vector4(light.FogStart, 1 / Math.Max(light.FogEnd - light.FogStart, 0.01f), 0, 0);
        FriendRim = new Vector4(Linear(light.FriendRim) * light.FriendRimStrength, 0);
        EnemyRim = new Vector4(Linear(light.EnemyRim) * light.EnemyRimStrength, 0);
    }

    /// <summary>Takes the lamps that matter most: bright ones near the middle of the view.</summary>
    public void SetLamps(List<Lamp> lamps, in CameraPose camera, in Frustum view)
    {
        var middle = camera.Position + (camera.Forward * 18);
        Span<float> weights = stackalloc float[MostLamps];
        var count = 0;

        foreach (var lamp in lamps)
        {
            var weight = lamp.Intensity * lamp.Reach / (1 + Vector3.Distance(lamp.Transform.Position, middle));

            if (weight <= 0 || !view.Sees(lamp.Transform.Position, lamp.Reach))
                continue;

            var place = count;

            // Insertion from the back, strongest first: with weights 5 and 3, a new 4 moves the 3
            // to slot 2 and lands in slot 1. When all slots are taken, place starts at 8, where
            // nothing is copied, so the weakest lamp drops out.
            for (; place > 0 && weights[place - 1] < weight; place--)
            {
                if (place < MostLamps)
                    (weights[place], Lamps[place], LampColors[place]) = (weights[place - 1], Lamps[place - 1], LampColors[place - 1]);
            }

            // All slots are taken, and this lamp is no stronger than the weakest of them.
            if (place == MostLamps)
                continue;

            weights[place] = weight;
            Lamps[place] = new Vector4(lamp.Transform.Position, 1 / (lamp.Reach * lamp.Reach));
            LampColors[place] = new Vector4(Linear(lamp.Color) * lamp.Intensity, 0);
            count = Math.Min(count + 1, MostLamps);
        }

        // Slots from this number on may still hold lamps of an earlier call.
        FogReach.Z = count;
    }

    /// <summary>A gamma of 2: colours are squared here, and the shaders take the root.</summary>
    private static Vector3 Linear(Color color) => color.Rgb * color.Rgb;

    [InlineArray(MostLamps)]
    public struct LampSlots
    {
        private Vector4 _first;
    }
}
