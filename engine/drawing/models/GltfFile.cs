/*
 * Parses a model file with the library's own validation switched off, and reports content that it
 * can't parse as one kind of exception, which names the file.
 */
using SharpGLTF.Schema2;
using SharpGLTF.Validation;

namespace Engine;

/// <summary>Opens .glb files.</summary>
internal static class GltfFile
{
    private static readonly ReadSettings Settings = new() { Validation = ValidationMode.Skip };

    /// <exception cref="ContentException">The file is damaged.</exception>
    public static ModelRoot Open(string path)
    {
        // A missing or locked file keeps its IOException, so that only trouble with the content is
        // reported as damage.
        try
        {
            return ModelRoot.Load(path, Settings);
        }
        catch (Exception exception) when (exception is not (OutOfMemoryException or IOException))
        {
            throw new ContentException($"{Path.GetFileName(path)} is damaged. Fetch it again, or make it anew with the scripts in art.", exception);
        }
    }
}
