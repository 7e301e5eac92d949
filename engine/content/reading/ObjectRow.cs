using System.Numerics;

namespace Engine;

/// <summary>
/// Lets one entry of a list stand for several objects, evenly spaced on a line across the ground. Their names end with
/// their numbers.
/// </summary>
/// <param name="Aside">Metres that they stand beside the line, in turn to its right and to its left.</param>
/// <param name="TurnBy">Degrees by which each one is turned further than the one before.</param>
/// <param name="Askew">Degrees by which they may be off, either way, so that the row doesn't look ruled.</param>
internal readonly record struct ObjectRow(int First, int Last, Vector2 From, Vector2 To, float Aside = 0, float TurnBy = 0, float Askew = 0)
{
    // Multiples of it never come close to each other, so neighbours always differ.
    private const float GoldenPart = 0.618034f;

    public int Count => Last - First + 1;

    public void Arrange(Transform member, int place)
    {
        var line = To - From;
        var right = line == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(new Vector2(line.Y, -line.X));
        var at = From + (line * place / Math.Max(Count - 1, 1)) + (right * (place % 2 == 0 ? Aside : -Aside));
        var chance = (First + place) * GoldenPart % 1;

        member.LocalPosition += new Vector3(at.X, 0, at.Y);
        member.LocalAngles += new Vector3(0, (TurnBy * place) + (Askew * ((2 * chance) - 1)), 0);
    }
}
