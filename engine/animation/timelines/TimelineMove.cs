using System.Numerics;

namespace Engine;

/// <summary>Moves one object from key to key.</summary>
[Authored]
public sealed class TimelineMove
{
    public Transform Who { get; set; } = null!;

    /// <summary>In order of time.</summary>
    public List<TimelineKey> Keys { get; set; } = [];

    internal void Show(float time)
    {
        if (!Who.Object.IsAlive())
            return;

        if (Blend(time, static key => key.Position) is { } position)
            Who.LocalPosition = position;

        if (Blend(time, static key => key.Turn) is { } turn)
            Who.LocalAngles = turn;

        if (Blend(time, static key => key.Scale) is { } scale)
            Who.LocalScale = scale;
    }

    /// <summary>The value between the two nearest keys that have one; nothing if no key has.</summary>
    private Vector3? Blend(float time, Func<TimelineKey, Vector3?> read)
    {
        TimelineKey? before = null;

        foreach (var key in Keys)
        {
            if (read(key) is not { } value)
                continue;

            if (key.At >= time)
            {
                return before is null || key.At == before.At
                    ? value
                    : Vector3.Lerp(read(before)!.Value, value, (float)key.Ease.At((time - before.At) / (key.At - before.At)));
            }

            before = key;
        }

        return before is null ? null : read(before);
    }
}

/// <summary>Where an object is at a moment, against its parent. What is left out is not moved.</summary>
[Authored]
public sealed class TimelineKey
{
    /// <summary>Seconds.</summary>
    public float At { get; set; }

    public Vector3? Position { get; set; }

    /// <summary>Pitch, yaw and roll in degrees; more than 360 turns all the way round.</summary>
    public Vector3? Turn { get; set; }

    public Vector3? Scale { get; set; }

    /// <summary>The ease from the key before to this one.</summary>
    public Ease Ease { get; set; } = Ease.InOutSine;
}
