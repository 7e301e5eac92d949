using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Draws the UI with the graphics card of the open window.</summary>
internal sealed unsafe class CardDevice : IUiDevice
{
    private const int UniformInt = 4;
    private const int UniformVector4 = 3;
    private const int FloatType = 0x1406;
    private const int ByteType = 0x1401;

    private readonly uint _array;
    private readonly uint _vertices;

    public CardDevice()
    {
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _vertices = Rlgl.LoadVertexBuffer(null, UiMesh.MaxQuads * 4 * sizeof(UiVertex), true);
        SetAttribute(ShaderLocationIndex.VertexPosition, 3, FloatType, 0);
        SetAttribute(ShaderLocationIndex.VertexTexcoord01, 2, FloatType, sizeof(Vector3));
        SetAttribute(ShaderLocationIndex.VertexColor, 4, ByteType, sizeof(Vector3) + sizeof(Vector2));

        var indices = new ushort[UiMesh.MaxQuads * 6];

        for (var quad = 0; quad < UiMesh.MaxQuads; quad++)
            WriteQuad(indices.AsSpan(quad * 6), quad * 4);

        fixed (ushort* data = indices)
            Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);

        Rlgl.DisableVertexArray();
    }

    public uint CreateTexture(int size)
    {
        var texture = Rlgl.LoadTexture(null, size, size, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        return texture;
    }

    public void FreeTexture(uint texture) => Rlgl.UnloadTexture(texture);

    public void UpdateTexture(uint texture, int x, int y, int width, int height, nint pixels) =>
        Rlgl.UpdateTexture(texture, x, y, width, height, PixelFormat.UncompressedR8G8B8A8, (void*)pixels);

    public void Draw(UiMesh mesh, int width, int height)
    {
        Begin(mesh, width, height);

        for (var i = 0; i < mesh.Calls.Count; i++)
            Draw(mesh.Calls[i]);

        End();
    }

    private static void SetAttribute(ShaderLocationIndex attribute, int count, int type, int offset)
    {
        var location = (uint)Rlgl.GetShaderLocsDefault()[(int)attribute];
        Rlgl.SetVertexAttribute(location, count, type, type == ByteType, sizeof(UiVertex), offset);
        Rlgl.EnableVertexAttribute(location);
    }

    private static void WriteQuad(Span<ushort> indices, int first)
    {
        ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];

        for (var i = 0; i < corners.Length; i++)
            indices[i] = (ushort)(first + corners[i]);
    }

    private void Begin(UiMesh mesh, int width, int height)
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthMask();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);

        fixed (UiVertex* data = mesh.Vertices)
            Rlgl.UpdateVertexBuffer(_vertices, data, mesh.Vertices.Length * sizeof(UiVertex), 0);

        // The shader wants columns: pixels from the lower left corner become -1 to 1, depth stays as it is.
        var projection = new Matrix4x4(2f / width, 0, 0, -1, 0, 2f / height, 0, -1, 0, 0, 1, 0, 0, 0, 0, 1);
        var (white, slot) = (Vector4.One, 0);
        var locations = Rlgl.GetShaderLocsDefault();
        Rlgl.EnableShader(Rlgl.GetShaderIdDefault());
        Rlgl.SetUniformMatrix(locations[(int)ShaderLocationIndex.MatrixMvp], projection);
        Rlgl.SetUniform(locations[(int)ShaderLocationIndex.ColorDiffuse], &white, UniformVector4, 1);
        Rlgl.SetUniform(locations[(int)ShaderLocationIndex.MapAlbedo], &slot, UniformInt, 1);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableVertexArray(_array);
    }

    private static void Draw(in UiDrawCall call)
    {
        if (call.State.Clip is { } clip)
        {
            Rlgl.EnableScissorTest();
            Rlgl.Scissor((int)MathF.Round(clip.Min.X), (int)MathF.Round(clip.Min.Y), (int)MathF.Round(clip.Size.X), (int)MathF.Round(clip.Size.Y));
        }
        else
        {
            Rlgl.DisableScissorTest();
        }

        if (call.State.HasDepth)
            Rlgl.EnableDepthTest();
        else
            Rlgl.DisableDepthTest();

        Rlgl.EnableTexture(call.State.Texture);
        Rlgl.DrawVertexArrayElements(call.FirstQuad * 6, call.QuadCount * 6, null);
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
