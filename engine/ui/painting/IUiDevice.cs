namespace Engine;

/// <summary>The little that the UI asks of a graphics card. Without one, it is laid out but not drawn.</summary>
public interface IUiDevice
{
    /// <summary>Makes an empty square picture of premultiplied pixels and returns its number.</summary>
    uint CreateTexture(int size);

    void FreeTexture(uint texture);

    void UpdateTexture(uint texture, int x, int y, int width, int height, nint pixels);

    /// <summary>Takes all quads of a frame, if there are any. They have one unit for each pixel, from the bottom left corner.</summary>
    void Take(UiMesh mesh, int width, int height);
}
