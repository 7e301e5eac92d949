/*
 * Chooses between drawing the scene directly into the window and drawing it into an offscreen
 * framebuffer that is then copied there. Begin makes that choice and stores it with the window's
 * size; Show, which must follow each Begin, relies on both. The offscreen buffers are kept from
 * frame to frame and rebuilt only when their size or sample count changes.
 */
using Raylib_cs;

namespace Engine;

/// <summary>
/// Where the scene is drawn: straight into the window, or first into a picture with several samples for each pixel, which
/// smooths all edges, or into one smaller than the window, which saves work.
/// </summary>
internal sealed unsafe class SceneTarget(Gl gl) : IDisposable
{
    private const int Renderbuffer = 0x8D41;
    private const int ReadFramebuffer = 0x8CA8;
    private const int DrawFramebuffer = 0x8CA9;
    private const int Framebuffer = 0x8D40;
    private const int Linear = 0x2601;
    private const int Nearest = 0x2600;

    private (int Width, int Height, int Samples) _made;
    private (int Width, int Height) _window;
    private bool _isDirect;
    private uint _frame;
    private uint _color;
    private uint _depth;

    /// <summary>Directs all drawing here, until <see cref="Show"/>.</summary>
    public void Begin(int windowWidth, int windowHeight, float resolution, int samples)
    {
        // Fractions are cut off: a window 1281 wide at resolution 0.5 gives a picture 640 wide.
        var (width, height) = ((int)(windowWidth * resolution), (int)(windowHeight * resolution));
        _window = (windowWidth, windowHeight);
        _isDirect = resolution == 1 && samples == 0;
        Rlgl.Viewport(0, 0, width, height);

        if (_isDirect)
            return;

        if (_made != (width, height, samples))
            Make(width, height, samples);

        Rlgl.EnableFramebuffer(_frame);
    }

    /// <summary>Brings the finished picture into the window.</summary>
    public void Show()
    {
        if (_isDirect)
            return;

        var (width, height) = _window;
        gl.BindFramebuffer(ReadFramebuffer, _frame);
        gl.BindFramebuffer(DrawFramebuffer, 0);
        // OpenGL refuses to stretch a picture with several samples, so a resolution below 1 must
        // come with 0 samples, as SceneRenderer ensures.
        var isStretched = width != _made.Width || height != _made.Height;
        gl.BlitFramebuffer(0, 0, _made.Width, _made.Height, 0, 0, width, height, Gl.ColorBuffer, isStretched ? Linear : Nearest);

        // Canvases in the world may hide behind the scene.
        gl.BlitFramebuffer(0, 0, _made.Width, _made.Height, 0, 0, width, height, Gl.DepthBuffer, Nearest);
        Rlgl.DisableFramebuffer();
        // Begin may have set a smaller viewport, which would squeeze whatever is drawn next into a
        // corner.
        Rlgl.Viewport(0, 0, width, height);
    }

    public void Dispose()
    {
        // Make calls this too, also before anything exists; 0 means there is nothing to free.
        if (_frame == 0)
            return;

        Delete(gl.DeleteRenderbuffers, _color);
        Delete(gl.DeleteRenderbuffers, _depth);
        Delete(gl.DeleteFramebuffers, _frame);
        _frame = 0;
    }

    /// <summary>
    /// OpenGL takes a count and a pointer to names; the parameter lives on the stack, so its
    /// address needs no pinning.
    /// </summary>
    private static void Delete(delegate* unmanaged<int, uint*, void> delete, uint name) => delete(1, &name);

    private void Make(int width, int height, int samples)
    {
        const int Rgba8 = 0x8058;
        const int Depth24Stencil8 = 0x88F0;
        const int ColorAttachment = 0x8CE0;
        const int DepthStencilAttachment = 0x821A;

        Dispose();
        uint frame;
        gl.GenFramebuffers(1, &frame);
        // Attach works on whichever framebuffer is bound, so this comes first.
        gl.BindFramebuffer(Framebuffer, frame);
        _frame = frame;
        _color = Attach(ColorAttachment, Rgba8, width, height, samples);
        // Stencil shares this buffer because SceneRenderer marks hidden figures with it.
        _depth = Attach(DepthStencilAttachment, Depth24Stencil8, width, height, samples);
        _made = (width, height, samples);
    }

    private uint Attach(int place, int format, int width, int height, int samples)
    {
        uint buffer;
        gl.GenRenderbuffers(1, &buffer);
        gl.BindRenderbuffer(Renderbuffer, buffer);
        // With 0 samples this makes an ordinary buffer, so reduced resolution takes the same path.
        gl.RenderbufferStorageMultisample(Renderbuffer, samples, format, width, height);
        gl.FramebufferRenderbuffer(Framebuffer, place, Renderbuffer, buffer);
        return buffer;
    }
}
