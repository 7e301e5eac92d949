namespace Dev.Benches;

/// <summary>Lets the interface do all its work for a frame without a graphics card.</summary>
internal sealed class NoUiDevice : IUiDevice
{
    private uint _textures;

    public uint CreateTexture(int size) => ++_textures;

    public void FreeTexture(uint texture) { }

    public void UpdateTexture(uint texture, int x, int y, int width, int height, nint pixels) { }

    public void Take(UiMesh mesh, int width, int height) { }
}
