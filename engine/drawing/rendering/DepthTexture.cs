using Raylib_cs;

namespace Engine;

/// <summary>A square picture of depths that can be drawn into.</summary>
internal sealed unsafe class DepthTexture : IDisposable
{
    private readonly uint _texture;
    private readonly uint _frame;

    /// <param name="gl">The calls that Raylib lacks.</param>
    /// <param name="size">Width and height.</param>
    /// <param name="isCompared">Shaders get the answer to "is this point hidden?", smoothed over four pixels, and not the depth itself.</param>
    public DepthTexture(Gl gl, int size, bool isCompared)
    {
        const int Depth16 = 0x81A5;
        const int DepthComponent = 0x1902;
        const int Float = 0x1406;
        const int FilterSmaller = 0x2801;
        const int FilterLarger = 0x2800;
        const int Linear = 0x2601;
        const int Nearest = 0x2600;
        const int CompareMode = 0x884C;
        const int CompareWithDepth = 0x884E;
        const int CompareFunction = 0x884D;
        const int LessOrEqual = 0x0203;

        Size = size;

        // Raylib makes a texture of one pixel, which is then resized: its own format would take twice the memory.
        _texture = Rlgl.LoadTextureDepth(1, 1, false);
        Rlgl.EnableTexture(_texture);

        // PERF: a software renderer mostly waits for memory here. 16 bits still tell heights half a millimetre apart.
        gl.TexImage2D(Gl.Texture2D, 0, Depth16, size, size, 0, DepthComponent, Float, null);
        gl.TexParameter(Gl.Texture2D, FilterLarger, isCompared ? Linear : Nearest);
        gl.TexParameter(Gl.Texture2D, FilterSmaller, isCompared ? Linear : Nearest);

        if (isCompared)
        {
            gl.TexParameter(Gl.Texture2D, CompareMode, CompareWithDepth);
            gl.TexParameter(Gl.Texture2D, CompareFunction, LessOrEqual);
        }

        Rlgl.DisableTexture();

        _frame = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(_frame, _texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.EnableFramebuffer(_frame);
        gl.DrawBuffer(0);
        gl.ReadBuffer(0);
        gl.Clear(Gl.DepthBuffer);
        Rlgl.DisableFramebuffer();
    }

    public int Size { get; }

    /// <summary>Makes shaders read it from one of their texture slots.</summary>
    public void Bind(int slot)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(_texture);
        Rlgl.ActiveTextureSlot(0);
    }

    /// <summary>Directs all drawing here until <see cref="EndDrawing"/>.</summary>
    public void BeginDrawing() => BeginDrawing(0, 0, Size, Size);

    /// <summary>
    /// Directs all drawing into a rectangle. The outermost pixels always stay empty: whatever lies beyond the picture
    /// is read from them.
    /// </summary>
    public void BeginDrawing(int x, int y, int width, int height)
    {
        var (left, bottom) = (Math.Max(x, 1), Math.Max(y, 1));
        Rlgl.EnableFramebuffer(_frame);
        Rlgl.Viewport(0, 0, Size, Size);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, bottom, Math.Min(x + width, Size - 1) - left, Math.Min(y + height, Size - 1) - bottom);
    }

    public static void EndDrawing()
    {
        Rlgl.DisableScissorTest();
        Rlgl.DisableFramebuffer();
    }

    public void Dispose()
    {
        // Raylib frees an attached depth texture together with its framebuffer.
        Rlgl.UnloadFramebuffer(_frame);
    }
}
