using System.Numerics;

namespace Engine;

/// <summary>Shakes a value about where it was, less and less.</summary>
internal sealed class ShakeTween : ValueTween<Transform, Vector3>
{
    private readonly List<Vector3> _jolts = [];

    /// <summary>Jolts a second.</summary>
    public int Vibrato { get; set; }

    /// <summary>0 shakes to and fro along one line; 90 degrees and more change direction and strength with every jolt.</summary>
    public float Randomness { get; set; }

    protected override void Begin()
    {
        base.Begin();
        _jolts.Clear();
        _jolts.Add(Vector3.Zero);

        var spread = Math.Clamp(Randomness / 90, 0, 1);
        var side = Service.Random.Sign();

        for (var left = Math.Max((int)(Vibrato * PassLength), 2); left > 0; left--)
        {
            side = -side;
            _jolts.Add(To * side * new Vector3(Strength(), Strength(), Strength()));
        }

        _jolts.Add(Vector3.Zero);

        float Strength() => 1 - (spread * Service.Random.Range(0, 1.5f));
    }

    protected override Vector3 At(double way, double passes)
    {
        if (way is <= 0 or >= 1)
            return From;

        var at = way * (_jolts.Count - 1);
        var jolt = (int)at;
        var fade = (float)(1 - way);
        return From + (Vector3.Lerp(_jolts[jolt], _jolts[jolt + 1], Smooth((float)at - jolt)) * fade);
    }

    private static float Smooth(float part) => part * part * (3 - (2 * part));
}
