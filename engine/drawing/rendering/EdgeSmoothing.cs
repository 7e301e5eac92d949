using Raylib_cs;

namespace Engine;

/// <summary>
/// Smooths the jagged edges in a finished picture of the scene. For a software renderer that is far less work than several samples
/// for each pixel.
/// </summary>
internal sealed unsafe class EdgeSmoothing(Gl gl) : IDisposable
{
    private readonly ShaderProgram _shader = new(gl, "screen.vert", "smooth.frag");
    private readonly uint _noVertices = Rlgl.LoadVertexArray();
    private (int Width, int Height) _size;
    private uint _copy;

    /// <summary>Works on what the window holds so far.</summary>
    public void Apply(int width, int height)
    {
        if (_size != (width, height))
            Resize(width, height);

        Rlgl.EnableTexture(_copy);
        gl.CopyTexSubImage2D(Gl.Texture2D, 0, 0, 0, 0, 0, width, height);
        Rlgl.DisableDepthTest();
        Rlgl.DisableColorBlend();
        _shader.Use();
        Rlgl.EnableVertexArray(_noVertices);
        gl.DrawArrays(Gl.Triangles, 0, 3);
        Rlgl.EnableColorBlend();
    }

    public void Dispose()
    {
        _shader.Dispose();
        Rlgl.UnloadVertexArray(_noVertices);
        Rlgl.UnloadTexture(_copy);
    }

    private void Resize(int width, int height)
    {
        Rlgl.UnloadTexture(_copy);
        _copy = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        _size = (width, height);
    }
}
