/*
 * Loads the system's OpenGL library and turns named functions into typed function pointers that
 * drawing code calls like methods. The constructor looks all of them up at once, so a missing one
 * fails there and not in the middle of a frame. It also asks the driver for its name and its
 * sample limit, which needs a current OpenGL context. Indexed drawing goes through DrawTriangles,
 * which shares a count of unflushed indices with Flush; the other calls, DrawArrays included,
 * don't touch that count.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The few calls of OpenGL that Raylib doesn't hand on, taken from the system's own library.</summary>
internal sealed unsafe class Gl
{
    /// <summary>
    /// The three buffer bits can be joined for a single Clear: depth and colour make 0x0100 |
    /// 0x4000 = 0x4100.
    /// </summary>
    public const int DepthBuffer = 0x0100;
    public const int StencilBuffer = 0x0400;
    public const int ColorBuffer = 0x4000;
    public const int Texture2D = 0x0DE1;
    public const int UniformBuffer = 0x8A11;
    public const int StencilTest = 0x0B90;
    public const int Triangles = 0x0004;

    private const int RendererName = 0x1F01;
    private const int MostSamplesOfCard = 0x8D57;

    /// <summary>
    /// Parts of names, compared without regard to case, because a driver may add details of its own
    /// around them.
    /// </summary>
    private static readonly string[] SoftwareNames = ["llvmpipe", "softpipe", "swrast", "Microsoft Basic", "GDI Generic", "Apple Software"];

    /// <summary>
    /// Has to stay loaded for as long as the addresses found in it are called.
    /// </summary>
    private readonly nint _library;
    /// <summary>
    /// Null except on Windows, which Find takes as the sign that there is no second place to look.
    /// </summary>
    private readonly delegate* unmanaged<byte*, nint> _getWindowsProcedure;
    private readonly delegate* unmanaged<void> _flush;
    private readonly delegate* unmanaged<void> _finish;
    private readonly delegate* unmanaged<int, int, int, nint, void> _drawElements;
    /// <summary>
    /// Indices drawn since the last Flush, carried over from one DrawTriangles to the next so that
    /// many small meshes also add up to a portion.
    /// </summary>
    private int _waitingIndices;

    public Gl()
    {
        // Find reads both this handle and the Windows procedure, so the two are set before the
        // first lookup.
        _library = NativeLibrary.Load(LibraryName);

        if (OperatingSystem.IsWindows())
            _getWindowsProcedure = (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(_library, "wglGetProcAddress");

        // Each cast must repeat the native signature exactly: neither compiler nor runtime checks
        // it, and a wrong parameter list corrupts the call. OpenGL's enums and sizes are 32 bits
        // wide and pass as int, while offsets and addresses pass as nint or pointers.
        GetString = (delegate* unmanaged<int, byte*>)Find("glGetString");
        _flush = (delegate* unmanaged<void>)Find("glFlush");
        _finish = (delegate* unmanaged<void>)Find("glFinish");
        Clear = (delegate* unmanaged<int, void>)Find("glClear");
        Enable = (delegate* unmanaged<int, void>)Find("glEnable");
        Disable = (delegate* unmanaged<int, void>)Find("glDisable");
        DepthFunc = (delegate* unmanaged<int, void>)Find("glDepthFunc");
        StencilFunc = (delegate* unmanaged<int, int, uint, void>)Find("glStencilFunc");
        StencilOp = (delegate* unmanaged<int, int, int, void>)Find("glStencilOp");
        BlendFunc = (delegate* unmanaged<int, int, void>)Find("glBlendFunc");
        TexParameter = (delegate* unmanaged<int, int, int, void>)Find("glTexParameteri");
        TexImage2D = (delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void>)Find("glTexImage2D");
        CopyTexSubImage2D = (delegate* unmanaged<int, int, int, int, int, int, int, int, void>)Find("glCopyTexSubImage2D");
        DrawArrays = (delegate* unmanaged<int, int, int, void>)Find("glDrawArrays");
        _drawElements = (delegate* unmanaged<int, int, int, nint, void>)Find("glDrawElements");
        DrawBuffer = (delegate* unmanaged<int, void>)Find("glDrawBuffer");
        ReadBuffer = (delegate* unmanaged<int, void>)Find("glReadBuffer");
        BindFramebuffer = (delegate* unmanaged<int, uint, void>)Find("glBindFramebuffer");
        GenFramebuffers = (delegate* unmanaged<int, uint*, void>)Find("glGenFramebuffers");
        DeleteFramebuffers = (delegate* unmanaged<int, uint*, void>)Find("glDeleteFramebuffers");
        BlitFramebuffer = (delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void>)Find("glBlitFramebuffer");
        GenRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glGenRenderbuffers");
        DeleteRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glDeleteRenderbuffers");
        BindRenderbuffer = (delegate* unmanaged<int, uint, void>)Find("glBindRenderbuffer");
        RenderbufferStorageMultisample = (delegate* unmanaged<int, int, int, int, int, void>)Find("glRenderbufferStorageMultisample");
        FramebufferRenderbuffer = (delegate* unmanaged<int, int, int, uint, void>)Find("glFramebufferRenderbuffer");
        BindBufferBase = (delegate* unmanaged<int, int, uint, void>)Find("glBindBufferBase");
        GetUniformBlockIndex = (delegate* unmanaged<uint, byte*, uint>)Find("glGetUniformBlockIndex");
        UniformBlockBinding = (delegate* unmanaged<uint, uint, int, void>)Find("glUniformBlockBinding");

        Renderer = Marshal.PtrToStringAnsi((nint)GetString(RendererName)) ?? "";
        IsSoftware = SoftwareNames.Any(name => Renderer.Contains(name, StringComparison.OrdinalIgnoreCase));

        // Asked once, through a pointer that isn't kept; the driver writes its answer into the
        // local.
        int mostSamples;
        ((delegate* unmanaged<int, int*, void>)Find("glGetIntegerv"))(MostSamplesOfCard, &mostSamples);
        MostSamples = mostSamples;
    }

    public delegate* unmanaged<int, byte*> GetString { get; }

    public delegate* unmanaged<int, void> Clear { get; }

    public delegate* unmanaged<int, void> Enable { get; }

    public delegate* unmanaged<int, void> Disable { get; }

    public delegate* unmanaged<int, void> DepthFunc { get; }

    public delegate* unmanaged<int, int, uint, void> StencilFunc { get; }

    public delegate* unmanaged<int, int, int, void> StencilOp { get; }

    public delegate* unmanaged<int, int, void> BlendFunc { get; }

    public delegate* unmanaged<int, int, int, void> TexParameter { get; }

    /// <summary>
    /// A null pointer at the end reserves the texture's memory without filling it.
    /// </summary>
    public delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void> TexImage2D { get; }

    public delegate* unmanaged<int, int, int, int, int, int, int, int, void> CopyTexSubImage2D { get; }

    public delegate* unmanaged<int, int, int, void> DrawArrays { get; }

    public delegate* unmanaged<int, void> DrawBuffer { get; }

    public delegate* unmanaged<int, void> ReadBuffer { get; }

    public delegate* unmanaged<int, uint, void> BindFramebuffer { get; }

    public delegate* unmanaged<int, uint*, void> GenFramebuffers { get; }

    public delegate* unmanaged<int, uint*, void> DeleteFramebuffers { get; }

    public delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void> BlitFramebuffer { get; }

    public delegate* unmanaged<int, uint*, void> GenRenderbuffers { get; }

    public delegate* unmanaged<int, uint*, void> DeleteRenderbuffers { get; }

    public delegate* unmanaged<int, uint, void> BindRenderbuffer { get; }

    public delegate* unmanaged<int, int, int, int, int, void> RenderbufferStorageMultisample { get; }

    public delegate* unmanaged<int, int, int, uint, void> FramebufferRenderbuffer { get; }

    public delegate* unmanaged<int, int, uint, void> BindBufferBase { get; }

    public delegate* unmanaged<uint, byte*, uint> GetUniformBlockIndex { get; }

    public delegate* unmanaged<uint, uint, int, void> UniformBlockBinding { get; }

    /// <summary>The graphics card's name, or that of the program which stands in for one.</summary>
    public string Renderer { get; }

    /// <summary>No graphics card: the processor fills every pixel itself.</summary>
    public bool IsSoftware { get; }

    /// <summary>For each pixel. With more than that nothing at all would be drawn.</summary>
    public int MostSamples { get; }

    private static string LibraryName =>
        OperatingSystem.IsWindows() ? "opengl32.dll" :
        OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" :
        "libGL.so.1";

    /// <summary>Draws a stretch of the index buffer in use.</summary>
    public void DrawTriangles(int firstIndex, int indexCount)
    {
        // PERF: handed its triangles in portions, a software renderer fills one while the next is set up. Each portion
        // wakes all its threads and moves the picture between their caches, so smaller ones cost more than they save.
        const int Portion = 8000 * 3;
        // Tells the driver that an index takes four bytes, which has to match the sizeof(int) in
        // the offset below.
        const int UnsignedInt = 0x1405;

        // With none waiting, 60000 indices go out as 24000, 24000 and 12000. The first two each
        // reach the portion and are flushed; the last 12000 wait until a later call brings 12000
        // more. Portion is a multiple of three, so no triangle is cut in two. A count of zero
        // draws nothing.
        for (var done = 0; done < indexCount; done += Portion)
        {
            var count = Math.Min(indexCount - done, Portion);
            // The last argument is an offset in bytes into the bound index buffer, not a pointer:
            // index 24000 lies at byte 96000.
            _drawElements(Triangles, count, UnsignedInt, (firstIndex + done) * sizeof(int));
            _waitingIndices += count;

            if (_waitingIndices >= Portion)
                Flush();
        }
    }

    /// <summary>Lets the driver begin with what was drawn so far. A software renderer fills no pixel until then.</summary>
    public void Flush()
    {
        _flush();
        _waitingIndices = 0;
    }

    /// <summary>Waits until all that was asked for is drawn.</summary>
    public void Finish() => _finish();

    /// <summary>
    /// Returns an address other than zero or throws. The library's own exports are tried first,
    /// because wglGetProcAddress doesn't hand out the functions of OpenGL 1.1.
    /// </summary>
    private nint Find(string name)
    {
        if (NativeLibrary.TryGetExport(_library, name, out var address))
            return address;

        // Windows' library exports only OpenGL 1.1; newer functions come from the driver.
        if (_getWindowsProcedure is not null)
        {
            // The native side reads up to a zero byte, which GetBytes doesn't add by itself; fixed
            // keeps the array in place during the call.
            fixed (byte* text = System.Text.Encoding.ASCII.GetBytes(name + '\0'))
                address = _getWindowsProcedure(text);
        }

        // TryGetExport leaves zero when it fails, so systems without the second lookup end up here
        // too.
        return address != 0 ? address : throw new LaunchException(LaunchProblem.NoGraphics, $"This OpenGL lacks {name}. The game needs version 3.3; update the graphics driver.");
    }
}
