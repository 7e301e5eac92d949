namespace Engine;

/// <summary>The programs that draw the scene and its shadow maps.</summary>
internal sealed class SceneShaders(Gl gl) : IDisposable
{
    /// <summary>Lit surfaces, with one look at the shadow map for each pixel.</summary>
    public ShaderProgram Solid { get; } = new(gl, "lit.vert", "solid.frag");

    /// <summary>Lit surfaces with smooth shadows: four looks at the shadow map for each pixel.</summary>
    public ShaderProgram SoftlyShadowed { get; } = new(gl, "lit.vert", "solid.frag", "#define SOFT");

    /// <summary>Lit surfaces without shadows.</summary>
    public ShaderProgram Unshadowed { get; } = new(gl, "lit.vert", "unshadowed.frag");

    public ShaderProgram Dissolving { get; } = new(gl, "lit.vert", "dissolving.frag");

    public ShaderProgram Sky { get; } = new(gl, "sky.vert", "sky.frag");

    public ShaderProgram Hidden { get; } = new(gl, "plain.vert", "hidden.frag");

    public ShaderProgram Ghost { get; } = new(gl, "ghost.vert", "ghost.frag");

    public ShaderProgram Clear { get; } = new(gl, "lit.vert", "clear.frag");

    public ShaderProgram Depth { get; } = new(gl, "depth.vert", "depth.frag");

    /// <summary>From one shadow map into another.</summary>
    public ShaderProgram Copy { get; } = new(gl, "copy.vert", "copy.frag");

    public void Dispose()
    {
        Solid.Dispose();
        SoftlyShadowed.Dispose();
        Unshadowed.Dispose();
        Dissolving.Dispose();
        Sky.Dispose();
        Hidden.Dispose();
        Ghost.Dispose();
        Clear.Dispose();
        Depth.Dispose();
        Copy.Dispose();
    }
}
