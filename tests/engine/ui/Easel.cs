using System.Numerics;
using Engine;

namespace Tests.Ui;

/// <summary>Takes down what the UI would draw.</summary>
public sealed class Easel : IUiDevice
{
    /// <summary>The left edge and the colour of each quad of the last picture, in drawing order.</summary>
    public List<(float Left, uint Color)> Quads { get; } = [];

    /// <summary>The box round each of them.</summary>
    public List<UiArea> Areas { get; } = [];

    public int Textures { get; private set; }

    public int Calls { get; private set; }

    public UiArea? Clip { get; private set; }

    public uint CreateTexture(int size) => (uint)++Textures;

    public void FreeTexture(uint texture) { }

    public void UpdateTexture(uint texture, int x, int y, int width, int height, nint pixels) { }

    public void Take(UiMesh mesh, int width, int height)
    {
        Quads.Clear();
        Areas.Clear();
        (Calls, Clip) = (mesh.Calls.Count, mesh.Calls[^1].State.Clip);

        for (var i = 0; i < mesh.QuadCount; i++)
        {
            var (first, opposite) = (mesh.Vertices[i * 4], mesh.Vertices[(i * 4) + 2]);
            Quads.Add((first.Position.X, first.Color));
            Areas.Add(new UiArea(first.Position.AsVector2(), (opposite.Position - first.Position).AsVector2()));
        }
    }
}
