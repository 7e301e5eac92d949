namespace Engine;

/// <summary>
/// The loading of a scene over several frames. The old scene runs on until <see cref="MayFinish"/> lets the new one
/// take over, after a frame.
/// </summary>
public sealed class SceneLoad : IOperation
{
    internal SceneLoad(string name, bool isAdditive, bool mayFinish)
    {
        Name = name;
        IsAdditive = isAdditive;
        MayFinish = mayFinish;
    }

    public string Name { get; }

    public bool IsAdditive { get; }

    /// <summary>The gate. While it is closed, nothing of the new scene comes to life.</summary>
    public bool MayFinish { get; set; }

    public bool IsDone { get; internal set; }

    /// <summary>From 0 to 1. A load that waits at its gate stands at 0.9.</summary>
    public float Progress { get; internal set; }

    /// <summary>The scene, once the load is done.</summary>
    public Scene? Scene { get; internal set; }

    /// <summary>The sleeping objects of the new scene, or nothing before the file has been read.</summary>
    internal List<SceneObject>? Roots { get; set; }

    internal bool IsReady { get; set; }
}
