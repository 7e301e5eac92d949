using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Engine;

/// <summary>A program of the graphics card, put together from the files in engine/drawing/shaders.</summary>
internal sealed unsafe class ShaderProgram : IDisposable
{
    private readonly uint _id;

    public ShaderProgram(Gl gl, string vertexFile, string pixelFile, string definition = "")
    {
        var frame = Read("frame.glsl");

        fixed (byte* vertex = Encoding.UTF8.GetBytes($"{frame}{Read(vertexFile)}\0"))
        fixed (byte* pixel = Encoding.UTF8.GetBytes($"{frame}{definition}\n{Read(pixelFile)}\0"))
            _id = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)pixel);

        // Raylib answers with its own plain program when something doesn't compile.
        if (_id == 0 || _id == Rlgl.GetShaderIdDefault())
            throw new LaunchException(LaunchProblem.NoGraphics, $"This graphics driver can't compile {vertexFile} with {pixelFile}. Update it.");

        fixed (byte* name = "Frame\0"u8)
        {
            var block = gl.GetUniformBlockIndex(_id, name);

            if (block != uint.MaxValue)
                gl.UniformBlockBinding(_id, block, 0);
        }
    }

    public void Use() => Rlgl.EnableShader(_id);

    /// <summary>Sets a uniform of the program in use, given as a literal such as "toMap"u8.</summary>
    public void Set(ReadOnlySpan<byte> name, in Matrix4x4 value)
    {
        // Raylib takes matrices the other way round.
        fixed (byte* text = name)
            Rlgl.SetUniformMatrix(Rlgl.GetLocationUniform(_id, (sbyte*)text), Matrix4x4.Transpose(value));
    }

    public void Set(ReadOnlySpan<byte> name, Vector4 value)
    {
        fixed (byte* text = name)
            Rlgl.SetUniform(Rlgl.GetLocationUniform(_id, (sbyte*)text), &value, (int)ShaderUniformDataType.Vec4, 1);
    }

    public void Dispose() => Rlgl.UnloadShaderProgram(_id);

    private static string Read(string file)
    {
        using var stream = typeof(ShaderProgram).Assembly.GetManifestResourceStream($"shaders/{file}")!;
        return new StreamReader(stream).ReadToEnd();
    }
}
