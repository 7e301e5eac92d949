using System.Numerics;

namespace Engine;

/// <summary>A clip as a controller uses it.</summary>
/// <param name="Clip">The movement itself.</param>
/// <param name="Number">Its place among the controller's clips.</param>
/// <param name="Calls">When it calls which of the controller's methods.</param>
internal sealed record PlannedClip(AnimationClip Clip, int Number, (float At, int Method)[] Calls);

/// <summary>One clip, or several that stand for places on a line or plane and are blended by one or two parameters.</summary>
/// <param name="Clips">What is blended; all pass their beginnings and ends together.</param>
/// <param name="Places">Where each clip shows alone.</param>
/// <param name="Across">The first parameter, or -1 for a single clip.</param>
/// <param name="Along">The second parameter, or -1 on a line.</param>
internal sealed record Motion(PlannedClip[] Clips, Vector2[] Places, int Across, int Along)
{
    public const int MostClips = 12;

    /// <summary>Seconds that one pass takes, and the clip that shows most: only its calls are made.</summary>
    public float LengthOf(ReadOnlySpan<float> values, out PlannedClip leader)
    {
        leader = Clips[0];

        if (Clips.Length == 1)
            return leader.Clip.Length;

        Span<float> shares = stackalloc float[MostClips];
        Weigh(values, shares);
        var (length, most) = (0f, 0f);

        for (var i = 0; i < Clips.Length; i++)
        {
            length += Clips[i].Clip.Length * shares[i];

            if (shares[i] > most)
                (leader, most) = (Clips[i], shares[i]);
        }

        return length;
    }

    /// <summary>Gives each clip its share; together they make 1.</summary>
    public void Weigh(ReadOnlySpan<float> values, Span<float> shares)
    {
        if (Across < 0)
        {
            shares[0] = 1;
            return;
        }

        var at = new Vector2(values[Across], Along < 0 ? 0 : values[Along]);
        var sum = 0f;

        for (var i = 0; i < Places.Length; i++)
            sum += shares[i] = ShareOf(i, at);

        for (var i = 0; i < Places.Length; i++)
            shares[i] /= sum;
    }

    // Gradient bands, after R. S. Johansen, "Automated Semi-Procedural Animation for Character Locomotion", 6.3:
    // a clip fades out on the way to each of the others, and the nearest of them decides.
    private float ShareOf(int clip, Vector2 at)
    {
        var share = 1f;

        for (var other = 0; other < Places.Length; other++)
        {
            if (other == clip)
                continue;

            var way = Places[other] - Places[clip];
            share = Math.Min(share, 1 - (Vector2.Dot(at - Places[clip], way) / way.LengthSquared()));
        }

        return Math.Max(share, 0);
    }
}
