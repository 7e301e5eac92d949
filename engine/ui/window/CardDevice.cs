/*
 * Draws a mesh of textured quads through Rlgl with Raylib's default shader. Take uploads the
 * vertices and keeps the mesh; Draw then goes through its calls and lets go of it, so without
 * another Take nothing is drawn. MakeRoom replaces the vertex array and both buffers together
 * whenever a mesh needs more room than any before. Begin and End enclose the calls: the first sets
 * blending, shader and projection, the second puts back the state that other drawing expects.
 */
using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Draws the UI with the graphics card of the open window.</summary>
internal sealed unsafe class CardDevice(Gl gl) : IUiDevice
{
    private const int UniformInt = 4;
    private const int UniformVector4 = 3;
    private const int FloatType = 0x1406;
    private const int ByteType = 0x1401;

    private uint _array;
    private uint _vertices;
    private uint _indices;
    /// <summary>
    /// Counted in quads; 0 means that no buffers exist yet.
    /// </summary>
    private int _room;
    private UiMesh? _taken;
    private Vector2 _pixels;

    public uint CreateTexture(int size)
    {
        // Null reserves the texture without pixels; UpdateTexture fills it in later. It has a
        // single mipmap level, so the filters below must not ask for others.
        var texture = Rlgl.LoadTexture(null, size, size, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        return texture;
    }

    public void FreeTexture(uint texture)
    {
        // A closed window has taken its textures along, and without it some systems crash at any call of OpenGL.
        if (Raylib.IsWindowReady())
            Rlgl.UnloadTexture(texture);
    }

    public void UpdateTexture(uint texture, int x, int y, int width, int height, nint pixels) =>
        Rlgl.UpdateTexture(texture, x, y, width, height, PixelFormat.UncompressedR8G8B8A8, (void*)pixels);

    public void Take(UiMesh mesh, int width, int height)
    {
        (_taken, _pixels) = (mesh, new Vector2(width, height));

        // Must come before the upload, because new buffers start without the old contents.
        if (mesh.Room > _room)
            MakeRoom(mesh.Room);

        fixed (UiVertex* data = mesh.Vertices)
            Rlgl.UpdateVertexBuffer(_vertices, data, mesh.Vertices.Length * sizeof(UiVertex), 0);
    }

    /// <summary>Draws the quads that were taken for this frame.</summary>
    public void Draw()
    {
        if (_taken is null)
            return;

        Begin();

        // Depth is not written, so calls cover each other in list order, the last on top.
        for (var i = 0; i < _taken.Calls.Count; i++)
            Draw(_taken.Calls[i]);

        End();
        _taken = null;
    }

    private void MakeRoom(int quads)
    {
        if (_room > 0)
        {
            Rlgl.UnloadVertexArray(_array);
            Rlgl.UnloadVertexBuffer(_vertices);
            Rlgl.UnloadVertexBuffer(_indices);
        }

        _room = quads;
        _array = Rlgl.LoadVertexArray();
        // The array records the attributes and index buffer set while it is bound, so Begin has to
        // bind nothing else.
        Rlgl.EnableVertexArray(_array);
        _vertices = Rlgl.LoadVertexBuffer(null, quads * 4 * sizeof(UiVertex), true);
        SetAttribute(ShaderLocationIndex.VertexPosition, 3, FloatType, 0);
        SetAttribute(ShaderLocationIndex.VertexTexcoord01, 2, FloatType, sizeof(Vector3));
        // Offsets 0, 12 and 20 have to match the order of the fields in UiVertex.
        SetAttribute(ShaderLocationIndex.VertexColor, 4, ByteType, sizeof(Vector3) + sizeof(Vector2));

        var indices = new IndexList();

        // Four vertices in a row make a quad, so the third one uses 8 to 11. This pattern holds
        // for every mesh, and the indices are written only here.
        for (var first = 0; first < quads * 4; first += 4)
            indices.AddQuad(first, first + 1, first + 2, first + 3);

        fixed (int* data = indices.Items)
            _indices = Rlgl.LoadVertexBufferElement(data, indices.Count * sizeof(int), false);

        Rlgl.DisableVertexArray();
    }

    private static void SetAttribute(ShaderLocationIndex attribute, int count, int type, int offset)
    {
        var location = (uint)Rlgl.GetShaderLocsDefault()[(int)attribute];
        // Bytes are normalized: a colour value of 255 reaches the shader as 1.
        Rlgl.SetVertexAttribute(location, count, type, type == ByteType, sizeof(UiVertex), offset);
        Rlgl.EnableVertexAttribute(location);
    }

    private void Begin()
    {
        // Whatever Raylib has batched is drawn first, under its own state and beneath the UI.
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthMask();
        // Expects colours that are already multiplied by their alpha.
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);

        // The shader wants columns: pixels from the lower left corner become -1 to 1, depth stays as it is.
        var projection = new Matrix4x4(2 / _pixels.X, 0, 0, -1, 0, 2 / _pixels.Y, 0, -1, 0, 0, 1, 0, 0, 0, 0, 1);
        var (white, slot) = (Vector4.One, 0);
        var locations = Rlgl.GetShaderLocsDefault();
        Rlgl.EnableShader(Rlgl.GetShaderIdDefault());
        Rlgl.SetUniformMatrix(locations[(int)ShaderLocationIndex.MatrixMvp], projection);
        Rlgl.SetUniform(locations[(int)ShaderLocationIndex.ColorDiffuse], &white, UniformVector4, 1);
        Rlgl.SetUniform(locations[(int)ShaderLocationIndex.MapAlbedo], &slot, UniformInt, 1);
        // The same slot as the sampler above, so EnableTexture binds where the shader reads.
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableVertexArray(_array);
    }

    private void Draw(in UiDrawCall call)
    {
        if (call.State.Clip is { } clip)
        {
            Rlgl.EnableScissorTest();
            // OpenGL counts the scissor rectangle in pixels from the lower left corner, as the
            // projection does.
            Rlgl.Scissor((int)MathF.Round(clip.Min.X), (int)MathF.Round(clip.Min.Y), (int)MathF.Round(clip.Size.X), (int)MathF.Round(clip.Size.Y));
        }
        else
        {
            Rlgl.DisableScissorTest();
        }

        // Set either way for each call, since the one before may have left the other state.
        if (call.State.HasDepth)
            Rlgl.EnableDepthTest();
        else
            Rlgl.DisableDepthTest();

        Rlgl.EnableTexture(call.State.Texture);
        // Six indices make a quad: a call with FirstQuad 2 and QuadCount 3 starts at index 12 and
        // draws 18.
        gl.DrawTriangles(call.FirstQuad * 6, call.QuadCount * 6);
    }

    private static void End()
    {
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableScissorTest();
        Rlgl.DisableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }
}
