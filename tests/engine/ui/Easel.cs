using Engine;

namespace Tests.Ui;

/// <summary>Takes down what the UI would draw.</summary>
public sealed class Easel : IUiDevice
{
    private uint _textures;

    /// <summary>The left edge and the colour of each quad of the last picture, in drawing order.</summary>
    public List<(float Left, uint Color)> Quads { get; } = [];

    public int Calls { get; private set; }

    public UiArea? Clip { get; private set; }

    public uint CreateTexture(int size) => ++_textures;

    public void FreeTexture(uint texture) { }

    public void UpdateTexture(uint texture, int x, int y, int width, int height, nint pixels) { }

    public void Draw(UiMesh mesh, int width, int height)
    {
        Quads.Clear();
        (Calls, Clip) = (mesh.Calls.Count, mesh.Calls[^1].State.Clip);

        for (var i = 0; i < mesh.QuadCount; i++)
            Quads.Add((mesh.Vertices[i * 4].Position.X, mesh.Vertices[i * 4].Color));
    }
}
